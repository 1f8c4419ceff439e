namespace Trovano;

/// <summary>How an animal shows that it has had enough: it tosses its head, lays back its ears and flushes.</summary>
static class Mood
{
    static readonly Colour flush = new(1.7f, 0.75f, 0.62f);

    /// <summary>Called faster and faster as the time runs out.</summary>
    public static void Warn(Animator animator, in Pose pose, float seconds)
    {
        pose.Turn(Joint.Neck, 0.1f, 0.14f * Wave.Sin(seconds * 2));
        pose.Turn(Joint.Head, 0, 0.22f * Wave.Sin(seconds * 2 + 0.12f), 0.14f * Wave.Sin(seconds * 2));
        pose.TurnPair(Joint.EarLeft, -0.3f, 0, -0.5f);
        Flush(animator, 0.5f - 0.5f * Wave.Cos(seconds * 2));
    }

    public static void Rage(Animator animator, in Pose pose, float seconds)
    {
        pose.Turn(Joint.Neck, 0.2f, 0.1f * Wave.Sin(seconds * 5));
        pose.Turn(Joint.Head, 0.1f, 0.12f * Wave.Sin(seconds * 5 + 0.1f), 0.22f * Wave.Sin(seconds * 5));
        pose.Turn(Joint.Chest, 0, 0, 0.03f * Wave.Sin(seconds * 7));
        pose.TurnPair(Joint.EarLeft, -0.3f, 0, -0.8f);
        pose.Turn(Joint.Jaw, 0.25f);
        Flush(animator, 0.75f + 0.25f * Wave.Sin(seconds * 4));
    }

    /// <summary>Fades to the animal's own colour from whatever it has now.</summary>
    public static void Calm(Animator animator, float arc)
    {
        if (animator.Get<MeshRenderer>() is { } renderer) renderer.Tint = Colour.Lerp(renderer.Tint, CoatOf(animator), Wave.Ramp(0, 0.8f, arc));
    }

    static void Flush(Animator animator, float share)
    {
        // The photo of a capture shows it in its own colours.
        animator.Get<MeshRenderer>()?.Tint = Colour.Lerp(CoatOf(animator), flush, animator.GetBool("isSelfie") ? 0 : share);
    }

    static Colour CoatOf(Animator animator) => animator.Get<Individual>()?.Coat ?? Colour.White;
}

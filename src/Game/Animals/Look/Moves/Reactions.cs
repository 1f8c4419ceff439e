namespace Trovano;

/// <summary>Moves that are the same for all gaits: what happens to an animal.</summary>
static class Reactions
{
    /// <summary>The rider drops on its back: it gives way, springs up and settles.</summary>
    public static void LandedOn(in Pose pose, float arc)
    {
        float spring = MathF.Exp(-4 * arc) * Wave.Cos(arc * 1.6f) * Wave.Ramp(0, 0.08f, arc) * (1 - Wave.Ramp(0.8f, 1, arc));
        pose.Squash(0.3f * spring);
        pose.Turn(Joint.Neck, 0.35f * spring);
        pose.Turn(Joint.Head, -0.25f * spring);
        pose.TurnPair(Joint.EarLeft, 0, 0, 0.9f * spring);
        pose.Turn(Joint.Tail1, 0.7f * spring);
    }

    /// <summary>The steed looks back at its rider. Otherwise his hat would hide a narrow head for the whole ride.</summary>
    public static void Reined(Animator animator, in Pose pose, float neckLength)
    {
        // On a straight way it looks to the right, in a bend into the bend. In a sharp bend it doesn't, because its side can be seen anyway.
        const float looksLeftFrom = -0.14f, swingsOver = 0.12f, sharp = 0.9f, reachesTheLasso = 2.2f;
        float heading = animator.Object.Forward.X;
        float aside = Math.Clamp((heading - looksLeftFrom) / swingsOver, -1, 1) * MathF.Max(0, 1 - MathF.Abs(heading) / sharp);
        // A very long neck would reach the lasso, which turns on the left.
        if (neckLength > reachesTheLasso) aside = MathF.Abs(aside);
        // Half a metre clears the hat, however long the neck is.
        float lean = aside * MathF.Min(0.3f, 0.42f / neckLength);
        pose.Turn(Joint.Neck, 0, lean, -lean);
        // Nose up, so that from above it is a whole face and not a brow with ears.
        pose.Turn(Joint.Head, -0.25f * MathF.Abs(aside), 0.7f * aside - lean, 0.9f * lean);
    }

    /// <summary>Sits back on its haunches like a spring, and trembles.</summary>
    public static void WindUp(in Pose pose, float seconds)
    {
        float drawn = Wave.Ramp(0, 0.7f, seconds);
        pose.Squash(0.22f * drawn);
        pose.Tilt(-0.3f * drawn, 0, 0.04f * drawn * Wave.Sin(seconds * 11));
        pose.TurnPair(Joint.HindLeft, -0.6f * drawn);
        pose.Turn(Joint.Neck, -0.35f * drawn);
        pose.Turn(Joint.Jaw, 0.7f * drawn);
    }

    /// <summary>The spring lets go: the rump flies up, and the rider with it.</summary>
    public static void Throw(in Pose pose, float arc)
    {
        float kick = Wave.Hill(MathF.Sqrt(arc));
        pose.Squash(-0.15f * kick);
        pose.Tilt(0.5f * kick);
        pose.Lift(0.9f * kick);
        pose.TurnPair(Joint.HindLeft, 1.1f * kick);
        pose.Turn(Joint.Neck, 0.5f * kick);
    }

    /// <summary>
    /// Looks back over its shoulder at the only meal that is left, opens its jaws, and tosses the rider into them. Then, after a second, the game
    /// lets him disappear.
    /// </summary>
    public static void TurnOnRider(in Pose pose, float seconds)
    {
        float round = Wave.Ramp(0, 0.4f, seconds);
        pose.Tilt(-0.15f * round, 0.7f * round);
        pose.Turn(Joint.Chest, 0, 0.45f * round);
        pose.Turn(Joint.Neck, -0.2f * round, 0.7f * round);
        pose.Turn(Joint.Head, -0.45f * round, 0.7f * round);
        pose.Turn(Joint.Jaw, 0.6f * Wave.Plateau(0.3f, 0.6f, 0.92f, 1, seconds));
        pose.Toss(Joint.Seat, into: Joint.Head, Wave.Ramp(0.65f, 0.95f, seconds));
    }

    /// <summary>Opens its arms, and closes them round somebody.</summary>
    public static void Hug(in Pose pose, float arc)
    {
        float up = Wave.Plateau(0, 0.2f, 0.8f, 1, arc), open = Wave.Plateau(0, 0.2f, 0.3f, 0.55f, arc);
        pose.Tilt(-0.35f * up);
        pose.TurnPair(Joint.ForeLeft, -1.3f * up, 0.4f * up, 0.9f * open);
        pose.Turn(Joint.Head, 0, 0, 0.35f * up);
    }

    /// <summary>Runs into something, tumbles on its nose and sits there, dazed.</summary>
    public static void Crash(in Pose pose, float seconds)
    {
        float hit = Wave.Hill(seconds / 0.45f), sit = Wave.Ramp(0.25f, 0.7f, seconds), dazed = sit * Wave.Sin(seconds * 0.5f);
        pose.Tilt(0.55f * hit - 0.24f * sit);
        pose.Lift(0.5f * hit - 0.12f * sit);
        pose.Squash(0.18f * Wave.Hill((seconds - 0.4f) / 0.35f));
        pose.TurnPair(Joint.HindLeft, 0.9f * hit - 0.95f * sit, 0, 0.2f * sit);
        pose.TurnPair(Joint.HindLeftKnee, 0.5f * hit + 0.5f * sit);
        pose.TurnPair(Joint.ForeLeft, -0.5f * hit + 0.16f * sit, 0, 0.18f * sit);
        pose.Turn(Joint.Neck, -0.4f * hit + 0.1f * sit, 0.2f * dazed, 0.15f * dazed);
        pose.Turn(Joint.Head, 0.1f * sit, 0.2f * dazed, 0.25f * Wave.Sin(seconds * 0.5f + 0.2f) * sit);
        pose.TurnPair(Joint.EarLeft, 0, 0, -0.8f * sit);
    }

    /// <summary>Thrown through the air, legs in all directions.</summary>
    public static void Smashed(in Pose pose, float seconds)
    {
        pose.Tilt(-MathF.Tau * 1.4f * seconds, 0, 0.3f * Wave.Sin(seconds));
        for (var leg = Joint.HindLeft; leg <= Joint.ForeRight; leg += 2)
            pose.Turn(leg, 0.9f * Wave.Sin(seconds * 3 + (int)leg * 0.17f), 0, 0.3f * Wave.Cos(seconds * 2.5f + (int)leg * 0.23f));
        pose.Turn(Joint.Neck, 0, 0.4f * Wave.Sin(seconds * 2));
        pose.TurnPair(Joint.WingLeft, 0, 0, 0.8f * Wave.Sin(seconds * 5));
    }

    /// <summary>Vanishes into a mouth, feet last.</summary>
    public static void Eaten(in Pose pose, float arc)
    {
        float gone = Wave.Ramp(0, 1, arc);
        pose.Scale(Joint.Root, new(1 - 0.92f * gone));
        pose.Tilt(1.2f * gone);
        pose.Lift(0.6f * gone);
    }

    /// <summary>A lunge with open jaws.</summary>
    public static void Attack(in Pose pose, float arc)
    {
        float back = Wave.Hill(arc / 0.35f), lunge = Wave.Hill((arc - 0.25f) / 0.75f);
        float open = Wave.Plateau(0.05f, 0.3f, 0.5f, 0.62f, arc);
        pose.Shift(new(0, 0, 0.9f * lunge - 0.25f * back));
        pose.Tilt(0.16f * lunge - 0.12f * back);
        pose.Turn(Joint.Neck, 0.25f * lunge - 0.3f * back);
        pose.Turn(Joint.Head, -0.4f * open);
        pose.Turn(Joint.Jaw, 0.75f * open);
        pose.TurnPair(Joint.EarLeft, 0, 0, -0.5f * lunge);
    }

    public static void Happy(in Pose pose, float arc)
    {
        float hop = Wave.Hill(arc * 2 % 1) * (1 - Wave.Ramp(0.9f, 1, arc)), land = Wave.Hill((arc * 2 + 0.15f) % 1 / 0.3f);
        pose.Lift(0.55f * hop);
        pose.Squash(0.1f * land - 0.08f * hop);
        pose.TurnPair(Joint.ForeLeft, -0.5f * hop);
        pose.TurnPair(Joint.ForeLeftKnee, 0.7f * hop);
        pose.TurnPair(Joint.HindLeft, 0.4f * hop);
        pose.TurnPair(Joint.WingLeft, 0, 0, 0.7f * hop);
        pose.Turn(Joint.Head, -0.2f * hop, 0, 0.2f * Wave.Sin(arc));
        pose.Turn(Joint.Tail1, 0.5f, 0.6f * Wave.Sin(arc * 5));
        pose.TurnPair(Joint.EarLeft, 0, 0, 0.4f * hop);
    }
}

namespace Trovano;

/// <summary>
/// Lets a piece of track grow out of the ground when it appears in the distance. Pieces that are there when a ride begins don't grow.
/// </summary>
public sealed class Rising : Component
{
    public const float GrowSeconds = 0.7f;

    float grown = 1;

    /// <summary>The height while it grows. Never quite 0, because flat things would flicker with the ground.</summary>
    public static float HeightAt(float grown) => float.Lerp(0.04f, 1, Ripple.Smooth(grown));

    public void Begin() => Grow(0);

    public void Finish() => Grow(1);

    public override void OnDisable() => Finish();

    public override void OnUpdate()
    {
        // Faster for a fast rider, so that the piece is complete at the same distance from him.
        if (grown < 1) Grow(MathF.Min(1, grown + Time.Step * (Player.Existing?.speedScale ?? 1) / GrowSeconds));
    }

    void Grow(float share) => (grown, Object.LocalScale) = (share, Object.LocalScale with { Y = HeightAt(share) });
}

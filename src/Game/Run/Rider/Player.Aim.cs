/*
 * Bends a jump's angle towards the animal closest to it in bearing, not in distance.
 * GetAutoAimDirection casts a ball that way, skips the steed being left, and returns the angle
 * unchanged if nothing qualifies.
 */
namespace Trovano;

public sealed partial class Player
{
    /// <summary>A jump bends towards an animal that is nearly in its direction: by autoAimCompensationAmount, a share of the missing angle.</summary>
    public float autoAimRadius, autoAimDistance, autoAimMaxAngle, autoAimCompensationAmount;
    public Layers autoAimMask = Layers.Animal;

    readonly List<Hit> aimedAt = [];

    public float GetAutoAimDirection(float flickAngle)
    {
        var way = Vector3.Transform(Vector3.UnitZ, Angles.FromEuler(0, flickAngle, 0));
        Physics.BallAll(Position with { Y = 1 }, autoAimRadius, way, autoAimDistance, aimedAt, autoAimMask);
        Collider? nearest = null;
        // Starting at the limit shuts out animals at or beyond it.
        float least = autoAimMaxAngle;
        foreach (var hit in aimedAt)
        {
            if (hit.Collider == steed.Live?.frontCollider) continue;
            float off = MathF.Abs(Angles.Difference(BearingTo(hit.Object.Position), flickAngle));
            if (off < least) (nearest, least) = (hit.Collider, off);
        }
        if (nearest is null) return flickAngle;

        var at = nearest.Object.Position;
        // Aims one second ahead of a moving animal, though it was chosen by where it is now.
        if (nearest.Get<Animal>() is { autoaimIgnoreMovement: false } runner)
            at += Vector3.Transform(Vector3.UnitZ, Angles.FromEuler(0, runner.currentAngle, 0)) * runner.GetCurrentSpeed();
        // With a share of 0.5, a jump at 10 degrees and an animal at 20 give 15.
        return flickAngle + Math.Clamp(autoAimCompensationAmount, 0, 1) * Angles.Difference(flickAngle, BearingTo(at));
    }

    float BearingTo(Vector3 point) => BearingOf(new(point.X - Position.X, point.Z - Position.Z));
}

/*
 * Drags a head behind its target at a fixed distance, starting each frame from the place stored at
 * the end of the last one. After a crash the dragging stops and the head eases back to its
 * starting place and an unturned pose.
 */
namespace Trovano;

/// <summary>One of several heads. It swings behind the body like a chain, and comes to rest when the animal does.</summary>
public sealed class AnimalHydraFollower : Component
{
    const float Settling = 3, FarTurned = 20, FarAway = 3.3f;

    public GameObject? target;
    public float followDistance;
    public Animal? animal;
    public Vector3 previousPosition, startLocalPosition;

    public override void OnStart() => startLocalPosition = LocalPosition;
    public override void OnEnable() => previousPosition = Position;

    public override void OnUpdate()
    {
        bool awake = animal is { Enabled: true }, crashed = animal?.state == AnimalState.crashed;
        if (!awake || !crashed) Swing();
        // Without an enabled animal the head still swings, and is eased back only while it is
        // turned or displaced too far.
        if (awake && crashed || !awake && TurnedBy() > FarTurned)
            Object.LocalRotation = Quaternion.Slerp(Object.LocalRotation, Quaternion.Identity, MathF.Min(Settling * Time.Step, 1));
        if (awake && crashed || !awake && Vector3.Distance(LocalPosition, startLocalPosition) > FarAway)
            LocalPosition = Vector3.Lerp(LocalPosition, startLocalPosition, Math.Clamp(Settling * Time.Step, 0, 1));
        previousPosition = Position;
    }

    /// <summary>
    /// W is the cosine of half the angle, so 0.985 gives about 20 degrees. Its sign doesn't matter,
    /// as both signs describe the same rotation.
    /// </summary>
    float TurnedBy() => 2 * MathF.Acos(MathF.Min(MathF.Abs(Object.LocalRotation.W), 1)) * Angles.ToDegrees;

    void Swing()
    {
        Position = previousPosition;
        if (target.Live is not { } leader) return;
        var way = leader.Position - previousPosition;
        if (way.Length() is not (> 0.00001f and var length)) return;
        Position = leader.Position - way / length * followDistance;
        Object.Rotation = Angles.Looking(way);
    }
}

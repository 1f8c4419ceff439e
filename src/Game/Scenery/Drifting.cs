namespace Trovano;

/// <summary>
/// Rises and sinks a little and drifts with the wind; whoever has drifted out of the picture comes in on its other side.
/// </summary>
public sealed class Drifting : Component
{
    public float MetresPerSecond;

    /// <summary>Half the way along x before it begins anew.</summary>
    public float Reach = 300;

    public float Rise, RiseSeconds = 6;

    Vector3 start;
    float age;

    public override void OnStart() => start = LocalPosition;

    public override void OnUpdate()
    {
        age += Time.Step;
        float along = start.X + Reach + MetresPerSecond * age;
        along -= MathF.Floor(along / (2 * Reach)) * 2 * Reach;
        LocalPosition = new(along - Reach, start.Y + Rise * MathF.Sin(age / RiseSeconds * MathF.Tau + start.Z), start.Z);
    }
}

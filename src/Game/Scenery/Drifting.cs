namespace Trovano;

/// <summary>Floats to and fro about its place, as balloons and clouds do. It never has to jump back, however long one looks.</summary>
public sealed class Drifting : Component
{
    /// <summary>From its place to where it turns.</summary>
    public Vector3 Reach;

    /// <summary>There, back, as far the other way, and home again.</summary>
    public float RoundSeconds = 6;

    Vector3 start;
    double age;

    public override void OnStart() => start = LocalPosition;

    public override void OnUpdate()
    {
        age += Time.Step;
        // By its place, so that neighbours are out of step.
        LocalPosition = start + Reach * (float)Math.Sin(age / RoundSeconds * Math.Tau + start.Z);
    }
}

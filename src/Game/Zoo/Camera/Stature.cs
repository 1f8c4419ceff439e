namespace Trovano;

/// <summary>An animal on the ship as the camera has to see it, from nose to tail, from wing to wing and from head to foot.</summary>
public readonly record struct Stature(Vector3 Middle, Vector3 Size)
{
    public static Stature Of(Bounds body, Vector3 feet, Quaternion facing) => new(feet + Vector3.Transform(body.Centre, facing), body.Size);

    /// <summary>The longer side, so that the animal fits into the picture whichever way it turns.</summary>
    public float Length => MathF.Max(Size.X, Size.Z);
}

namespace Trovano;

/// <summary>Tilts its object by the pointer, as a phone would by being turned in the hand. Developers switch it on.</summary>
public sealed class GyroOffset : Singleton<GyroOffset>
{
    /// <summary>Whether it tilts at all, and which way round.</summary>
    public bool active, flip;

    /// <summary>In degrees.</summary>
    public float tiltMaximum = 5;

    public Quaternion tiltTarget { get; private set; } = Quaternion.Identity;

    public override void OnUpdate()
    {
        if (!active) return;
        var (x, y) = (Input.Pointer.X, Input.Pointer.Y);
        if (flip) (x, y) = (y, x);
        tiltTarget = Angles.FromEuler(new(tiltMaximum * Sin(y), 0, tiltMaximum * Sin(x)));
        Object.LocalRotation = tiltTarget;
    }

    /// <summary>Pixels count as degrees.</summary>
    static float Sin(float degrees) => MathF.Sin(float.DegreesToRadians(degrees));
}

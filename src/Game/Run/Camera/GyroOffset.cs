namespace Trovano;

/// <summary>Tilts its object as the pointer moves, like a phone that is turned in the hand. Only developers can switch it on.</summary>
public sealed class GyroOffset : Singleton<GyroOffset>
{
    /// <summary>active: whether it tilts at all. flip: swaps the two directions.</summary>
    public bool active, flip;

    /// <summary>The most it tilts, in degrees.</summary>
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

    /// <summary>The sine of an angle in degrees. The pointer's pixels are used as degrees.</summary>
    static float Sin(float degrees) => MathF.Sin(float.DegreesToRadians(degrees));
}

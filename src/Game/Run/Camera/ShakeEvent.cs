namespace Trovano;

/// <summary>How the camera trembles after a blow.</summary>
public sealed class ShakeEvent : IShared
{
    /// <summary>The farthest it goes to the side and up.</summary>
    public Vector2 amplitude = new(0, 1);

    /// <summary>Legs a second, each eased, and weaker as the curve says.</summary>
    public float frequency = 1, duration = 2;
    public Curve dampening = new((0, 1), (1, 0));
    public EaseType shakeEasing = EaseType.SineInOut;

    /// <summary>A blow far from the rider shakes less, and none beyond this distance.</summary>
    public bool relativeToCamera;
    public float maxDistance;

    public ShakeEvent Clone() => (ShakeEvent)MemberwiseClone();
}

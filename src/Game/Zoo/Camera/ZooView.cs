namespace Trovano;

/// <summary>From where the zoo is seen: from behind, a little from the left, and well from above.</summary>
static class ZooView
{
    const float DownDegrees = 37, FromLeftDegrees = 14, Distance = 197, LookHeight = 4;

    // Below lie the buttons, or the panel of a pen. What is looked at stands in the middle of what they leave, that far up for each metre of distance.
    const float AboveButtons = 0.035f, AbovePanel = 0.24f;

    /// <summary>The camera's point runs so far behind what the camera looks at.</summary>
    public const float Ahead = 45;

    public static readonly Vector3 Way = Vector3.Transform(Vector3.UnitZ, Angles.FromEuler(DownDegrees, FromLeftDegrees, 0));
    static readonly Vector3 alongDeck = Vector3.Normalize(Way with { Y = 0 });

    /// <summary>To something that has its panel open, and so stands in the upper half of the picture.</summary>
    public static readonly Vector3 WayOverPanel = Vector3.Normalize(Way + alongDeck * AbovePanel);

    /// <summary>For the camera's rig, told from its point.</summary>
    public static readonly CameraView View = new(Target - Way * Distance, Target, 40);

    static Vector3 Target => new Vector3(0, LookHeight, Ahead) - alongDeck * AboveButtons * Distance;

    /// <summary>Nearer along the line of sight, until so many metres are left.</summary>
    public static Vector3 Nearer(float left) => Way * (Distance - left);

    /// <summary>The same while there are no buttons.</summary>
    public static Vector3 NearerInTheMiddle(float left) => Nearer(left) + alongDeck * AboveButtons * Distance;

    /// <summary>The same for something that has its panel open.</summary>
    public static Vector3 NearerOverPanel(float left) => NearerInTheMiddle(left) - alongDeck * AbovePanel * left;
}

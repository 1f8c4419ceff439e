namespace Trovano;

/// <summary>
/// From where the zoo is seen. In a tall window that is from behind, a little from the left, and well from above. The wider the window, the more
/// the camera goes round to the ship's side and the nearer it comes, so that the deck fills the picture from corner to corner.
/// All of it follows from the window's shape, also while that changes.
/// </summary>
static class ZooView
{
    // By the window's width for its height.
    static readonly Curve fromLeftDegrees = new((1, 14), (1.6f, 62), (2.4f, 74)), downDegrees = new((1, 37), (1.6f, 40)), distance = new((1, 197), (1.6f, 92)),
        side = new((1, 0), (1.6f, 1));

    const float LookHeight = 4, FieldOfViewDegrees = 40;

    /// <summary>Metres from the lower to the upper edge of the picture.</summary>
    static readonly float SeenAtAMetre = 2 * MathF.Tan(FieldOfViewDegrees * MathF.PI / 360);

    // Below lie the buttons, or the panel of a pen, which a wide window has at the right. What is looked at stands in the middle of what they leave,
    // that far up or to the left for each metre of distance.
    const float AboveButtons = 0.035f, AbovePanel = 0.24f;

    /// <summary>The camera's point runs so far behind what the camera looks at.</summary>
    public const float Ahead = 45;

    /// <summary>The window's width for its height.</summary>
    public static float Shape => (float)Screen.Width / Screen.Height;

    /// <summary>From 0 behind the ship to 1 at its side.</summary>
    public static float Side => side.At(Shape);

    /// <summary>From the side so much of the ship is seen at once that the view can stop before it comes to the ends.</summary>
    public static float InsideEnds => 30 * Side;

    public static Vector3 Way => Vector3.Transform(Vector3.UnitZ, Angles.FromEuler(downDegrees.At(Shape), fromLeftDegrees.At(Shape), 0));

    /// <summary>On the deck from the left to the right of the picture: across the ship from behind, and along it from the side.</summary>
    public static Vector3 Across => Vector3.Transform(Vector3.UnitX, Angles.FromEuler(0, fromLeftDegrees.At(Shape) - fromLeftDegrees.At(0), 0));

    static Vector3 AlongDeck => Vector3.Normalize(Way with { Y = 0 });
    static float Distance => distance.At(Shape);

    static Vector3 FromPanel => Canvas.IsWideShape(Shape) ? new Vector3(-AlongDeck.Z, 0, AlongDeck.X) * (WidePlace.Aside(Shape) * SeenAtAMetre) : AlongDeck * AbovePanel;

    /// <summary>To something that has its panel open, and so stands in the other half of the picture.</summary>
    public static Vector3 WayOverPanel => Vector3.Normalize(Way + FromPanel);

    /// <summary>For the camera's rig, told from its point.</summary>
    public static CameraView View => new(Target - Way * Distance, Target, FieldOfViewDegrees);

    static Vector3 Target => new Vector3(0, LookHeight, Ahead) - AlongDeck * AboveButtons * Distance;

    /// <summary>Nearer along the line of sight, until so many metres are left.</summary>
    public static Vector3 Nearer(float left) => Way * (Distance - left);

    /// <summary>The same while there are no buttons.</summary>
    public static Vector3 NearerInTheMiddle(float left) => Nearer(left) + AlongDeck * AboveButtons * Distance;

    /// <summary>The same for something that has its panel open.</summary>
    public static Vector3 NearerOverPanel(float left) => NearerInTheMiddle(left) - FromPanel * left;
}

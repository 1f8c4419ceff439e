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

    /// <summary>Above the panel, in parts of a tall window's height.</summary>
    const float FreeOfPanel = 0.46f;

    /// <summary>The largest share of the free room that an animal fills.</summary>
    const float Filled = 0.86f;

    /// <summary>From above, the feet are near and take more room in the picture than the head: its middle lies lower on the animal by so much of its height.</summary>
    const float Lower = 0.12f;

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

    /// <summary>What a panel leaves free of the window, in metres for each metre that is left.</summary>
    static Vector2 FreeRoom => (Canvas.IsWideShape(Shape) ? new Vector2(2 * WidePlace.Aside(Shape), 1) : new(Shape, FreeOfPanel)) * (SeenAtAMetre * (1 + Vector3.Dot(FromPanel, Way)));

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

    /// <summary>The same for somebody who is to be seen from head to foot. Large ones are looked at from farther off.</summary>
    public static Vector3 NearerToAllOf(Stature animal, float nearest)
    {
        // Seen from above, a long one reaches up and down in the picture too. Its outline counts as an ellipse.
        float down = -Way.Y, level = MathF.Sqrt(1 - down * down);
        var needed = new Vector2(animal.Length, new Vector2(animal.Size.Y * level, animal.Length * down).Length()) / (FreeRoom * Filled);
        float left = MathF.Max(nearest, MathF.Max(needed.X, needed.Y));
        return NearerOverPanel(left) + new Vector3(0, animal.Middle.Y - Lower * animal.Size.Y - LookHeight, 0);
    }
}

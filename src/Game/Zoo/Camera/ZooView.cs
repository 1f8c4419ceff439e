namespace Trovano;

/// <summary>
/// From where the zoo is seen. In a tall window that is from behind, a little from the left, and well from above. The wider the window, the more
/// the camera goes round to the ship's side and the nearer it comes, so that the deck fills the picture from corner to corner.
/// All of it follows from the window's shape, also while that changes.
/// </summary>
static class ZooView
{
    // Each curve goes by the window's width divided by its height.
    static readonly Curve fromLeftDegrees = new((1, 14), (1.6f, 62), (2.4f, 74)), downDegrees = new((1, 37), (1.6f, 40)), distance = new((1, 197), (1.6f, 92)),
        side = new((1, 0), (1.6f, 1));

    const float FieldOfViewDegrees = 40, DownToBabyDegrees = 30;

    /// <summary>Above the deck.</summary>
    public const float LookHeight = 4;

    /// <summary>How many metres the picture shows from its lower to its upper edge, at a distance of one metre.</summary>
    static readonly float SeenAtAMetre = 2 * MathF.Tan(FieldOfViewDegrees * MathF.PI / 360);

    // Buttons lie at the bottom of the picture; so does the panel of a pen, which a wide window has at the right. The camera puts what it
    // looks at into the middle of the free part: this far up or to the left for each metre of distance.
    const float AboveButtons = 0.035f, AbovePanel = 0.24f;

    /// <summary>The part of a tall window's height that lies above the panel.</summary>
    const float FreeOfPanel = 0.46f;

    /// <summary>The largest share of the free room that an animal fills.</summary>
    const float Filled = 0.86f;

    /// <summary>Seen from above, the middle of an animal in the picture lies lower on its body, by this share of its height.</summary>
    const float Lower = 0.12f;

    /// <summary>The camera looks at a place this many metres ahead of the point that it follows.</summary>
    public const float Ahead = 45;

    /// <summary>The window's width divided by its height.</summary>
    public static float Shape => (float)Screen.Width / Screen.Height;

    /// <summary>0 while the camera is behind the ship, 1 when it is at the ship's side.</summary>
    public static float Side => side.At(Shape);

    /// <summary>The view stops this many metres before the ship's ends. Seen from the side, the ends are in the picture by then.</summary>
    public static float InsideEnds => 30 * Side;

    public static Vector3 Way => Vector3.Transform(Vector3.UnitZ, Angles.FromEuler(downDegrees.At(Shape), fromLeftDegrees.At(Shape), 0));

    /// <summary>The direction on the deck that goes from left to right in the picture: across the ship from behind, along it from the side.</summary>
    public static Vector3 Across => Vector3.Transform(Vector3.UnitX, Angles.FromEuler(0, fromLeftDegrees.At(Shape) - fromLeftDegrees.At(0), 0));

    static Vector3 AlongDeck => Vector3.Normalize(Way with { Y = 0 });
    static float Distance => distance.At(Shape);

    /// <summary>The width and height in metres that a panel leaves free, for each metre of distance.</summary>
    static Vector2 FreeRoom =>
        (Canvas.IsWideShape(Shape) ? new Vector2(2 * WidePlace.Aside(Shape), 1) : new(Shape, FreeOfPanel)) * (SeenAtAMetre * (1 + Vector3.Dot(FromPanel, Way)));

    static Vector3 FromPanel =>
        Canvas.IsWideShape(Shape) ? new Vector3(-AlongDeck.Z, 0, AlongDeck.X) * (WidePlace.Aside(Shape) * SeenAtAMetre) : AlongDeck * AbovePanel;

    /// <summary>The direction from the camera to something whose panel is open, and which therefore stands outside the middle of the picture.</summary>
    public static Vector3 WayOverPanel => Vector3.Normalize(Way + FromPanel);

    /// <summary>Where the camera is and what it looks at, relative to the point that it follows.</summary>
    public static CameraView View => new(Target - Way * Distance, Target, FieldOfViewDegrees);

    /// <summary>
    /// The same view from farther down, turned round a place that stays where it is in the picture. From high above, one would see a baby's back and
    /// not its face.
    /// </summary>
    /// <param name="part">0 for the usual view, and 1 for the one that shows a baby.</param>
    public static CameraView Lowered(Vector3 place, float part)
    {
        var (view, turn) = (View, Lowering(part));
        return view with { From = place + Vector3.Transform(view.From - place, turn), At = place + Vector3.Transform(view.At - place, turn) };
    }

    /// <summary>Like <see cref="WayOverPanel"/>, but for a baby.</summary>
    public static Vector3 WayToBaby => Vector3.Transform(WayOverPanel, Lowering(1));

    static Quaternion Lowering(float part) =>
        Quaternion.CreateFromAxisAngle(new(-AlongDeck.Z, 0, AlongDeck.X), (downDegrees.At(Shape) - DownToBabyDegrees) * part * Angles.ToRadians);

    static Vector3 Target => new Vector3(0, LookHeight, Ahead) - AlongDeck * AboveButtons * Distance;

    /// <summary>How far to move the camera along its line of sight until this many metres are left.</summary>
    public static Vector3 Nearer(float left) => Way * (Distance - left);

    /// <summary>Like <see cref="Nearer"/>, but for a picture without buttons at the bottom.</summary>
    public static Vector3 NearerInTheMiddle(float left) => Nearer(left) + AlongDeck * AboveButtons * Distance;

    /// <summary>Like <see cref="Nearer"/>, but for something whose panel is open.</summary>
    public static Vector3 NearerOverPanel(float left) => NearerInTheMiddle(left) - FromPanel * left;

    /// <summary>Like <see cref="NearerOverPanel"/>, but shows an animal from head to foot. Large ones are looked at from farther off.</summary>
    public static Vector3 NearerToAllOf(Stature animal, float nearest)
    {
        // Seen from above, a long animal also takes more height in the picture. Its outline counts as an ellipse.
        float down = -Way.Y, level = MathF.Sqrt(1 - down * down);
        var needed = new Vector2(animal.Length, new Vector2(animal.Size.Y * level, animal.Length * down).Length()) / (FreeRoom * Filled);
        float left = MathF.Max(nearest, MathF.Max(needed.X, needed.Y));
        return NearerOverPanel(left) + new Vector3(0, animal.Middle.Y - Lower * animal.Size.Y - LookHeight, 0);
    }
}

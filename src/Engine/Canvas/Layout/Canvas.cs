namespace Engine;

public enum CanvasSpace : byte
{
    /// <summary>The canvas fills the window.</summary>
    Screen,

    /// <summary>The canvas stands in the world like any other object. One canvas unit is one metre times the object's scale.</summary>
    World,
}

/// <summary>
/// The root of an interface, on the screen or in the world. On the screen the whole design area is always visible. In a higher window the
/// canvas is higher too, and in a wider one it is wider, but at most 3:4.
/// </summary>
[Order(900)]
public sealed partial class Canvas : Component
{
    public const float WidestStage = 0.75f;

    /// <summary>From this ratio of width to height on, a window counts as wide.</summary>
    const float Wide = 1.33f;

    public CanvasSpace Space;

    /// <summary>
    /// A canvas on the screen can hang in front of this camera, so that models which the camera sees can stand in front of it or behind.
    /// Without a camera the canvas lies over everything.
    /// </summary>
    public Camera? Camera;

    /// <summary>The distance from the camera, in metres.</summary>
    public float PlaneDistance = 100;

    /// <summary>For a canvas in the world: it is drawn over nearer things too.</summary>
    public bool InFront;

    /// <summary>The size of the design area in canvas units. All of it is visible in every window.</summary>
    public Vector2 Design = new(720, 1280);

    /// <summary>Canvases with a higher order are drawn later. A canvas inside another is drawn with its parent unless it has an order of its own.</summary>
    public int SortingOrder;

    /// <summary>How many pixels one canvas unit has.</summary>
    public float Scale { get; private set; } = 1;

    /// <summary>How much wider the window is than the canvas, on each side, in canvas units.</summary>
    public float Beside { get; private set; }

    /// <summary>Whether the window is clearly wider than high, so that there is room beside what a tall window shows.</summary>
    public bool IsWide => Beside > 0 && IsWideShape((Object.Rect.Width + 2 * Beside) / Object.Rect.Height);

    /// <summary>Whether a window with this ratio of width to height counts as wide.</summary>
    public static bool IsWideShape(float widthForHeight) => widthForHeight > Wide;

    /// <summary>The size of the window, or of the picture that the canvas's camera draws.</summary>
    internal Vector2 Pixels => Camera.Live?.Target is { } texture ? new(texture.Width, texture.Height) : CanvasLayout.Window;

    // Only the window has edges that a device may cover. A picture in a texture has none.
    float SafeTop => Camera.Live?.Target is null ? CanvasLayout.SafeTop : 0;
    float SafeBottom => Camera.Live?.Target is null ? CanvasLayout.SafeBottom : 0;

    /// <summary>The canvas that an object lies on.</summary>
    public static Canvas? Of(GameObject o) => o.GetInParents<Canvas>(hidden: true);

    internal bool IsNested => Object.Parent?.GetInParents<Canvas>(hidden: true) is not null;

    public override void OnEnable() => Fit();

    /// <summary>Fits the canvas to the window's size, and puts it in front of its camera.</summary>
    internal void Fit()
    {
        if (Space != CanvasSpace.Screen || IsNested) return;
        var window = Pixels;
        float byWidth = window.X / Design.X, byHeight = (window.Y - SafeTop - SafeBottom) / Design.Y;
        Scale = MathF.Min(byWidth, byHeight);
        float height = byHeight * Design.Y / Scale;
        var rect = Object.Rect;
        float width = window.X / Scale;
        rect.SizeDelta = new(Camera.Live?.Target is null ? MathF.Min(width, height * WidestStage) : width, height);
        Beside = (width - rect.Width) / 2;
        if (Camera.Alive) HangBefore(Camera, window);
    }

    void HangBefore(Camera camera, Vector2 window)
    {
        var lens = camera.Lens(window.X / window.Y);
        float halfHeight = (camera.Orthographic ? 1 : PlaneDistance) / lens.M22;
        float size = halfHeight * 2 * Scale / window.Y;
        var place = camera.Object.Position + camera.Object.Forward * PlaneDistance;
        if (Object.LocalScale != new Vector3(size)) Object.LocalScale = new(size);
        if (Object.Rotation != camera.Object.Rotation) Object.Rotation = camera.Object.Rotation;
        if (Object.Position != place) Object.Position = place;
    }
}

namespace Engine;

public enum CanvasSpace : byte
{
    /// <summary>Fills the window.</summary>
    Screen,

    /// <summary>Stands in the world like any other object; one canvas unit is one metre times the object's scale.</summary>
    World,
}

/// <summary>
/// Where an interface is laid out and drawn. On the screen the design area is always whole; extra height belongs to the
/// canvas too, extra width up to 3:4.
/// </summary>
[Order(900)]
public sealed partial class Canvas : Component
{
    public const float WidestStage = 0.75f;

    /// <summary>A window counts as wide from 4:3 on.</summary>
    const float Wide = 1.33f;

    public CanvasSpace Space;

    /// <summary>
    /// A canvas on the screen hangs in front of this camera, so that what else the camera sees can stand before it or
    /// behind. Without one it lies over everything.
    /// </summary>
    public Camera? Camera;

    /// <summary>Metres from the camera.</summary>
    public float PlaneDistance = 100;

    /// <summary>For one that stands in the world: nothing hides it, though others stand nearer.</summary>
    public bool InFront;

    /// <summary>In canvas units. All of it is seen in every window.</summary>
    public Vector2 Design = new(720, 1280);

    /// <summary>Higher ones are drawn later. A canvas inside another one is drawn in its own turn only if it has an order.</summary>
    public int SortingOrder;

    /// <summary>Pixels of one canvas unit.</summary>
    public float Scale { get; private set; } = 1;

    /// <summary>How far the window goes on to the left and to the right of the canvas.</summary>
    public float Beside { get; private set; }

    /// <summary>The window is clearly wider than high, so that there is room beside what a tall one shows.</summary>
    public bool IsWide => Beside > 0 && IsWideShape((Object.Rect.Width + 2 * Beside) / Object.Rect.Height);

    /// <summary>The same for a window of that width for its height.</summary>
    public static bool IsWideShape(float widthForHeight) => widthForHeight > Wide;

    /// <summary>The size of the window, or of the picture that the canvas's camera draws.</summary>
    internal Vector2 Pixels => Camera.Live?.Target is { } texture ? new(texture.Width, texture.Height) : CanvasLayout.Window;

    // Only the window has edges that a device covers.
    float SafeTop => Camera.Live?.Target is null ? CanvasLayout.SafeTop : 0;
    float SafeBottom => Camera.Live?.Target is null ? CanvasLayout.SafeBottom : 0;

    /// <summary>The canvas that an object lies on.</summary>
    public static Canvas? Of(GameObject o) => o.GetInParents<Canvas>(hidden: true);

    internal bool IsNested => Object.Parent?.GetInParents<Canvas>(hidden: true) is not null;

    public override void OnEnable() => Fit();

    /// <summary>Takes the window's size and the camera's place over.</summary>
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

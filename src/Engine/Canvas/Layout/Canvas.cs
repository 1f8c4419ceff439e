namespace Engine;

public enum CanvasSpace : byte
{
    /// <summary>Fills the window, in front of a camera of its own if it has one.</summary>
    Screen,

    /// <summary>Stands in the world like any other object; one canvas unit is one metre times the object's scale.</summary>
    World,
}

/// <summary>
/// Where an interface is laid out and drawn. On the screen the design area is always whole; extra height belongs to the
/// canvas too, extra width up to 3:4.
/// </summary>
[Order(900)]
public sealed class Canvas : Component
{
    public const float WidestStage = 0.75f;

    public CanvasSpace Space;

    /// <summary>In canvas units.</summary>
    public Vector2 Design = new(720, 1280);

    /// <summary>Scales by the window's width (0) to its height (1). Unless set, by whichever keeps the design area whole.</summary>
    public float? Match;

    /// <summary>Higher ones are drawn later. A canvas inside another one is drawn on its own only if it has an order.</summary>
    public int SortingOrder;

    /// <summary>Pixels for one canvas unit.</summary>
    public float Scale { get; private set; } = 1;

    /// <summary>The canvas that an object lies on.</summary>
    public static Canvas? Of(GameObject o) => o.GetInParents<Canvas>(hidden: true);

    public override void OnEnable() => Fit();

    /// <summary>The point of the canvas, in the world, that lies under a point of the window.</summary>
    internal Vector3? ToPlane(Vector2 position)
    {
        if (Space != CanvasSpace.Screen) return null;
        var units = new Vector2(position.X - CanvasLayout.Window.X / 2, position.Y - (CanvasLayout.Window.Y + CanvasLayout.SafeBottom - CanvasLayout.SafeTop) / 2) / Scale;
        return Object.ToWorld(new(units, 0));
    }

    /// <summary>Takes the window's size over.</summary>
    internal void Fit()
    {
        if (Space != CanvasSpace.Screen || Object.Parent is { } above && Of(above) is not null) return;
        var window = CanvasLayout.Window;
        float byWidth = window.X / Design.X, byHeight = (window.Y - CanvasLayout.SafeTop - CanvasLayout.SafeBottom) / Design.Y;
        Scale = Match is { } match ? MathF.Pow(byWidth, 1 - match) * MathF.Pow(byHeight, match) : MathF.Min(byWidth, byHeight);
        float height = byHeight * Design.Y / Scale;
        var size = new Vector2(MathF.Min(window.X / Scale, height * WidestStage), height);
        var rect = Object.Rect;
        (rect.AnchorMin, rect.AnchorMax, rect.Pivot) = (new(0.5f), new(0.5f), new(0.5f));
        rect.SizeDelta = size;
    }
}

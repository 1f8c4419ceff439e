namespace Engine;

/// <summary>
/// Moves a part of a screen to one side of a wide window, so that parts which lie one above the other in a tall window stand side by side.
/// The part is laid out as in a tall window and then enlarged until its important section fills the side.
/// </summary>
public sealed class WidePlace : Component
{
    const float Air = 24, Largest = 1.6f;

    /// <summary>
    /// How far from the middle of the window a side may be, in parts of the window's height. It keeps the two sides together in a very wide
    /// window.
    /// </summary>
    const float Farthest = 0.47f;

    static readonly Vector2 tall = new(720, 1280);

    Anchor side;
    float enlarged = 1;

    /// <summary>Left, right, or a middle one for the whole width.</summary>
    public Anchor Side
    {
        get => side;
        set
        {
            side = value;
            CanvasLayout.Changes++;
        }
    }

    /// <summary>The section that must be visible, measured from the lower edge of a tall window up. If neither is set it is the whole box.</summary>
    public float From, To;

    /// <summary>Whether the window is wide, so that the box has moved to its side.</summary>
    public bool IsTaken { get; private set; }

    /// <summary>The distance from the middle of the window to the middle of a side, in parts of the window's height.</summary>
    public static float Aside(float widthForHeight) => MathF.Min(widthForHeight / 4, Farthest);

    /// <summary>The place that an object has in a wide window, by its own component or a parent's. Null in a tall window.</summary>
    internal static WidePlace? Of(GameObject o) => o.GetInParents<WidePlace>(hidden: true) is { IsTaken: true } place ? place : null;

    /// <summary>
    /// How much a part of a tall window is enlarged in a wide one, and where the middle of the tall window then lies, from the middle of the
    /// wide one.
    /// </summary>
    public static (float Scale, Vector2 Middle) Fit(Anchor side, float width, float from, float to, Vector2 window)
    {
        float way = 2 * side.Part.X - 1, room = way == 0 ? window.X : window.X / 2;
        float scale = MathF.Min(MathF.Min((room - 2 * Air) / width, (window.Y - 2 * Air) / (to - from)), Largest);
        return (scale, new(way * Aside(window.X / window.Y) * window.Y, (tall.Y - from - to) / 2 * scale));
    }

    /// <summary>The box that it has in a wide window. Its parent fills the canvas. Null in a tall window.</summary>
    internal Rectangle? Take()
    {
        var canvas = Canvas.Of(Object);
        IsTaken = canvas is { IsWide: true };
        if (!IsTaken)
        {
            Enlarge(1);
            return null;
        }
        var (own, pivot) = (Object.Rect.LiesIn(tall), Object.Rect.Pivot);
        var (from, to) = To > From ? (From, To) : (own.Y, own.Max.Y);
        var (scale, middle) = Fit(Side, MathF.Min(own.Width, tall.X), from, to, canvas!.Object.Rect.Size + new Vector2(2 * canvas.Beside, 0));
        Enlarge(scale);
        return new(middle + (own.Min + pivot * own.Size - tall / 2) * scale - pivot * own.Size, own.Size);
    }

    void Enlarge(float scale)
    {
        if (scale != enlarged) Object.LocalScale = new(enlarged = scale);
    }
}

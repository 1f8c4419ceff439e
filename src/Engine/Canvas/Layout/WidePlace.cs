namespace Engine;

/// <summary>
/// What lies one above the other in a tall window stands side by side in a wide one. There this box is laid out as in a tall window still, but it is
/// enlarged until that part of it which matters fills its side.
/// </summary>
public sealed class WidePlace : Component
{
    const float Air = 24, Largest = 1.6f;

    /// <summary>Both sides stay together where a window is very wide. In parts of its height.</summary>
    const float Farthest = 0.47f;

    static readonly Vector2 tall = new(720, 1280);

    Anchor side;
    float enlarged = 1;

    /// <summary>The left or the right one, or the middle with both of them.</summary>
    public Anchor Side
    {
        get => side;
        set
        {
            side = value;
            CanvasLayout.Changes++;
        }
    }

    /// <summary>What matters, from the lower edge of a tall window up. All of the box, unless it is told.</summary>
    public float From, To;

    /// <summary>The window is wide, and the box stands there.</summary>
    public bool IsTaken { get; private set; }

    /// <summary>From the middle of a window of that shape to the middle of a side, in parts of its height.</summary>
    public static float Aside(float widthForHeight) => MathF.Min(widthForHeight / 4, Farthest);

    /// <summary>Of this box, or of one that it lies in.</summary>
    internal static WidePlace? Of(GameObject o) => o.GetInParents<WidePlace>(hidden: true) is { IsTaken: true } place ? place : null;

    /// <summary>For a part of a tall window: by how much it is larger in a wide one, and where the middle of the tall window has come to, from that of the wide one.</summary>
    public static (float Scale, Vector2 Middle) Fit(Anchor side, float width, float from, float to, Vector2 window)
    {
        float way = 2 * side.Part.X - 1, room = way == 0 ? window.X : window.X / 2;
        float scale = MathF.Min(MathF.Min((room - 2 * Air) / width, (window.Y - 2 * Air) / (to - from)), Largest);
        return (scale, new(way * Aside(window.X / window.Y) * window.Y, (tall.Y - from - to) / 2 * scale));
    }

    /// <summary>The box in a parent that fills the canvas.</summary>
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

namespace Engine;

/// <summary>A window onto something larger. The finger moves the content, and it swings on when it is let go.</summary>
public sealed partial class ScrollView : Component
{
    public readonly ChangeList<Vector2> Changed = new();

    public UIRect Content = null!, Viewport = null!;
    public bool Horizontal, Vertical = true;
    public Scrollbar? Bar;

    /// <summary>How fast the content moves, in canvas units a second.</summary>
    public Vector2 Velocity;

    /// <summary>How far the content can move.</summary>
    public Vector2 Range => Vector2.Max(Vector2.Zero, Whole - Viewport.Size);

    float Scale => Content.Get<Magnified>()?.Scale ?? 1;

    /// <summary>The size of the content as it is seen, enlarged or not.</summary>
    Vector2 Whole => Content.Size * Scale;

    /// <summary>(0, 0) shows the lower left end, (1, 1) the upper right one.</summary>
    public Vector2 NormalizedPosition => new(HorizontalPosition, VerticalPosition);

    public float HorizontalPosition
    {
        get => Range.X <= 0 ? 0 : (Viewport.Rect.X - LowerLeft.X) / Range.X;
        set => Move(new(Viewport.Rect.X - value * Range.X - LowerLeft.X, 0));
    }

    public float VerticalPosition
    {
        get => Range.Y <= 0 ? 1 : (Viewport.Rect.Y - LowerLeft.Y) / Range.Y;
        set => Move(new(0, Viewport.Rect.Y - value * Range.Y - LowerLeft.Y));
    }

    /// <summary>The position in the direction that this view scrolls: sideways if it does, else up.</summary>
    public float Scrolled
    {
        get => Horizontal ? HorizontalPosition : VerticalPosition;
        set
        {
            if (Horizontal) HorizontalPosition = value;
            else VerticalPosition = value;
        }
    }

    /// <summary>Scrolls until what lies this far below the content's upper end is at the top, or as near as it can come. Counts what was just added.</summary>
    public void ShowFrom(float below)
    {
        Object.Rect.Rebuild();
        Content.AnchoredPosition = Content.AnchoredPosition with { Y = Math.Clamp(below, 0, Range.Y) };
    }

    /// <summary>Scrolls until this row is at the top or left, with as much as "before" of what precedes it.</summary>
    public void ShowFrom(GameObject row, float before = 0)
    {
        Object.Rect.Rebuild();
        Rectangle all = Content.Rect, own = row.Rect.Rect;
        if (!Horizontal) ShowFrom(all.Y + all.Height - row.LocalPosition.Y - own.Y - own.Height - before);
        else Content.AnchoredPosition = Content.AnchoredPosition with { X = -Math.Clamp(row.LocalPosition.X + own.X - all.X - before, 0, Range.X) };
    }

    /// <summary>Scrolls until this thing is in the middle, or as near as it can come. It may lie inside a row or a grid of the list.</summary>
    public void ShowInMiddle(GameObject thing)
    {
        Object.Rect.Rebuild();
        var middle = Content.Object.ToLocal(thing.ToWorld(new(thing.Rect.Rect.Centre, 0)));
        float below = Content.Rect.Max.Y - middle.Y;
        ShowFrom(below - Viewport.Height / 2);
    }

    /// <summary>Whether there will be more to see in this direction once the content has stopped moving.</summary>
    public bool CanMove(Vector2 way)
    {
        const float end = 0.002f;
        var rest = NormalizedPosition - Velocity / Friction / Vector2.Max(Range, Vector2.One);
        return Vertical && Range.Y > 1 && (way.Y > 0 && rest.Y < 1 - end || way.Y < 0 && rest.Y > end)
            || Horizontal && Range.X > 1 && (way.X > 0 && rest.X < 1 - end || way.X < 0 && rest.X > end);
    }

    public void StopMovement() => Velocity = Vector2.Zero;

    // The content's lower left corner, in the coordinates of the viewport that it lies in.
    Vector2 LowerLeft
    {
        get
        {
            Content.Place();
            var at = Content.LocalPosition;
            return new Vector2(at.X, at.Y) + Content.Rect.Min * Scale;
        }
    }

    /// <summary>How far the content has been pulled past its end. Content smaller than the view stays at its upper left.</summary>
    Vector2 Beyond
    {
        get
        {
            var gap = LowerLeft - Viewport.Rect.Min;
            var size = Viewport.Size - Whole;
            return new(Past(gap.X, MathF.Min(size.X, 0), 0), Past(gap.Y, size.Y, MathF.Max(size.Y, 0)));

            static float Past(float at, float least, float most) => at < least ? at - least : at > most ? at - most : 0;
        }
    }

    void Move(Vector2 by)
    {
        if (by == Vector2.Zero) return;
        Content.AnchoredPosition += by;
        Changed.Invoke(NormalizedPosition);
    }
}

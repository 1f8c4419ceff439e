namespace Engine;

/// <summary>A window onto something larger, moved by the finger and by its own swing.</summary>
public sealed class ScrollView : Component
{
    public readonly ChangeList<Vector2> Changed = new();

    public UIRect Content = null!, Viewport = null!;
    public bool Horizontal, Vertical = true, Inertia = true;
    public Scrollbar? Bar;

    /// <summary>Canvas units a second, in which the content moves.</summary>
    public Vector2 Velocity;

    /// <summary>How far the content can move.</summary>
    public Vector2 Range => Vector2.Max(Vector2.Zero, Content.Size - Viewport.Size);

    /// <summary>(0, 0) shows the lower left end, (1, 1) the upper right one.</summary>
    public Vector2 NormalizedPosition
    {
        get => new(HorizontalPosition, VerticalPosition);
        set => (HorizontalPosition, VerticalPosition) = (value.X, value.Y);
    }

    public float HorizontalPosition
    {
        get => Range.X <= 0 ? 0 : (Viewport.Rect.X - LowerLeft.X) / Range.X;
        set => MoveTo(new(Viewport.Rect.X - value * Range.X, LowerLeft.Y));
    }

    public float VerticalPosition
    {
        get => Range.Y <= 0 ? 1 : (Viewport.Rect.Y - LowerLeft.Y) / Range.Y;
        set => MoveTo(new(LowerLeft.X, Viewport.Rect.Y - value * Range.Y));
    }

    public void StopMovement() => Velocity = Vector2.Zero;

    // The content's lower left corner in the space of the viewport, whose child it is.
    Vector2 LowerLeft
    {
        get
        {
            Content.Place();
            var at = Content.LocalPosition;
            return new Vector2(at.X, at.Y) + Content.Rect.Min;
        }
    }

    void MoveTo(Vector2 lowerLeft)
    {
        var by = lowerLeft - LowerLeft;
        if (by == Vector2.Zero) return;
        Content.AnchoredPosition += by;
        Changed.Invoke(NormalizedPosition);
    }
}

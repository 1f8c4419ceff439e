namespace Engine;

/// <summary>A box, given by its lower left corner and its size.</summary>
public readonly record struct Rectangle(float X, float Y, float Width, float Height)
{
    public Rectangle(Vector2 min, Vector2 size) : this(min.X, min.Y, size.X, size.Y) { }

    public Vector2 Min => new(X, Y);
    public Vector2 Max => new(X + Width, Y + Height);
    public Vector2 Size => new(Width, Height);
    public Vector2 Centre => new(X + Width / 2, Y + Height / 2);

    public bool Contains(Vector2 point) =>
        point.X >= X && point.Y >= Y && point.X < X + Width && point.Y < Y + Height;

    /// <summary>This box made smaller by the same amount on each side, or larger if that is negative.</summary>
    public Rectangle Shrunk(float by) => new(X + by, Y + by, Width - 2 * by, Height - 2 * by);
    public Rectangle Shrunk(float left, float top, float right, float bottom) => new(X + left, Y + bottom, Width - left - right, Height - top - bottom);
    public Rectangle Moved(float x, float y) => this with { X = X + x, Y = Y + y };

    /// <summary>A box of this size, fastened inside this one.</summary>
    public Rectangle Inner(Anchor anchor, float width, float height, float x = 0, float y = 0) =>
        new(Min + (Size - new Vector2(width, height)) * anchor.Part + new Vector2(x, y), new(width, height));

    public static Rectangle operator /(Rectangle box, float by) => new(box.X / by, box.Y / by, box.Width / by, box.Height / by);
}

namespace Engine;

/// <summary>
/// Draws a graphic in the units of its own object, y up. Every shape is sharp at any size, and edges that are not turned lie on whole pixels.
/// </summary>
public sealed partial class Pen
{
    internal readonly QuadList List = new();

    // How the object's units become pixels: the directions of its axes, and where its zero lies. "scale" is the pixels of one unit on each axis.
    Vector2 axisX, axisY, origin;
    Vector2 scale;
    bool upright;
    internal float Alpha, Depth;
    internal Vector4 Clip;
    internal float ClipRadius;

    /// <summary>The box of the object that is drawn, with the pivot at zero.</summary>
    public Rectangle Box { get; private set; }

    /// <summary>The whole window in the object's units, for what is drawn up to the window's edges.</summary>
    public Rectangle Window { get; private set; }

    /// <summary>How many pixels one unit is high.</summary>
    public float Scale => scale.Y;

    internal void Begin(in Matrix3x2 place, Rectangle box, Vector2 window)
    {
        (axisX, axisY, origin) = (new(place.M11, place.M12), new(place.M21, place.M22), place.Translation);
        scale = new(axisX.Length(), axisY.Length());
        (axisX, axisY) = (axisX / MathF.Max(scale.X, 1e-6f), axisY / MathF.Max(scale.Y, 1e-6f));
        upright = axisX.Y == 0 && axisY.X == 0;
        Box = box;
        if (upright && scale.X > 0) Window = new(-origin / scale, window / scale);
    }

    Vector2 ToPixels(Vector2 at) => origin + axisX * (at.X * scale.X) + axisY * (at.Y * scale.Y);

    ref Quad Add(QuadKind kind, Rectangle box, bool snaps = true, bool plain = false, Texture? picture = null)
    {
        ref var quad = ref List.Add(kind, plain, picture);
        quad.Centre = ToPixels(box.Centre);
        quad.Half = box.Size * scale / 2;
        if (snaps && upright)
        {
            var min = Round(quad.Centre - quad.Half);
            var max = Round(quad.Centre + quad.Half);
            (quad.Centre, quad.Half) = ((min + max) / 2, (max - min) / 2);
        }
        (quad.AxisX, quad.AxisY) = (axisX, axisY);
        (quad.Alpha, quad.Clip, quad.ClipRadius, quad.Depth) = (Alpha, Clip, ClipRadius, Depth);
        return ref quad;
    }

    /// <summary>Moves a point to the nearest whole pixel, so that the same text looks the same everywhere.</summary>
    internal Vector2 OnPixel(Vector2 at) => upright && scale.X > 0 ? (Round(ToPixels(at)) - origin) / scale * new Vector2(axisX.X, axisY.Y) : at;

    static Vector2 Round(Vector2 at) => new(MathF.Round(at.X), MathF.Round(at.Y));

    /// <summary>Shows what is drawn next only inside a rounded box, until the result is disposed.</summary>
    public Inside Within(Rectangle box, float radius)
    {
        var before = new Inside(this, Clip, ClipRadius);
        Vector2 a = ToPixels(box.Min), b = ToPixels(box.Max);
        Narrow(Vector2.Min(a, b), Vector2.Max(a, b), radius * Scale);
        return before;
    }

    /// <summary>Clips to what both this box and the current one show. Corners stay round only if this box lies wholly inside the current one.</summary>
    internal void Narrow(Vector2 min, Vector2 max, float radius)
    {
        bool whole = min.X >= Clip.X && min.Y >= Clip.Y && max.X <= Clip.Z && max.Y <= Clip.W;
        Clip = new(MathF.Max(Clip.X, min.X), MathF.Max(Clip.Y, min.Y), MathF.Min(Clip.Z, max.X), MathF.Min(Clip.W, max.Y));
        ClipRadius = whole ? radius : 0;
    }

    public readonly ref struct Inside(Pen pen, Vector4 clip, float radius)
    {
        public void Dispose() => (pen.Clip, pen.ClipRadius) = (clip, radius);
    }
}

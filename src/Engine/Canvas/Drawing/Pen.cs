namespace Engine;

/// <summary>
/// Draws in an object's own units, y up. Every shape is sharp at any size; edges that do not turn fall on whole pixels.
/// </summary>
public sealed partial class Pen
{
    internal readonly QuadList List = new();

    // From the object's units to pixels: directions, how many pixels one unit has along them, and where zero lies.
    Vector2 axisX, axisY, origin;
    Vector2 scale;
    bool upright;
    internal float Alpha, Depth;
    internal Vector4 Clip;
    internal float ClipRadius;

    /// <summary>The object's box.</summary>
    public Rectangle Box { get; private set; }

    /// <summary>The whole window in the object's units, for what runs on to its edges.</summary>
    public Rectangle Window { get; private set; }

    /// <summary>Pixels of one unit.</summary>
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

    /// <summary>Moves a point to the nearest whole pixel, so that equal lines of text look equal.</summary>
    internal Vector2 OnPixel(Vector2 at) => upright && scale.X > 0 ? (Round(ToPixels(at)) - origin) / scale * new Vector2(axisX.X, axisY.Y) : at;

    static Vector2 Round(Vector2 at) => new(MathF.Round(at.X), MathF.Round(at.Y));

    /// <summary>Keeps what follows inside a rounded box until the answer is disposed of.</summary>
    public Inside Within(Rectangle box, float radius)
    {
        var before = new Inside(this, Clip, ClipRadius);
        Vector2 a = ToPixels(box.Min), b = ToPixels(box.Max);
        Narrow(Vector2.Min(a, b), Vector2.Max(a, b), radius * Scale);
        return before;
    }

    /// <summary>Windows in windows: what both show. Corners stay round only while the inner one lies wholly in the outer.</summary>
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

namespace Engine;

/// <summary>
/// A band of light along the inner edge of a shape: the upper edge, or the lower one if the width is negative. Strength is from 0 to 1.
/// </summary>
public readonly record struct Shine(float Width, float Strength = 0.6f, float Softness = 0, Colour? Colour = null);

public sealed partial class Pen
{
    /// <summary>A rounded box whose colour changes from top to bottom, with an edge inside its outline.</summary>
    public void Fill(Rectangle box, float radius, Colour top, Colour? bottom = null, Colour edge = default, float edgeWidth = 0, Shine shine = default)
    {
        ref var quad = ref Add(QuadKind.Box, box);
        float widest = MathF.Min(quad.Half.X, quad.Half.Y);
        radius = MathF.Min(radius * Scale, widest);
        if (quad.Half.X * quad.Half.Y > 9000 && ClipRadius == 0)
        {
            // A large box is drawn as a frame and a plain inside. That takes a processor half the time.
            float cut = MathF.Ceiling(radius * 0.3f + (edgeWidth + MathF.Abs(shine.Width) + shine.Softness + 2) * Scale);
            if (cut * 2.5f < widest)
            {
                quad.Hole = cut;
                ref var inside = ref Add(QuadKind.Box, box, plain: true);
                (inside.Hole, inside.First, inside.Second) = (-cut, top, bottom ?? top);
                quad = ref List.Before;
            }
        }
        quad.Shape = new(radius);
        (quad.First, quad.Second, quad.Third) = (top, bottom ?? top, edge);
        quad.Border = edgeWidth <= 0 ? 0 : MathF.Max(1, edgeWidth * Scale);
        (quad.Extra, quad.Softness) = (shine.Width * Scale, shine.Softness * Scale);
        quad.Fourth = (shine.Colour ?? Colour.White) with { A = shine.Strength };
    }

    /// <summary>A box without round corners or edge. It is the cheapest shape, for what covers much of the picture.</summary>
    public void Plain(Rectangle box, Colour top, Colour? bottom = null)
    {
        ref var quad = ref Add(QuadKind.Box, box, plain: true);
        (quad.First, quad.Second) = (top, bottom ?? top);
    }

    /// <summary>A box turned by any angle.</summary>
    public void Turned(Vector2 centre, Vector2 size, float radius, float angle, Colour top, Colour? bottom = null)
    {
        ref var quad = ref Add(QuadKind.Box, new(centre - size / 2, size), snaps: false);
        Turn(ref quad, angle);
        quad.Shape = new(radius * Scale);
        (quad.First, quad.Second) = (top, bottom ?? top);
    }

    void Turn(ref Quad quad, float angle)
    {
        if (angle == 0) return;
        var (sine, cosine) = MathF.SinCos(angle);
        (quad.AxisX, quad.AxisY) = (axisX * cosine + axisY * sine, axisY * cosine - axisX * sine);
    }

    /// <summary>A soft shadow. "hole" is how far inside the edge it need not be drawn, because something solid covers it.</summary>
    public void Shadow(Rectangle box, float radius, float blur, Colour colour, float hole = 0)
    {
        ref var quad = ref Add(QuadKind.Shadow, box, snaps: false);
        quad.Shape = new(MathF.Min(radius * Scale, MathF.Min(quad.Half.X, quad.Half.Y)));
        (quad.Hole, quad.Softness, quad.First) = (hole * Scale, blur * Scale, colour);
    }

    /// <summary>A thin line inside the edge.</summary>
    public void Frame(Rectangle box, float radius, float width, Colour colour) =>
        Seam(box.Shrunk(width / 2), radius - width / 2, width, 10000, 0, colour);

    /// <summary>Stitches along the edge, evenly spaced.</summary>
    public void Seam(Rectangle box, float radius, float width, float stitch, float gap, Colour colour)
    {
        ref var quad = ref Add(QuadKind.Seam, box);
        quad.Shape = new(radius * Scale, stitch * Scale, gap * Scale, 0);
        (quad.Border, quad.First) = (width * Scale, colour);
    }

    /// <summary>Slanted stripes. They run when "moved" grows.</summary>
    public void Stripes(Rectangle box, float radius, float step, float moved, Colour one, Colour other)
    {
        ref var quad = ref Add(QuadKind.Stripes, box);
        quad.Shape = new(radius * Scale);
        (quad.Extra, quad.Softness, quad.First, quad.Second) = (step * Scale, moved * Scale, one, other);
    }

    public void Dots(Rectangle box, float radius, float step, float size, Colour colour)
    {
        ref var quad = ref Add(QuadKind.Dots, box);
        quad.Shape = new(radius * Scale);
        (quad.Extra, quad.Border, quad.First) = (step * Scale, size * Scale, colour);
    }

    /// <summary>A ribbon's tail: a box with a notch on its outer side.</summary>
    public void Tail(Rectangle box, float depth, bool right, Colour top, Colour? bottom = null)
    {
        ref var quad = ref Add(QuadKind.Tail, box);
        quad.Shape = new(depth * Scale, 0, 0, 0);
        (quad.Border, quad.Extra, quad.First, quad.Second) = (3 * Scale, right ? 1 : -1, top, bottom ?? top);
    }

    /// <summary>A slanted band of light that crosses the box as "at" goes from 0 to 1.</summary>
    public void Glint(Rectangle box, float radius, float at, float width, Colour colour)
    {
        ref var quad = ref Add(QuadKind.Glint, box);
        quad.Shape = new(radius * Scale);
        (quad.Extra, quad.Border, quad.Softness, quad.First) = ((at - 0.5f) * (box.Width + 8 * width) * Scale, width * Scale, 2 * Scale, colour);
    }

    /// <summary>Part of a ring with round ends, clockwise from the top. "from" and "length" are parts of the whole circle.</summary>
    public void Arc(Vector2 centre, float radius, float width, float from, float length, Colour begin, Colour? end = null)
    {
        ref var quad = ref Add(QuadKind.Arc, new(centre - new Vector2(radius), new(radius * 2)), snaps: false);
        quad.Shape = new(from * MathF.Tau, MathF.Min(length, 0.99999f) * MathF.Tau, 0, 0);
        (quad.Border, quad.First, quad.Second) = (width * Scale, begin, end ?? begin);
    }

    /// <summary>Rays of light from a point. They begin to fade at the inner part of the radius.</summary>
    public void Rays(Vector2 centre, float radius, int count, float turned, Colour light, Colour between, float inner = 0.25f)
    {
        ref var quad = ref Add(QuadKind.Rays, new(centre - new Vector2(radius), new(radius * 2)), snaps: false);
        quad.Shape = new(count, inner, 0, 0);
        (quad.Extra, quad.First, quad.Second) = (turned, light, between);
    }
}

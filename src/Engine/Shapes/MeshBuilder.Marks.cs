namespace Engine;

public sealed partial class MeshBuilder
{
    /// <summary>
    /// Paints a flat, convex outline on a solid, given in the coordinates of its surface. The outline is cut along the solid's facets and
    /// lifted a little, so it needs no texture and bends with the body.
    /// </summary>
    public void Mark(Surface surface, ReadOnlySpan<Vector2> outline, int slot, float lift = 0.012f)
    {
        var shape = new List<Vector2>();
        foreach (var triangle in surface.Triangles)
        {
            float area = triangle.Area;
            if (MathF.Abs(area) < 1e-7f) continue;
            shape.Clear();
            shape.AddRange(outline);
            Vector2 second = area > 0 ? triangle.AtB : triangle.AtC, third = area > 0 ? triangle.AtC : triangle.AtB;
            CutAlong(shape, triangle.AtA, second);
            CutAlong(shape, second, third);
            CutAlong(shape, third, triangle.AtA);
            for (int i = 1; i < shape.Count - 1; i++) AddMark(triangle, shape[0], shape[i], shape[i + 1], slot, lift);
        }
    }

    /// <summary>Cuts the shape along a line and keeps what lies on its left.</summary>
    static void CutAlong(List<Vector2> shape, Vector2 from, Vector2 to)
    {
        if (shape.Count < 3) return;
        var kept = new List<Vector2>(shape.Count + 1);
        for (int i = 0; i < shape.Count; i++)
        {
            Vector2 point = shape[i], next = shape[(i + 1) % shape.Count];
            float side = Side(point), nextSide = Side(next);
            if (side >= 0) kept.Add(point);
            if (side >= 0 != nextSide >= 0) kept.Add(Vector2.Lerp(point, next, side / (side - nextSide)));
        }
        shape.Clear();
        shape.AddRange(kept);

        float Side(Vector2 point) => (to.X - from.X) * (point.Y - from.Y) - (to.Y - from.Y) * (point.X - from.X);
    }

    void AddMark(in SurfaceTriangle on, Vector2 a, Vector2 b, Vector2 c, int slot, float lift)
    {
        Vector3 first = on.Above(on.Shares(a)!.Value, lift), second = on.Above(on.Shares(b)!.Value, lift), third = on.Above(on.Shares(c)!.Value, lift);
        var normal = Vector3.Cross(second - first, third - first);
        if (normal.LengthSquared() < 1e-11f) return;
        if (Vector3.Dot(normal, on.Normal) < 0) (second, third) = (third, second);
        AddCorner(first, on.Normal, slot, 1, 0);
        AddCorner(second, on.Normal, slot, 1, 0);
        AddCorner(third, on.Normal, slot, 1, 0);
    }

    /// <summary>Paints a spot. Its half sizes are measured round the body and along it.</summary>
    public void Spot(Surface surface, float u, float v, float halfRound, float halfAlong, int slot, int corners = 6)
    {
        Span<Vector2> outline = stackalloc Vector2[corners];
        for (int i = 0; i < corners; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / corners);
            outline[i] = new(u + cos * halfRound, v + sin * halfAlong);
        }
        Mark(surface, outline, slot);
    }

    /// <summary>Paints a band all round the body.</summary>
    public void Band(Surface surface, float v, float halfWidth, int slot) =>
        Mark(surface, [new(-1.25f, v - halfWidth), new(1.25f, v - halfWidth), new(1.25f, v + halfWidth), new(-1.25f, v + halfWidth)], slot);

    /// <summary>
    /// Paints a stripe down both flanks. It is widest at <paramref name="from"/> and ends in a point at <paramref name="to"/>.
    /// <paramref name="slant"/> moves its end along the body, and <paramref name="bow"/> bends it.
    /// </summary>
    public void Stripe(Surface surface, float v, float halfWidth, float from, float to, int slot, float slant = 0, float bow = 0)
    {
        int pieces = Far ? 2 : 5;
        for (int i = 0; i < pieces; i++)
        {
            float a = i / (float)pieces, b = (i + 1) / (float)pieces;
            float widthA = halfWidth * MathF.Pow(1 - a, 0.6f), widthB = halfWidth * MathF.Pow(1 - b, 0.6f);
            float atA = v + slant * a + bow * a * (1 - a), atB = v + slant * b + bow * b * (1 - b);
            foreach (int side in (ReadOnlySpan<int>)[1, -1])
            {
                float uA = (from + a * (to - from)) * side, uB = (from + b * (to - from)) * side;
                Mark(surface, [new(uA, atA - widthA), new(uA, atA + widthA), new(uB, atB + widthB), new(uB, atB - widthB)], slot);
            }
        }
    }
}

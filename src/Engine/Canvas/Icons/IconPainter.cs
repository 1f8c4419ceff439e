using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>
/// Paints an icon: rounded parts, lit from above, inside one outline that is thicker below. Everything is computed from the distances
/// to the edges of the shapes.
/// </summary>
sealed class IconPainter
{
    /// <summary>The grid units that the picture shows. They are more than the grid's 100 because the outline needs a border.</summary>
    const float Across = 108, Border = 4;

    const float OutlineWidth = 4.2f, OutlineDrop = 3.4f;

    /// <summary>How far from the edge light and shade reach, in grid units.</summary>
    const float Roundness = 9;

    /// <summary>What shade multiplies a colour by: it leads towards violet, not black.</summary>
    static readonly Vector3 shade = new(0.62f, 0.5f, 0.68f);

    readonly int size;
    readonly float unit;
    readonly float[] distance, outline, within;
    readonly Vector4[] paint;

    IconPainter(int size)
    {
        (this.size, unit) = (size, Across / size);
        (distance, outline, within) = (new float[size * size], new float[size * size], new float[size * size]);
        paint = new Vector4[size * size];
        Array.Fill(outline, float.MaxValue);
        Array.Fill(within, float.MinValue);
    }

    /// <summary>Returns four bytes for each pixel, from the top row down. The colours are already multiplied by the opacity.</summary>
    public static byte[] Paint(IconPlan plan, int size)
    {
        var painter = new IconPainter(size);
        foreach (var part in plan.Parts) painter.Add(part);
        return painter.Finish(plan.Ink);
    }

    /// <summary>The side at which the picture would cut off the icon's outline. Null if all of it has room.</summary>
    public static string? CutAt(IconPlan plan)
    {
        const float first = -Border, last = Across - Border;
        IconPart[] outlined = [.. plan.Parts.Where(static part => part is { Inside: false, Free: false, Cut: false })];
        bool Touches(float x, float y) => Array.Exists(outlined, part => part.Distance(new(x, y)) < OutlineWidth);
        for (float along = first; along <= last; along++)
        {
            if (Touches(along, first)) return "top";
            if (Touches(along, last - OutlineDrop)) return "bottom";
            if (Touches(first, along)) return "left";
            if (Touches(last, along)) return "right";
        }
        return null;
    }

    void Add(IconPart part)
    {
        Measure(part);
        if (part.Cut) { Cut(); return; }
        var (top, bottom) = Extent();
        for (int y = 0; y < size; y++)
        {
            var colour = Colour.Lerp(part.Upper, part.Lower, Math.Clamp((y - top) / MathF.Max(1, bottom - top), 0, 1));
            for (int x = 0; x < size; x++) Add(part, x, y, new(colour.R, colour.G, colour.B));
        }
        if (part.Inside) return;
        distance.CopyTo(within, 0);
        if (part.Free) return;
        for (int i = 0; i < outline.Length; i++) outline[i] = MathF.Min(outline[i], distance[i]);
    }

    void Add(IconPart part, int x, int y, Vector3 colour)
    {
        int i = y * size + x;
        float covered = Covered(distance[i]) * part.Opacity;
        if (part.Inside) covered *= Covered(within[i]);
        if (covered <= 0) return;
        if (part.Puff > 0 && part.Opacity == 1) colour = Lit(colour, x, y, part.Puff);
        paint[i] = paint[i] * (1 - covered) + new Vector4(colour * covered, covered);
    }

    // The distance grows towards the nearest edge, which tells how the rounded surface leans: upwards it is lit, downwards it is in shade.
    Vector3 Lit(Vector3 colour, int x, int y, float puff)
    {
        int row = y * size;
        var away = new Vector2(
            distance[row + Math.Min(x + 1, size - 1)] - distance[row + Math.Max(x - 1, 0)],
            distance[Math.Min(y + 1, size - 1) * size + x] - distance[Math.Max(y - 1, 0) * size + x]);
        float light = Vector2.Dot(away, new(-0.35f, -0.94f)) / (away.Length() + 1e-6f);
        float edge = 1 - Math.Clamp(-distance[row + x] / Roundness, 0, 1);
        edge *= edge * puff;
        return light > 0
            ? Vector3.Lerp(colour, Vector3.One, light * edge * 0.55f)
            : Vector3.Lerp(colour, colour * shade, -light * edge * 0.75f);
    }

    void Cut()
    {
        for (int i = 0; i < paint.Length; i++)
        {
            paint[i] *= 1 - Covered(distance[i]);
            outline[i] = MathF.Max(outline[i], -distance[i]);
        }
    }

    float Covered(float distance) => Math.Clamp(0.5f - distance / unit, 0, 1);

    (int Top, int Bottom) Extent()
    {
        int first = Array.FindIndex(distance, static d => d < 0), last = Array.FindLastIndex(distance, static d => d < 0);
        return first < 0 ? (0, size) : (first / size, last / size);
    }

    /// <summary>Computes the distance of every pixel. A block that is far from any edge gets one value for all of its pixels.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    void Measure(IconPart part)
    {
        const int block = 8;
        float far = Roundness + 0.5f + block * unit * 0.71f;
        for (int top = 0; top < size; top += block)
            for (int left = 0; left < size; left += block)
            {
                float middle = part.Distance(At(left + block / 2f, top + block / 2f));
                bool same = MathF.Abs(middle) > far;
                for (int y = top; y < Math.Min(top + block, size); y++)
                    for (int x = left; x < Math.Min(left + block, size); x++)
                        distance[y * size + x] = same ? middle : part.Distance(At(x + 0.5f, y + 0.5f));
            }
    }

    Vector2 At(float x, float y) => new(x * unit - Border, y * unit - Border);

    byte[] Finish(Colour ink)
    {
        var pixels = new byte[size * size * 4];
        int drop = (int)(OutlineDrop / unit) * size;
        var line = new Vector4(ink.R, ink.G, ink.B, 1);
        for (int i = 0; i < paint.Length; i++)
        {
            float nearest = i >= drop ? MathF.Min(outline[i], outline[i - drop]) : outline[i];
            var colour = paint[i] + line * (Covered(nearest - OutlineWidth) * (1 - paint[i].W));
            pixels[i * 4] = Byte(colour.X);
            pixels[i * 4 + 1] = Byte(colour.Y);
            pixels[i * 4 + 2] = Byte(colour.Z);
            pixels[i * 4 + 3] = Byte(colour.W);
        }
        return pixels;
    }

    static byte Byte(float part) => (byte)(Math.Clamp(part, 0, 1) * 255 + 0.5f);
}

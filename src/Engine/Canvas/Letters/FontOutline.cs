/*
 * Produces the closed lines of a glyph for FontFile.Outline. Add finds the glyph's data and passes
 * it to AddSimple, or to AddParts, which calls Add again for each part with a combined matrix.
 * Points stay in font units until Flatten applies that matrix. There is no shared state, and each
 * call makes new arrays: LetterAtlas.Prepare reads letters in parallel, and LetterDrawing
 * overwrites the points it receives.
 */
namespace Engine;

/// <summary>Reads the outline of a glyph, with its curves divided into straight pieces.</summary>
static class FontOutline
{
    const int Steps = 6;

    /// <summary>
    /// SameX and SameY have two meanings: with a short step they give its sign, otherwise they say
    /// that the coordinate does not change. See Step.
    /// </summary>
    [Flags]
    enum Point : byte { OnCurve = 1, ShortX = 2, ShortY = 4, Repeats = 8, SameX = 16, SameY = 32 }

    [Flags]
    enum Part { Words = 1, Offsets = 2, OneScale = 8, More = 32, TwoScales = 64, Matrix = 128 }

    public static List<Vector2[]> Read(FontFile font, int glyph, float scale)
    {
        var curves = new List<Vector2[]>();
        Add(font, glyph, Matrix3x2.CreateScale(scale), curves);
        return curves;
    }

    static void Add(FontFile font, int glyph, Matrix3x2 place, List<Vector2[]> into)
    {
        int index = font.Table("loca");
        bool wide = font.Short(font.Table("head") + 50) == 1;
        // The narrow index stores half offsets, so 150 means byte 300. The next entry marks the
        // end, and equal entries mean a glyph without outline, such as a space.
        int from = wide ? font.Int(index + glyph * 4) : font.UShort(index + glyph * 2) * 2;
        int to = wide ? font.Int(index + glyph * 4 + 4) : font.UShort(index + glyph * 2 + 2) * 2;
        if (from == to) return;
        int at = font.Table("glyf") + from;
        if (font.Short(at) >= 0) AddSimple(font, at, place, into);
        else AddParts(font, at + 10, place, into);
    }

    /// <summary>Reads a glyph that is made of other glyphs, as accented letters and many Korean ones are.</summary>
    static void AddParts(FontFile font, int at, Matrix3x2 place, List<Vector2[]> into)
    {
        for (Part part = Part.More; (part & Part.More) != 0;)
        {
            part = (Part)font.UShort(at);
            int glyph = font.UShort(at + 2);
            at += 4;
            var own = Matrix3x2.Identity;
            if ((part & Part.Words) != 0) { own.M31 = font.Short(at); own.M32 = font.Short(at + 2); at += 4; }
            else { own.M31 = (sbyte)font.Byte(at); own.M32 = (sbyte)font.Byte(at + 1); at += 2; }
            // Without this flag the two numbers are not distances, so the part stays at the
            // origin. They still had to be read to move past them.
            if ((part & Part.Offsets) == 0) (own.M31, own.M32) = (0, 0);

            // Reads a signed number with 14 binary places, so 8192 is 0.5, and moves on. The calls
            // below therefore have to run in the order of the file.
            float Fraction() { at += 2; return font.Short(at - 2) / 16384f; }
            if ((part & Part.OneScale) != 0) own.M11 = own.M22 = Fraction();
            else if ((part & Part.TwoScales) != 0) (own.M11, own.M22) = (Fraction(), Fraction());
            else if ((part & Part.Matrix) != 0) (own.M11, own.M12, own.M21, own.M22) = (Fraction(), Fraction(), Fraction(), Fraction());
            // The part's own matrix comes first, then that of the glyph around it, so nested parts
            // move along with their parent.
            Add(font, glyph, own * place, into);
        }
    }

    static void AddSimple(FontFile font, int at, Matrix3x2 place, List<Vector2[]> into)
    {
        int curves = font.Short(at), ends = at + 10;
        int count = font.UShort(ends + curves * 2 - 2) + 1;
        at = ends + curves * 2;
        // Skips the glyph's instructions, whose length stands before them.
        at += 2 + font.UShort(at);

        var flags = new Point[count];
        for (int i = 0; i < count; i++)
        {
            var flag = flags[i] = (Point)font.Byte(at++);
            if ((flag & Point.Repeats) == 0) continue;
            // The next byte tells how many more points share the flag: a 3 fills four entries in
            // all.
            for (int more = font.Byte(at++); more > 0; more--) flags[++i] = flag;
        }
        var points = new Vector2[count];
        int x = 0, y = 0;
        // Each coordinate is stored as a step from the previous point, across curves too. All x
        // steps precede the y steps, so the two loops cannot be merged.
        for (int i = 0; i < count; i++) points[i].X = x += Step(font, ref at, flags[i], Point.ShortX, Point.SameX);
        for (int i = 0; i < count; i++) points[i].Y = y += Step(font, ref at, flags[i], Point.ShortY, Point.SameY);

        for (int i = 0, first = 0; i < curves; i++)
        {
            int last = font.UShort(ends + i * 2);
            // A curve with a single point encloses nothing and is dropped.
            if (last > first) into.Add(Flatten(points.AsSpan(first..(last + 1)), flags.AsSpan(first..(last + 1)), place));
            first = last + 1;
        }
    }

    static int Step(FontFile font, ref int at, Point flag, Point isShort, Point same)
    {
        if ((flag & isShort) != 0) return (flag & same) != 0 ? font.Byte(at++) : -font.Byte(at++);
        if ((flag & same) != 0) return 0;
        at += 2;
        return font.Short(at - 2);
    }

    // Between two control points there is a point of the curve, half way, which the file leaves out.
    static Vector2[] Flatten(Span<Vector2> points, Span<Point> flags, Matrix3x2 place)
    {
        var line = new List<Vector2>();
        int count = points.Length, start = 0;
        while (start < count && (flags[start] & Point.OnCurve) == 0) start++;
        // If all points are control points, the line starts half way between the last and the
        // first. Then rest is 0, and the loop must visit every point; otherwise the start is
        // already in the line.
        var from = start < count ? points[start] : (points[0] + points[count - 1]) / 2;
        start %= count;
        int rest = (flags[start] & Point.OnCurve) != 0 ? 1 : 0;
        line.Add(from);
        Vector2? bend = null;
        // Running up to count returns to the starting point and closes the line, so its last point
        // repeats the first. For points A on the curve and controls B and C, this gives A, six
        // points to the middle of B and C, and six back to A.
        for (int i = rest; i <= count; i++)
        {
            int k = (start + i) % count;
            bool on = (flags[k] & Point.OnCurve) != 0;
            if (i == count && rest == 0) break;
            if (bend is { } control)
            {
                var to = on ? points[k] : (control + points[k]) / 2;
                Bend(line, from, control, to);
                from = to;
                bend = on ? null : points[k];
            }
            else if (on) line.Add(from = points[k]);
            else bend = points[k];
        }
        // Reached with a bend only if all points are control points: the last one still has to
        // lead back to the start.
        if (bend is { } last) Bend(line, from, last, line[0]);
        return [.. line.Select(p => Vector2.Transform(p, place))];
    }

    /// <summary>
    /// Adds a quadratic curve without its first point, which is already in the line. The last step
    /// has t = 1 and lands on its end.
    /// </summary>
    static void Bend(List<Vector2> line, Vector2 from, Vector2 control, Vector2 to)
    {
        for (int i = 1; i <= Steps; i++)
        {
            float t = i / (float)Steps, s = 1 - t;
            line.Add(s * s * from + 2 * s * t * control + t * t * to);
        }
    }
}

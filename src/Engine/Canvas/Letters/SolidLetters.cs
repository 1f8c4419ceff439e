namespace Engine;

/// <summary>Letters as solid bodies with a bevelled edge, for the title. They are one em high, stand on the ground and face along z.</summary>
public static class SolidLetters
{
    /// <summary>The slots of the skin that colour a letter's face, its bevelled edge and its sides.</summary>
    public const int Face = 0, Edge = 1, Side = 2;

    const float Slant = 0.022f, FinestStrip = 0.04f, SharpestMitre = 0.4f;

    /// <summary>Adds a heading letter, with its left end at the builder's place. Returns how far to the right the next letter begins.</summary>
    public static float Add(MeshBuilder clay, char letter, string language, float depth)
    {
        var family = FontFamily.Of(Lettering.Heading);
        var script = family.For(letter, language);
        // A closed curve may list its first point again at the end. That copy is removed: an edge of length 0 has no direction.
        var outline = script.Font.Outline(letter)
            .ConvertAll(line => Inset([.. line.Where((point, i) => point != line[(i + 1) % line.Length])], -family.WeightOf(script)));
        var inner = outline.ConvertAll(static line => Inset(line, Slant));
        float front = depth / 2;
        clay.Add(Filled(inner, front), closed: false);
        // A second face behind the first one. It hides thin gaps that the first may have at its corners.
        clay.Add(Filled(outline, front - Slant), closed: false);
        for (int i = 0; i < outline.Count; i++)
        {
            clay.Add(Wall(Edge, inner[i], front, outline[i], front - Slant), closed: false);
            clay.Add(Wall(Side, outline[i], front - Slant, outline[i], -front), closed: false);
        }
        return script.Font.Width(letter);
    }

    /// <summary>The text is read from the front, and seen from there its right side is towards -x.</summary>
    static Vector3 At(Vector2 point, float z) => new(-point.X, point.Y, z);

    static Facets Wall(int slot, Vector2[] near, float nearZ, Vector2[] far, float farZ)
    {
        var wall = new Facets();
        for (int i = 0; i < near.Length; i++)
        {
            int next = (i + 1) % near.Length;
            wall.Add(slot, At(far[next], farZ), At(near[next], nearZ), At(near[i], nearZ), At(far[i], farZ));
        }
        return wall;
    }

    /// <summary>Moves an outline inwards. The body of a letter always lies on the right of its outline, even at holes.</summary>
    static Vector2[] Inset(Vector2[] line, float by)
    {
        var inner = new Vector2[line.Length];
        for (int i = 0; i < line.Length; i++)
        {
            Vector2 before = Right(line[i] - line[(i + line.Length - 1) % line.Length]), after = Right(line[(i + 1) % line.Length] - line[i]);
            var middle = before + after;
            inner[i] = line[i] + middle * by / MathF.Max(SharpestMitre, middle.LengthSquared() / 2);
        }
        return inner;
    }

    static Vector2 Right(Vector2 way) => way == Vector2.Zero ? way : Vector2.Normalize(new(way.Y, -way.X));

    /// <summary>The face, cut into horizontal strips at the height of every corner, so that all edges within a strip are straight.</summary>
    static Facets Filled(List<Vector2[]> outline, float z)
    {
        var face = new Facets();
        var heights = outline.SelectMany(static line => line).Select(static point => point.Y).Distinct().Order().ToList();
        for (int i = 1; i < heights.Count; i++)
        {
            int parts = Math.Max(1, (int)((heights[i] - heights[i - 1]) / FinestStrip));
            for (int part = 0; part < parts; part++)
                Strip(face, outline, z, float.Lerp(heights[i - 1], heights[i], part / (float)parts),
                    float.Lerp(heights[i - 1], heights[i], (part + 1f) / parts));
        }
        return face;
    }

    static void Strip(Facets face, List<Vector2[]> outline, float z, float low, float high)
    {
        var edges = new List<(float Low, float High, int Turn)>();
        float middle = (low + high) / 2;
        foreach (var line in outline)
            for (int i = 0; i < line.Length; i++)
            {
                Vector2 from = line[i], to = line[(i + 1) % line.Length];
                if (from.Y < middle == to.Y < middle) continue;
                float slope = (to.X - from.X) / (to.Y - from.Y);
                edges.Add((from.X + (low - from.Y) * slope, from.X + (high - from.Y) * slope, from.Y < to.Y ? 1 : -1));
            }
        edges.Sort(static (a, b) => (a.Low + a.High).CompareTo(b.Low + b.High));
        int inside = 0, begun = 0;
        for (int i = 0; i < edges.Count; i++)
        {
            if (inside == 0) begun = i;
            inside += edges[i].Turn;
            if (inside == 0)
                face.Add(Face, At(new(edges[begun].High, high), z), At(new(edges[i].High, high), z),
                    At(new(edges[i].Low, low), z), At(new(edges[begun].Low, low), z));
        }
    }
}

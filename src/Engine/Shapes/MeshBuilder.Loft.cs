namespace Engine;

public sealed partial class MeshBuilder
{
    // The sides of a cross-section: down the right flank, under the belly and up the left one. Each has its part of the coat, and u at both ends.
    static readonly (int Part, float From, float To)[] eightSides =
        [(1, 0.15f, 0.36f), (2, 0.36f, 0.64f), (3, 0.64f, 0.85f), (4, 0.85f, 1.15f),
            (3, -0.85f, -0.64f), (2, -0.64f, -0.36f), (1, -0.36f, -0.15f), (0, -0.15f, 0.15f)];
    static readonly (int Part, float From, float To)[] fourSides =
        [(2, 0.25f, 0.75f), (4, 0.75f, 1.25f), (2, -0.75f, -0.25f), (0, -0.25f, 0.25f)];

    // Each part of the coat is a little lighter or darker than its colour: lighter above and darker below looks like a bevelled edge.
    static readonly float[] partShades = [1.03f, 1.07f, 1, 0.94f, 0.88f];

    /// <summary>
    /// Connects a row of rings to a solid. Bodies, heads, legs, horns, trunks and stones are made like this. startRound and endRound say how
    /// round the ends are, from 0 to 1. The rings stand across the path, or across <paramref name="axis"/> if that is given: rings that lie
    /// almost flat would tip over otherwise.
    /// </summary>
    public Surface Loft(ReadOnlySpan<Ring> rings, Coat coat, Vector3 up, float startRound = 0.5f, float endRound = 0.5f, Vector3? axis = null)
    {
        float widest = 0;
        foreach (var ring in rings) widest = MathF.Max(widest, MathF.Max(ring.HalfWidth, ring.HalfHeight));
        // Four sides are enough for a post. A coin or a wheel turns a flat end to the eye, and would be a square.
        bool flat = startRound + endRound <= 0 && Vector3.Distance(rings[0].Centre, rings[^1].Centre) < widest / 2;
        bool slim = Far && widest < 0.62f && !flat;
        if (Far)
        {
            if (startRound <= 0.65f) startRound = 0;
            if (endRound <= 0.65f) endRound = 0;
        }
        var path = new List<Ring>(rings.Length + 2);
        if (startRound > 0) path.Add(End(rings[0], rings[1], startRound));
        path.AddRange(rings);
        if (endRound > 0) path.Add(End(rings[^1], rings[^2], endRound));

        var sides = slim ? fourSides : eightSides;
        var sections = Sections(path, up, axis, slim);
        var along = Along(path);
        var facets = new Facets();
        for (int i = 0; i < path.Count - 1; i++)
            for (int k = 0; k < sides.Length; k++)
            {
                int next = (k + 1) % sides.Length;
                var (part, from, to) = sides[k];
                facets.AddMapped(
                    path[i].Slot >= 0 ? path[i].Slot : coat[part], slim ? 1 : partShades[part],
                    [sections[i][k], sections[i][next], sections[i + 1][next], sections[i + 1][k]],
                    [new(from, along[i]), new(to, along[i]), new(to, along[i + 1]), new(from, along[i + 1])]);
            }
        Array.Reverse(sections[0]);
        facets.Add(path[0].Slot >= 0 ? path[0].Slot : coat.Flank, sections[0]);
        facets.Add(path[^1].Slot >= 0 ? path[^1].Slot : coat.Flank, sections[^1]);
        return Add(facets);
    }

    /// <summary>A solid of round rings along a path, for tails, horns, ropes and branches.</summary>
    public Surface Tube(ReadOnlySpan<Vector3> path, ReadOnlySpan<float> radii, Coat coat, Vector3 up,
        float startRound = 0.4f, float endRound = 0.6f, int tipSlot = -1, int tipRings = 0)
    {
        var rings = new Ring[path.Length];
        for (int i = 0; i < rings.Length; i++)
            rings[i] = new(path[i], radii[i], radii[i], Slot: i >= rings.Length - tipRings ? tipSlot : -1);
        return Loft(rings, coat, up, startRound, endRound);
    }

    /// <summary>A flattened solid of three rings that is thickest in the middle, for manes, plumes, feathers, fur and toes.</summary>
    public Surface Lock(Vector3 root, Vector3 middle, Vector3 tip, float width, int slot, Vector3 up, float flatness = 0.55f, float tipWidth = 0.3f) =>
        Loft(
            [
                new(root, width * 0.75f, width * 0.75f * flatness),
                new(middle, width, width * flatness),
                new(tip, width * tipWidth, width * tipWidth * flatness),
            ],
            // The root is hidden inside the body, and a sharp tip is too small to look round.
            slot, up, startRound: 0, endRound: tipWidth > 0.3f ? 0.4f : 0);

    static Ring End(Ring last, Ring before, float round)
    {
        var outward = Vector3.Normalize(last.Centre - before.Centre);
        float reach = MathF.Min(last.HalfWidth, last.HalfHeight) * 0.42f * round, size = 1 - 0.45f * round;
        return last with { Centre = last.Centre + outward * reach, HalfWidth = last.HalfWidth * size, HalfHeight = last.HalfHeight * size };
    }

    static Vector3[][] Sections(List<Ring> path, Vector3 up, Vector3? axis, bool slim)
    {
        var sections = new Vector3[path.Count][];
        var right = Vector3.UnitX;
        for (int i = 0; i < path.Count; i++)
        {
            var along = axis ?? Vector3.Normalize(path[Math.Min(i + 1, path.Count - 1)].Centre - path[Math.Max(i - 1, 0)].Centre);
            var across = Vector3.Cross(up, along);
            // Where the path runs along "up", the ring has the same direction as the one before.
            if (across.LengthSquared() > 1e-4f) right = Vector3.Normalize(across);
            var section = new Vector3[Ring.Corners];
            path[i].Section(right, Vector3.Cross(along, right), section);
            sections[i] = slim
                ? [(section[0] + section[1]) / 2, (section[2] + section[3]) / 2, (section[4] + section[5]) / 2, (section[6] + section[7]) / 2]
                : section;
        }
        return sections;
    }

    static float[] Along(List<Ring> path)
    {
        var along = new float[path.Count];
        for (int i = 1; i < along.Length; i++) along[i] = along[i - 1] + Vector3.Distance(path[i].Centre, path[i - 1].Centre);
        float length = along[^1];
        for (int i = 0; i < along.Length; i++) along[i] /= length;
        return along;
    }
}

namespace Trovano;

/// <summary>Flat ground whose colour changes smoothly from one line to the next, as sand does towards water.</summary>
static class Wash
{
    /// <summary>One of these lines: how far inside it lies, and its colour.</summary>
    public readonly record struct Line(float Inward, int Slot, Vector3 Shade)
    {
        public Line(float inward, int slot, float shade = 1) : this(inward, slot, new Vector3(shade)) { }
    }

    /// <param name="place">The place of a line at each step along it.</param>
    public static void Add(MeshBuilder builder, ReadOnlySpan<Line> lines, int steps, Func<Line, int, Vector3> place)
    {
        for (int band = 0; band + 1 < lines.Length; band++)
            for (int step = 0; step < steps; step++)
            {
                Line outer = lines[band], inner = lines[band + 1];
                // In this order each touches the one before it. So a puddle counts as one thing, which a river takes away as a whole.
                AddTriangle((outer, step), (inner, step + 1), (inner, step));
                AddTriangle((outer, step), (outer, step + 1), (inner, step + 1));
            }

        void AddTriangle(params (Line Line, int Step)[] ends)
        {
            Vector3[] at = [.. ends.Select(end => place(end.Line, end.Step))];
            float upward = Vector3.Cross(at[1] - at[0], at[2] - at[0]).Y;
            if (upward == 0) return;
            var facets = new Facets();
            facets.Add(ends[0].Line.Slot, upward > 0 ? at : [at[0], at[2], at[1]]);
            int first = builder.Corners.Length;
            builder.Add(facets, closed: false);
            foreach (ref var corner in builder.Corners[first..])
            {
                var position = corner.Position;
                var line = ends[Enumerable.Range(0, at.Length).MinBy(i => Vector3.DistanceSquared(builder.ToPlace(at[i]), position))].Line;
                (corner.Slot, corner.Shade) = (line.Slot, line.Shade);
            }
        }
    }
}

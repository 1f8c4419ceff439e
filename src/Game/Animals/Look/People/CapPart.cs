namespace Trovano;

/// <summary>Something that covers the head from the top down to a line: hair, a hood or a helmet.</summary>
public sealed record CapPart
{
    /// <summary>
    /// The heights of its lower edge, from the middle of the head: from the forehead past the ear to the back of the neck, at even
    /// distances.
    /// </summary>
    [Filled(2), Between(-1, 1)] public required float[] Edge;

    /// <summary>The edge on the left side, if it differs from the right one.</summary>
    [Filled(2), Between(-1, 1)] public float[]? LeftEdge;

    public Pigment Colour = Pigment.Dark;
    public float Thickness = 0.045f;

    /// <summary>At 0 it follows the head in to the neck. At 1 it hangs straight down from the ears.</summary>
    [Between(0, 1)] public float Hang;

    internal Facets Facets(bool far)
    {
        int skip = far ? 2 : 1, half = Edge.Length - 1, around = 2 * half / skip, rows = far ? 4 : 7;
        // Two more rows round off the edge and close it inside the head.
        return Skull.Wrap(rows + 2, around, Colour, (row, column) =>
        {
            if (row == rows + 2) return Vector3.Zero;
            int i = column * skip;
            float edge = i <= half ? Edge[i] : (LeftEdge ?? Edge)[2 * half - i];
            float height = float.Lerp(Skull.HalfHeight, edge, 1 - Wave.Cos(0.25f * Math.Min(row, rows) / rows));
            var onHead = Skull.At(i / (2f * half), height < 0 ? height * (1 - Hang) : height);
            var outward = Vector3.Normalize(onHead) * (row > rows ? -0.01f : Thickness);
            return onHead with { Y = height } + outward;
        });
    }
}

/*
 * Measures the signed distance from a point to a set of straight edges, negative inside the shape.
 * The constructor turns the point lists into edges once, and Distance scans them all on each call.
 * Without a width the lines are closed and filled; with one, they are strokes.
 */
namespace Engine;

/// <summary>Lines through points: a filled shape, or strokes of one width.</summary>
sealed class LineShape : IShape
{
    readonly record struct Edge(Vector2 From, Vector2 Way, float InverseSquare);

    readonly Edge[] edges;
    readonly float halfWidth;
    readonly bool filled;

    public LineShape(IEnumerable<List<Vector2>> lines, float? width = null)
    {
        filled = width is null;
        halfWidth = (width ?? 0) / 2;
        // Edges reads filled, so that field must be set before this line.
        edges = [.. lines.SelectMany(Edges)];
    }

    IEnumerable<Edge> Edges(List<Vector2> line)
    {
        for (int i = 0; i < line.Count - (filled ? 0 : 1); i++)
        {
            var way = line[(i + 1) % line.Count] - line[i];
            // Points less than 0.001 apart give no edge, which keeps the division away from zero,
            // for example where a line already ends on its first point.
            if (way.LengthSquared() > 1e-6f) yield return new(line[i], way, 1 / way.LengthSquared());
        }
    }

    public float Distance(Vector2 point)
    {
        float nearest = float.MaxValue;
        int turns = 0;
        foreach (ref readonly var edge in edges.AsSpan())
        {
            var to = point - edge.From;
            float along = Math.Clamp(Vector2.Dot(to, edge.Way) * edge.InverseSquare, 0, 1);
            nearest = MathF.Min(nearest, (to - edge.Way * along).LengthSquared());
            if (!filled) continue;
            // A point is inside when the line goes round it at least once.
            float side = edge.Way.X * to.Y - to.X * edge.Way.Y, end = edge.From.Y + edge.Way.Y;
            // Only one end of an edge counts as touching the point's height. At height 5, an edge
            // from 0 to 5 is skipped and the next, from 5 to 10, counts, so a shared corner isn't
            // counted twice.
            if (edge.From.Y <= point.Y && end > point.Y && side > 0) turns++;
            else if (edge.From.Y > point.Y && end <= point.Y && side < 0) turns--;
        }
        float distance = MathF.Sqrt(nearest);
        return turns != 0 ? -distance : distance - halfWidth;
    }
}

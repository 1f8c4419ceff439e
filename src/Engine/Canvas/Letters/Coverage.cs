namespace Engine;

/// <summary>How much of each pixel a closed shape covers, from 0 to 1, exactly.</summary>
sealed class Coverage(int width, int height)
{
    // Each edge stores the change that it makes at its place. Adding a row up from the left gives the coverage of its pixels.
    readonly float[] changes = new float[width * height + 2];

    /// <summary>Adds a closed line in pixels, y down. Shapes that overlap count once, and a line drawn the other way round cuts a hole.</summary>
    public void Add(ReadOnlySpan<Vector2> line)
    {
        for (int i = 0; i < line.Length; i++) Edge(line[i], line[(i + 1) % line.Length]);
    }

    public float[] Take()
    {
        var covered = new float[width * height];
        float sum = 0;
        for (int i = 0; i < covered.Length; i++)
        {
            sum += changes[i];
            // Rounding errors are removed: they would leave a faint trace in the whole row and be taken for another edge.
            float part = MathF.Abs(sum);
            covered[i] = part < 0.002f ? 0 : part > 0.998f ? 1 : part;
        }
        return covered;
    }

    void Edge(Vector2 from, Vector2 to)
    {
        if (from.Y == to.Y) return;
        float turn = 1;
        if (from.Y > to.Y) (from, to, turn) = (to, from, -1);
        float slope = (to.X - from.X) / (to.Y - from.Y), x = from.X;
        for (int y = (int)from.Y; y < MathF.Min(height, MathF.Ceiling(to.Y)); y++)
        {
            float high = MathF.Min(y + 1, to.Y) - MathF.Max(y, from.Y);
            float next = x + slope * high;
            Row(y * width, MathF.Min(x, next), MathF.Max(x, next), high * turn);
            x = next;
        }
    }

    void Row(int row, float left, float right, float high)
    {
        int first = (int)left, last = (int)MathF.Ceiling(right);
        if (last <= first + 1)
        {
            float middle = (left + right) / 2 - first;
            changes[row + first] += high - high * middle;
            changes[row + first + 1] += high * middle;
            return;
        }
        float step = 1 / (right - left), begun = 1 - (left - first), ended = right - last + 1;
        float before = 0;
        for (int x = first; x <= last; x++)
        {
            // How much of the edge's height lies left of the pixel's middle, added up over the pixels so far.
            float sum = x == first ? step * begun * begun / 2
                : x < last - 1 ? step * (begun + x - first - 0.5f)
                : x == last - 1 ? 1 - step * ended * ended / 2
                : 1;
            changes[row + x] += high * (sum - before);
            before = sum;
        }
    }
}

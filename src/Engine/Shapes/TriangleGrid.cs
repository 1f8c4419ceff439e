using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Triangles sorted into cubes of space, so that a ray is compared only with those near its path.</summary>
sealed unsafe class TriangleGrid : IDisposable
{
    const int MostCells = 1_000_000;

    readonly Vector3[] firsts, edges1, edges2;
    readonly Vector3 low;
    readonly float size;
    readonly int countX, countY, countZ;
    readonly int[] items;

    /// <summary>Where the items of each cube begin. Allocated by hand, because it takes megabytes for every model and must be freed at once.</summary>
    readonly int* starts;

    public TriangleGrid(ReadOnlySpan<Corner> corners, float cellSize)
    {
        int count = corners.Length / 3;
        (firsts, edges1, edges2) = (new Vector3[count], new Vector3[count], new Vector3[count]);
        var bounds = Bounds.Empty;
        for (int i = 0; i < count; i++)
        {
            firsts[i] = corners[i * 3].Position;
            edges1[i] = corners[i * 3 + 1].Position - firsts[i];
            edges2[i] = corners[i * 3 + 2].Position - firsts[i];
            bounds = bounds.With(firsts[i]).With(firsts[i] + edges1[i]).With(firsts[i] + edges2[i]);
        }
        low = bounds.Min;
        size = MathF.Max(cellSize, 0.05f);
        var extent = count == 0 ? Vector3.Zero : bounds.Size;
        while (Cells(extent.X) * (long)Cells(extent.Y) * Cells(extent.Z) > MostCells) size *= 1.5f;
        (countX, countY, countZ) = (Cells(extent.X), Cells(extent.Y), Cells(extent.Z));

        int cells = countX * countY * countZ;
        starts = (int*)NativeMemory.AllocZeroed((nuint)cells + 1, sizeof(int));
        // First each cube's entry is where its items end. Filling in the items moves it back to where they begin.
        Visit((_, cell) => starts[cell]++);
        for (int i = 1; i <= cells; i++) starts[i] += starts[i - 1];
        items = new int[starts[cells]];
        Visit((triangle, cell) => items[--starts[cell]] = triangle);
    }

    public void Dispose() => NativeMemory.Free(starts);

    int Cells(float extent) => (int)(extent / size) + 1;

    void Visit(Action<int, int> meeting)
    {
        for (int triangle = 0; triangle < firsts.Length; triangle++) Visit(triangle, meeting);
    }

    void Visit(int triangle, Action<int, int> meeting)
    {
        Vector3 a = firsts[triangle] - low, b = a + edges1[triangle], c = a + edges2[triangle];
        Vector3 from = Vector3.Min(a, Vector3.Min(b, c)) / size, to = Vector3.Max(a, Vector3.Max(b, c)) / size;
        for (int z = (int)from.Z; z <= Math.Min((int)to.Z, countZ - 1); z++)
            for (int y = (int)from.Y; y <= Math.Min((int)to.Y, countY - 1); y++)
                for (int x = (int)from.X; x <= Math.Min((int)to.X, countX - 1); x++)
                    meeting(triangle, (z * countY + y) * countX + x);
    }

    /// <summary>How far one can see in this direction, up to the given length.</summary>
    public float FirstHit(Vector3 eye, Vector3 way, float length)
    {
        int last = -1;
        // Moves on by half a cube each time. It may miss the corner of a cube, but no eye would notice.
        for (float walked = 0; walked < length + size / 2; walked += size / 2)
        {
            var at = (eye + way * walked - low) / size;
            int x = (int)MathF.Floor(at.X), y = (int)MathF.Floor(at.Y), z = (int)MathF.Floor(at.Z);
            if (x < 0 || y < 0 || z < 0 || x >= countX || y >= countY || z >= countZ) continue;
            int cell = (z * countY + y) * countX + x;
            if (cell == last) continue;
            last = cell;
            for (int i = starts[cell]; i < starts[cell + 1]; i++) length = Hit(items[i], eye, way, length);
        }
        return length;
    }

    float Hit(int triangle, Vector3 eye, Vector3 way, float length)
    {
        Vector3 edge1 = edges1[triangle], edge2 = edges2[triangle];
        var across = Vector3.Cross(way, edge2);
        float slope = Vector3.Dot(edge1, across);
        if (MathF.Abs(slope) < 1e-9f) return length;
        var offset = eye - firsts[triangle];
        float u = Vector3.Dot(offset, across) / slope;
        if (u is < 0 or > 1) return length;
        var other = Vector3.Cross(offset, edge1);
        float v = Vector3.Dot(way, other) / slope;
        if (v < 0 || u + v > 1) return length;
        float distance = Vector3.Dot(edge2, other) / slope;
        return distance > 1e-4f && distance < length ? distance : length;
    }
}

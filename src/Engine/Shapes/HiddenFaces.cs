namespace Engine;

/// <summary>
/// Removes triangles that nobody sees because other parts of the mesh are close in front of them: where rocks lie in one another, or stand in the
/// ground.
/// </summary>
public static class HiddenFaces
{
    /// <summary>The spots on a triangle that are tested, as shares of its corners.</summary>
    static readonly Vector3[] spots =
    [
        new(1 / 3f), new(0.9f, 0.05f, 0.05f), new(0.05f, 0.9f, 0.05f), new(0.05f, 0.05f, 0.9f),
        new(0.48f, 0.48f, 0.04f), new(0.48f, 0.04f, 0.48f), new(0.04f, 0.48f, 0.48f),
    ];

    /// <summary>How far above its triangle the test begins. Otherwise a triangle that touches it would hide it.</summary>
    const float Above = 0.02f;

    const float CellSize = 0.5f;

    /// <param name="toEyes">The directions, of length 1, in which there may be an eye.</param>
    /// <param name="reach">Whatever is free for so many metres in one of these directions counts as seen.</param>
    /// <param name="lowest">No eye is lower than this.</param>
    /// <param name="first">Triangles before this corner stay. They are too large for a few spots to tell whether they are seen.</param>
    public static void Remove(MeshBuilder builder, Vector3[] toEyes, float reach, float lowest, int first)
    {
        var all = builder.Corners.ToArray();
        using var triangles = new TriangleGrid(all, CellSize);
        var isSeen = new bool[all.Length / 3];
        Parallel.For(0, isSeen.Length, i => isSeen[i] = i * 3 < first || IsSeen(all[i * 3].Position, all[i * 3 + 1].Position, all[i * 3 + 2].Position));
        builder.Keep(triangle => isSeen[triangle]);

        bool IsSeen(Vector3 a, Vector3 b, Vector3 c)
        {
            var facing = Vector3.Cross(b - a, c - a);
            if (facing.LengthSquared() < 1e-12f) return false;
            facing = Vector3.Normalize(facing);
            foreach (var spot in spots)
            {
                var at = a * spot.X + b * spot.Y + c * spot.Z + facing * Above;
                foreach (var way in toEyes)
                    if (Vector3.Dot(way, facing) > 0 && at.Y + way.Y * reach > lowest && triangles.FirstHit(at, way, reach) >= reach) return true;
            }
            return false;
        }
    }
}

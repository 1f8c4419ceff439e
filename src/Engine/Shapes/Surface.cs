namespace Engine;

/// <summary>
/// The outside of a solid, on which marks can be painted. Its coordinates are u, round the body (0 on the spine, 1 under the belly, negative on
/// the left side), and v, along the body from 0 to 1.
/// </summary>
public sealed class Surface
{
    internal readonly List<SurfaceTriangle> Triangles;

    internal Surface(int triangles = 0) => Triangles = new(triangles);

    /// <summary>The place and the outward direction at (u, v). If there is no surface there, those of the nearest corner.</summary>
    public (Vector3 Place, Vector3 Normal) At(float u, float v)
    {
        var wanted = new Vector2(u, v);
        var nearest = (Place: Vector3.Zero, Normal: Vector3.UnitY);
        float nearestDistance = float.MaxValue;
        foreach (var triangle in Triangles)
        {
            if (triangle.Shares(wanted) is not { } shares) continue;
            if (shares.X >= -1e-4f && shares.Y >= -1e-4f && shares.X + shares.Y <= 1.0001f) return (triangle.At(shares), triangle.Normal);
            float distance = Vector2.DistanceSquared(wanted, triangle.AtA);
            if (distance >= nearestDistance) continue;
            nearestDistance = distance;
            nearest = (triangle.A, triangle.Normal);
        }
        return nearest;
    }

    /// <summary>The v at which the body has this z.</summary>
    public float AlongAt(float z)
    {
        const float nearSpine = 0.1f;
        float best = 0.5f, bestDistance = float.MaxValue;
        for (float v = 0.02f; v < 1; v += 0.01f)
        {
            float distance = MathF.Abs(At(nearSpine, v).Place.Z - z);
            if (distance < bestDistance) (best, bestDistance) = (v, distance);
        }
        return best;
    }
}

readonly record struct SurfaceTriangle(Vector3 A, Vector3 B, Vector3 C, Vector2 AtA, Vector2 AtB, Vector2 AtC, Vector3 Normal)
{
    /// <summary>The direction of the rounded surface at each corner.</summary>
    public Vector3 SmoothA { get; init; }
    public Vector3 SmoothB { get; init; }
    public Vector3 SmoothC { get; init; }

    public float Area => (AtB.X - AtA.X) * (AtC.Y - AtA.Y) - (AtC.X - AtA.X) * (AtB.Y - AtA.Y);

    /// <summary>How much corners B and C count at these coordinates; the rest is A. Null for a triangle without coordinates.</summary>
    public Vector2? Shares(Vector2 at)
    {
        float area = Area;
        if (MathF.Abs(area) < 1e-7f) return null;
        return new(
            ((at.X - AtA.X) * (AtC.Y - AtA.Y) - (AtC.X - AtA.X) * (at.Y - AtA.Y)) / area,
            ((AtB.X - AtA.X) * (at.Y - AtA.Y) - (at.X - AtA.X) * (AtB.Y - AtA.Y)) / area);
    }

    public Vector3 At(Vector2 shares) => A + (B - A) * shares.X + (C - A) * shares.Y;

    /// <summary>A place above the surface. Neighbouring triangles give the same one along their common edge, so no gap opens there.</summary>
    public Vector3 Above(Vector2 shares, float height) =>
        At(shares) + Vector3.Normalize(SmoothA + (SmoothB - SmoothA) * shares.X + (SmoothC - SmoothA) * shares.Y) * height;
}

using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// Builds meshes from a few kinds of solids (lofts, locks, blades, gems and boxes) with flat marks painted on them. First set how the next
/// solid is placed, coloured and bound to joints, then add it.
/// </summary>
public sealed partial class MeshBuilder
{
    readonly List<Corner> corners = [];
    readonly Dice grain = new(7);

    /// <summary>Whether to use fewer triangles, for things far away and for shadows.</summary>
    public bool Far { get; init; }

    /// <summary>The placement of the next solid. See <see cref="At"/>.</summary>
    public Matrix4x4 Placement = Matrix4x4.Identity;

    /// <summary>Whether the next solid is mirrored, left to right, after it was placed.</summary>
    public bool Mirrored;

    public Binding Binding = _ => Joint.Root;

    /// <summary>How round the surface looks: 0 shows each facet, 1 hides them.</summary>
    public float Softness = 0.25f;

    /// <summary>How much the facets differ in brightness, as if carved and painted by hand.</summary>
    public float Grain = 0.035f;

    public Vector3 Shade = Vector3.One;

    /// <summary>The corners so far, three for each triangle. They may be changed for effects that no solid offers.</summary>
    public Span<Corner> Corners => CollectionsMarshal.AsSpan(corners);

    /// <summary>Places everything that is added until the result is disposed. The placement is relative to the current one.</summary>
    public Placed At(Matrix4x4 placement)
    {
        var before = Placement;
        Placement = placement * before;
        return new(this, before);
    }

    public Placed At(Vector3 place) => At(Matrix4x4.CreateTranslation(place));

    /// <summary>Places what follows: turned by pitch, yaw and roll in degrees, and then moved.</summary>
    public Placed At(Vector3 place, float pitch, float yaw = 0, float roll = 0, float size = 1) => At(Place(place, pitch, yaw, roll, size));

    public static Matrix4x4 Place(Vector3 place, float pitch, float yaw = 0, float roll = 0, float size = 1) =>
        Matrix4x4.CreateScale(size)
        * Matrix4x4.CreateRotationX(float.DegreesToRadians(pitch))
        * Matrix4x4.CreateRotationY(float.DegreesToRadians(yaw))
        * Matrix4x4.CreateRotationZ(float.DegreesToRadians(roll))
        * Matrix4x4.CreateTranslation(place);

    public readonly struct Placed(MeshBuilder builder, Matrix4x4 before) : IDisposable
    {
        public void Dispose() => builder.Placement = before;
    }

    /// <summary>Adds something twice, once on each side of the body. The action is told whether it is on the left.</summary>
    public void OnBothSides(Action<bool> add)
    {
        add(false);
        Mirrored = !Mirrored;
        add(true);
        Mirrored = !Mirrored;
    }

    /// <summary>Where a point of the next solid will lie.</summary>
    public Vector3 ToPlace(Vector3 point)
    {
        point = Vector3.Transform(point, Placement);
        return Mirrored ? point with { X = -point.X } : point;
    }

    /// <summary>
    /// Adds a solid. If the faces of a closed solid point inwards, it is turned inside out. The corners of an open solid's faces must run
    /// clockwise as seen from outside.
    /// </summary>
    public Surface Add(Facets facets, bool closed = true)
    {
        int most = 0;
        foreach (var facet in facets.All) most += facet.Corners.Length - 2;
        var surface = new Surface(most);
        var paint = new List<(int Slot, float Shade)>(most);
        Converter<Vector3, Vector3> toPlace = ToPlace;
        foreach (var facet in facets.All)
        {
            var placed = Array.ConvertAll(facet.Corners, toPlace);
            float shade = facet.Shade * (1 + grain.Range(-1f, 1f) * Grain);
            // A bent quad looks better if it is divided along its shorter diagonal.
            int first = placed.Length == 4 && Vector3.DistanceSquared(placed[1], placed[3]) < Vector3.DistanceSquared(placed[0], placed[2]) ? 1 : 0;
            for (int i = 1; i < placed.Length - 1; i++)
            {
                int a = first, b = (first + i) % placed.Length, c = (first + i + 1) % placed.Length;
                var normal = Vector3.Cross(placed[b] - placed[a], placed[c] - placed[a]);
                if (normal.LengthSquared() < 1e-12f) continue;
                var at = facet.Coordinates;
                surface.Triangles.Add(new(placed[a], placed[b], placed[c], at?[a] ?? default, at?[b] ?? default, at?[c] ?? default, Vector3.Normalize(normal)));
                paint.Add((facet.Slot, shade));
            }
        }
        if (closed ? IsInsideOut(surface) : Mirrored) TurnOver(surface);
        AddCorners(surface, paint);
        return surface;
    }

    static bool IsInsideOut(Surface surface)
    {
        var middle = Vector3.Zero;
        foreach (var triangle in surface.Triangles) middle += triangle.A;
        middle /= Math.Max(1, surface.Triangles.Count);
        float volume = 0;
        foreach (var triangle in surface.Triangles)
            volume += Vector3.Dot(triangle.A - middle, Vector3.Cross(triangle.B - middle, triangle.C - middle));
        return volume < 0;
    }

    static void TurnOver(Surface surface)
    {
        foreach (ref var triangle in CollectionsMarshal.AsSpan(surface.Triangles))
            triangle = new(triangle.A, triangle.C, triangle.B, triangle.AtA, triangle.AtC, triangle.AtB, -triangle.Normal);
    }

    void AddCorners(Surface surface, List<(int Slot, float Shade)> paint)
    {
        var smooth = new Dictionary<(int, int, int), Vector3>(surface.Triangles.Count);
        foreach (var triangle in surface.Triangles)
            foreach (var place in (ReadOnlySpan<Vector3>)[triangle.A, triangle.B, triangle.C])
                smooth[Cell(place)] = smooth.GetValueOrDefault(Cell(place)) + triangle.Normal;

        corners.EnsureCapacity(corners.Count + surface.Triangles.Count * 3);
        for (int i = 0; i < surface.Triangles.Count; i++)
        {
            var triangle = surface.Triangles[i];
            Vector3 a = Smooth(triangle.A), b = Smooth(triangle.B), c = Smooth(triangle.C);
            surface.Triangles[i] = triangle with { SmoothA = a, SmoothB = b, SmoothC = c };
            AddCorner(triangle.A, a, paint[i].Slot, paint[i].Shade, Softness);
            AddCorner(triangle.B, b, paint[i].Slot, paint[i].Shade, Softness);
            AddCorner(triangle.C, c, paint[i].Slot, paint[i].Shade, Softness);

            Vector3 Smooth(Vector3 place)
            {
                var normal = smooth[Cell(place)];
                return normal.LengthSquared() > 1e-6f ? Vector3.Normalize(normal) : triangle.Normal;
            }
        }
    }

    static (int, int, int) Cell(Vector3 place) =>
        ((int)MathF.Round(place.X * 500), (int)MathF.Round(place.Y * 500), (int)MathF.Round(place.Z * 500));

    void AddCorner(Vector3 place, Vector3 normal, int slot, float shade, float softness) => corners.Add(new()
    {
        Position = place,
        Normal = normal,
        Shade = Shade * shade,
        Light = 1,
        Softness = softness,
        Slot = slot,
        Joints = Binding(place),
    });

    /// <summary>Adds all triangles of another builder with this placement. Shade makes them lighter or darker.</summary>
    public void Append(MeshBuilder other, Matrix4x4 placement, float shade = 1)
    {
        bool mirrors = placement.GetDeterminant() < 0;
        Matrix4x4.Invert(placement, out var back);
        var forNormals = Matrix4x4.Transpose(back);
        int start = corners.Count;
        corners.EnsureCapacity(start + other.corners.Count);
        foreach (var corner in other.corners)
        {
            var copy = corner;
            copy.Position = Vector3.Transform(corner.Position, placement);
            copy.Normal = Vector3.Normalize(Vector3.TransformNormal(corner.Normal, forNormals));
            copy.Shade *= shade;
            corners.Add(copy);
        }
        if (!mirrors) return;
        for (int i = start; i < corners.Count; i += 3) (corners[i + 1], corners[i + 2]) = (corners[i + 2], corners[i + 1]);
    }

    /// <summary>Removes the triangles for which "wanted" is false. It is given the middle of a triangle and the direction it faces.</summary>
    public void Keep(Func<Vector3, Vector3, bool> wanted)
    {
        int kept = 0;
        for (int i = 0; i < corners.Count; i += 3)
        {
            Vector3 a = corners[i].Position, b = corners[i + 1].Position, c = corners[i + 2].Position;
            if (!wanted((a + b + c) / 3, Vector3.Cross(b - a, c - a))) continue;
            for (int k = 0; k < 3; k++) corners[kept++] = corners[i + k];
        }
        corners.RemoveRange(kept, corners.Count - kept);
    }
}

namespace Engine.Desktop;

/// <summary>
/// Finds fewer triangles that look the same from afar. They stand on corners of the mesh, so that nothing but their indices is
/// new: corner after corner moves to a neighbour, first where that changes the shape least.
/// </summary>
sealed class Thinner
{
    /// <summary>A face may not turn farther than this, as a cosine, or it would be lit differently.</summary>
    const float MostTurned = 0.5f;

    /// <summary>Faces that meet at more than this angle make an outline, as a cosine.</summary>
    const float Sharp = 0.3f;

    /// <summary>Corners in the same place, up to the rounding of whoever made them.</summary>
    const float PlacesPerUnit = 400;

    const int MostRounds = 12;

    /// <summary>How far a place lies from all the planes that met in another one, squared and added up.</summary>
    struct Planes
    {
        float xx, xy, xz, xw, yy, yz, yw, zz, zw, ww;

        public void Add(Vector3 normal, Vector3 on)
        {
            float w = -Vector3.Dot(normal, on);
            Add(new Planes
            {
                xx = normal.X * normal.X, xy = normal.X * normal.Y, xz = normal.X * normal.Z, xw = normal.X * w,
                yy = normal.Y * normal.Y, yz = normal.Y * normal.Z, yw = normal.Y * w, zz = normal.Z * normal.Z, zw = normal.Z * w, ww = w * w,
            });
        }

        public void Add(in Planes other)
        {
            xx += other.xx; xy += other.xy; xz += other.xz; xw += other.xw;
            yy += other.yy; yz += other.yz; yw += other.yw; zz += other.zz; zw += other.zw; ww += other.ww;
        }

        public readonly float Error(Vector3 p) =>
            xx * p.X * p.X + yy * p.Y * p.Y + zz * p.Z * p.Z + ww + 2 * (xy * p.X * p.Y + xz * p.X * p.Z + yz * p.Y * p.Z + xw * p.X + yw * p.Y + zw * p.Z);
    }

    readonly Vertex[] vertices;
    readonly int[] placeOf;
    readonly Vector3[] places;
    readonly Planes[] planes;

    /// <summary>The corners in each place, one place after another: colours and joints that meet there have one each.</summary>
    readonly int[] corners, firstCorners;

    int[] indices;

    readonly record struct Edge(int Faces, int Slot, Vector3 Normal);

    /// <summary>Those of a large ground take some megabytes, and a ride comes to one ground after the other.</summary>
    static Dictionary<(int, int), Edge>? restingEdges;

    // The ground of a land has a hundred thousand of them: made anew in each round, these would be most of a ride's garbage.
    readonly int[] uses, firstUses;
    readonly List<(float Error, int From, int To)> moves = [];
    readonly bool[] isTouched;

    Thinner(Vertex[] vertices, int[] indices)
    {
        (this.vertices, this.indices) = (vertices, [.. indices]);
        placeOf = new int[vertices.Length];
        var known = new Dictionary<(int, int, int), int>(vertices.Length);
        var all = new List<Vector3>(vertices.Length);
        for (int i = 0; i < vertices.Length; i++)
        {
            var at = vertices[i].Position * PlacesPerUnit;
            var key = ((int)MathF.Round(at.X), (int)MathF.Round(at.Y), (int)MathF.Round(at.Z));
            if (!known.TryGetValue(key, out placeOf[i]))
            {
                known[key] = placeOf[i] = all.Count;
                all.Add(vertices[i].Position);
            }
        }
        places = [.. all];
        planes = new Planes[places.Length];
        (corners, firstCorners) = (new int[vertices.Length], new int[places.Length + 1]);
        SortByPlace([.. Enumerable.Range(0, vertices.Length)], corners, firstCorners);
        (uses, firstUses, isTouched) = (new int[indices.Length], new int[places.Length + 1], new bool[places.Length]);
    }

    /// <summary>Sorts corners by their places: of each, where it was, and of each place, which is its first.</summary>
    void SortByPlace(int[] of, int[] sorted, int[] firsts)
    {
        Array.Clear(firsts);
        foreach (int corner in of) firsts[placeOf[corner]]++;
        for (int i = 0, end = 0; i < firsts.Length; i++) firsts[i] = end += firsts[i];
        for (int i = of.Length - 1; i >= 0; i--) sorted[--firsts[placeOf[of[i]]]] = i;
    }

    /// <param name="farthest">How far the surface may move.</param>
    public static int[] Thin(Vertex[] vertices, int[] indices, float farthest)
    {
        var mesh = new Thinner(vertices, indices);
        mesh.FindPlanes();
        for (int round = 0, before = int.MaxValue; round < MostRounds && mesh.indices.Length < before * 0.97f; round++)
        {
            before = mesh.indices.Length;
            mesh.MoveCorners(farthest * farthest);
        }
        return mesh.indices;
    }

    void FindPlanes()
    {
        var edges = Interlocked.Exchange(ref restingEdges, null) ?? [];
        FindPlanes(edges);
        edges.Clear();
        restingEdges = edges;
    }

    void FindPlanes(Dictionary<(int, int), Edge> edges)
    {
        for (int i = 0; i < indices.Length; i += 3)
        {
            var normal = Face(i, -1, default).Normal;
            for (int k = 0; k < 3; k++)
            {
                planes[placeOf[indices[i + k]]].Add(normal, places[placeOf[indices[i]]]);
                var edge = EdgeOf(placeOf[indices[i + k]], placeOf[indices[i + (k + 1) % 3]]);
                int slot = vertices[indices[i + k]].Slot;
                edges[edge] = edges.TryGetValue(edge, out var known)
                    ? new(known.Faces + 1, known.Slot == slot && Vector3.Dot(known.Normal, normal) > Sharp ? slot : -1, normal)
                    : new(1, slot, normal);
            }
        }
        // Rims, sharp edges and the lines between two colours may move along themselves but not sideways: a feather is all rim.
        for (int i = 0; i < indices.Length; i += 3)
            for (int k = 0; k < 3; k++)
            {
                int a = placeOf[indices[i + k]], b = placeOf[indices[i + (k + 1) % 3]];
                if (edges[EdgeOf(a, b)] is { Faces: 2, Slot: >= 0 }) continue;
                var along = places[b] - places[a];
                var across = Vector3.Cross(Face(i, -1, default).Normal, along);
                if (across.LengthSquared() < 1e-12f) continue;
                across = Vector3.Normalize(across);
                planes[a].Add(across, places[a]);
                planes[b].Add(across, places[a]);
            }
    }

    static (int, int) EdgeOf(int a, int b) => a < b ? (a, b) : (b, a);

    /// <summary>Of a triangle, as it would be with one of its places somewhere else.</summary>
    (Vector3 Normal, float Size) Face(int triangle, int moved, Vector3 to)
    {
        Vector3 At(int k) => placeOf[indices[triangle + k]] is var place && place == moved ? to : places[place];
        var a = At(0);
        var cross = Vector3.Cross(At(1) - a, At(2) - a);
        float length = cross.Length();
        return (length > 1e-12f ? cross / length : Vector3.Zero, length / 2);
    }

    void MoveCorners(float mostError)
    {
        SortByPlace(indices, uses, firstUses);
        moves.Clear();
        Array.Clear(isTouched);
        for (int i = 0; i < indices.Length; i += 3)
            for (int k = 0; k < 3; k++)
            {
                int a = placeOf[indices[i + k]], b = placeOf[indices[i + (k + 1) % 3]];
                if (planes[a].Error(places[b]) is var there && there < mostError) moves.Add((there, a, b));
                if (planes[b].Error(places[a]) is var back && back < mostError) moves.Add((back, b, a));
            }
        moves.Sort();

        foreach (var (_, from, to) in moves)
        {
            if (isTouched[from] || isTouched[to]) continue;
            var here = uses.AsSpan(firstUses[from]..firstUses[from + 1]);
            if (!MayMove(here, from, to)) continue;
            foreach (int use in here)
            {
                for (int k = 0, face = use - use % 3; k < 3; k++) isTouched[placeOf[indices[face + k]]] = true;
                // A face that has a corner there already goes away, whatever its colour.
                indices[use] = Math.Max(Like(indices[use], to), corners[firstCorners[to]]);
            }
            planes[to].Add(planes[from]);
        }
        LeaveOutFlat();
    }

    void LeaveOutFlat()
    {
        int left = 0;
        for (int face = 0; face < indices.Length; face += 3)
        {
            if (IsFlat(face)) continue;
            (indices[left], indices[left + 1], indices[left + 2]) = (indices[face], indices[face + 1], indices[face + 2]);
            left += 3;
        }
        Array.Resize(ref indices, left);
    }

    bool IsFlat(int face)
    {
        int a = placeOf[indices[face]], b = placeOf[indices[face + 1]], c = placeOf[indices[face + 2]];
        return a == b || b == c || c == a;
    }

    bool MayMove(ReadOnlySpan<int> uses, int from, int to)
    {
        int goes = 0, stays = 0;
        foreach (int use in uses)
        {
            int face = use - use % 3, slot = 1 << vertices[indices[use]].Slot;
            if (placeOf[indices[face]] == to || placeOf[indices[face + 1]] == to || placeOf[indices[face + 2]] == to)
            {
                goes |= slot;
                continue;
            }
            stays |= slot;
            if (Like(indices[use], to) < 0) return false;
            var (before, after) = (Face(face, -1, default), Face(face, from, places[to]));
            if (before.Size > 0 && Vector3.Dot(before.Normal, after.Normal) < MostTurned) return false;
        }
        // Of a spot or a stripe something is always left.
        return (goes & ~stays) == 0;
    }

    /// <summary>The corner in a place that looks most like another one; none if that colour does not get there.</summary>
    int Like(int corner, int place)
    {
        ref var wanted = ref vertices[corner];
        int best = -1;
        float most = float.MinValue;
        for (int i = firstCorners[place]; i < firstCorners[place + 1]; i++)
        {
            ref var other = ref vertices[corners[i]];
            if (other.Slot != wanted.Slot) continue;
            float alike = Vector3.Dot(other.Normal, wanted.Normal) - (other.JointA == wanted.JointA ? 0 : 1);
            if (alike > most) (best, most) = (corners[i], alike);
        }
        return best;
    }
}

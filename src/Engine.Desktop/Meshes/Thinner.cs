namespace Engine.Desktop;

/// <summary>
/// Simplifies a mesh by edge collapse, so that it looks the same from a distance. One corner after another is moved onto a neighbour, beginning where this
/// changes the shape least. The corners themselves stay as they are, so only new indices are needed.
/// </summary>
ref struct Thinner
{
    /// <summary>How far a face may turn, as a cosine. If it turned farther, it would be lit differently.</summary>
    const float MostTurned = 0.5f;

    /// <summary>Faces that meet at a larger angle than this form a sharp edge, as a cosine.</summary>
    const float Sharp = 0.3f;

    /// <summary>Corners count as being in the same place if their positions agree when multiplied by this and rounded.</summary>
    const float PlacesPerUnit = 400;

    const int MostRounds = 12;

    /// <summary>How much memory is needed for each corner, for each index, and for the gaps between arrays.</summary>
    const int BytesOfCorner = 88, BytesOfIndex = 32, BytesBetween = 256;

    /// <summary>The quadric error: the distances of a point from all the planes that met in a corner, squared and added up.</summary>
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

    /// <summary>A possible step: all corners at one place are moved to another one.</summary>
    readonly record struct Move(float Error, int From, int To) : IComparable<Move>
    {
        public int CompareTo(Move other) =>
            Error != other.Error ? Error.CompareTo(other.Error) : From != other.From ? From - other.From : To - other.To;
    }

    readonly ReadOnlySpan<Vertex> vertices;
    readonly Span<int> placeOf;
    readonly Span<Vector3> places;
    readonly Span<Planes> planes;

    /// <summary>The corners in each place, one place after another. A place has several corners if different colours or joints meet there.</summary>
    readonly Span<int> corners, firstCorners;

    /// <summary>The indices that use each place, one place after another.</summary>
    readonly Span<int> uses, firstUses;

    readonly Span<Move> moves;
    readonly Span<bool> isTouched;

    Span<int> indices;

    Thinner(ReadOnlySpan<Vertex> vertices, ReadOnlySpan<int> indices, Scratch scratch)
    {
        this.vertices = vertices;
        this.indices = scratch.Take<int>(indices.Length);
        indices.CopyTo(this.indices);
        placeOf = scratch.Take<int>(vertices.Length);
        places = FindPlaces(scratch);
        planes = scratch.Take<Planes>(places.Length);
        corners = scratch.Take<int>(vertices.Length);
        firstCorners = scratch.Take<int>(places.Length + 1);
        uses = scratch.Take<int>(indices.Length);
        firstUses = scratch.Take<int>(places.Length + 1);
        moves = scratch.Take<Move>(indices.Length * 2);
        isTouched = scratch.Take<bool>(places.Length);
        var all = scratch.Take<int>(vertices.Length);
        for (int i = 0; i < all.Length; i++) all[i] = i;
        SortByPlace(all, corners, firstCorners);
    }

    readonly Span<Vector3> FindPlaces(Scratch scratch)
    {
        var found = scratch.Take<Vector3>(vertices.Length);
        // A hash table: each place refers to the one found before it with the same hash. The numbers begin with 1, and 0 means none.
        var last = scratch.Take<int>((int)BitOperations.RoundUpToPowerOf2((uint)vertices.Length));
        var before = scratch.Take<int>(vertices.Length + 1);
        int count = 0;
        for (int i = 0; i < vertices.Length; i++)
        {
            var key = KeyOf(vertices[i].Position);
            ref int first = ref last[key.GetHashCode() & (last.Length - 1)];
            int place = first;
            while (place > 0 && KeyOf(found[place - 1]) != key) place = before[place];
            if (place == 0)
            {
                found[count++] = vertices[i].Position;
                (before[count], first, place) = (first, count, count);
            }
            placeOf[i] = place - 1;
        }
        return found[..count];
    }

    static (int, int, int) KeyOf(Vector3 position)
    {
        var at = position * PlacesPerUnit;
        return ((int)MathF.Round(at.X), (int)MathF.Round(at.Y), (int)MathF.Round(at.Z));
    }

    /// <summary>Sorts corners by their places. Afterwards "sorted" has their indices, and "firsts" where each place begins.</summary>
    readonly void SortByPlace(ReadOnlySpan<int> of, Span<int> sorted, Span<int> firsts)
    {
        firsts.Clear();
        foreach (int corner in of) firsts[placeOf[corner]]++;
        for (int i = 0, end = 0; i < firsts.Length; i++) firsts[i] = end += firsts[i];
        for (int i = of.Length - 1; i >= 0; i--) sorted[--firsts[placeOf[of[i]]]] = i;
    }

    /// <param name="farthest">How far the surface may move, in metres.</param>
    public static int[] Thin(ReadOnlySpan<Vertex> vertices, ReadOnlySpan<int> indices, float farthest)
    {
        using var scratch = new Scratch(vertices.Length * BytesOfCorner + indices.Length * BytesOfIndex + BytesBetween);
        var mesh = new Thinner(vertices, indices, scratch);
        mesh.FindPlanes();
        for (int round = 0, before = int.MaxValue; round < MostRounds && mesh.indices.Length < before * 0.97f; round++)
        {
            before = mesh.indices.Length;
            mesh.MoveCorners(farthest * farthest);
        }
        return [.. mesh.indices];
    }

    readonly void FindPlanes()
    {
        SortByPlace(indices, uses, firstUses);
        for (int i = 0; i < indices.Length; i += 3)
        {
            var normal = NormalOf(i);
            for (int k = 0; k < 3; k++) planes[PlaceAt(i + k)].Add(normal, places[PlaceAt(i)]);
        }
        // Borders, sharp edges and lines between two colours may be shortened but must not move sideways: a feather consists of little else.
        for (int i = 0; i < indices.Length; i += 3)
            for (int k = 0; k < 3; k++)
            {
                int a = PlaceAt(i + k), b = PlaceAt(i + (k + 1) % 3);
                if (IsWithin(a, b)) continue;
                var along = places[b] - places[a];
                var across = Vector3.Cross(NormalOf(i), along);
                if (across.LengthSquared() < 1e-12f) continue;
                across = Vector3.Normalize(across);
                planes[a].Add(across, places[a]);
                planes[b].Add(across, places[a]);
            }
    }

    /// <summary>Whether this edge lies between exactly two faces of the same colour that are nearly level with each other.</summary>
    readonly bool IsWithin(int a, int b)
    {
        int faces = 0, first = 0, second = 0;
        foreach (int use in uses[firstUses[a]..firstUses[a + 1]])
        {
            int face = use - use % 3, next = face + (use + 1) % 3, last = face + (use + 2) % 3;
            if (PlaceAt(next) == b) (faces, first, second) = (faces + 1, second, use);
            if (PlaceAt(last) == b) (faces, first, second) = (faces + 1, second, last);
        }
        return faces == 2 && vertices[indices[first]].Slot == vertices[indices[second]].Slot
            && Vector3.Dot(NormalOf(first - first % 3), NormalOf(second - second % 3)) > Sharp;
    }

    readonly int PlaceAt(int use) => placeOf[indices[use]];

    readonly Vector3 NormalOf(int face) => Face(face, -1, default).Normal;

    /// <summary>The direction and size of a triangle if one of its places were moved.</summary>
    readonly (Vector3 Normal, float Size) Face(int triangle, int moved, Vector3 to)
    {
        var a = PointAt(triangle, moved, to);
        var cross = Vector3.Cross(PointAt(triangle + 1, moved, to) - a, PointAt(triangle + 2, moved, to) - a);
        float length = cross.Length();
        return (length > 1e-12f ? cross / length : Vector3.Zero, length / 2);
    }

    readonly Vector3 PointAt(int use, int moved, Vector3 to) => PlaceAt(use) is var place && place == moved ? to : places[place];

    void MoveCorners(float mostError)
    {
        SortByPlace(indices, uses, firstUses);
        isTouched.Clear();
        int count = 0;
        for (int i = 0; i < indices.Length; i += 3)
            for (int k = 0; k < 3; k++)
            {
                int a = PlaceAt(i + k), b = PlaceAt(i + (k + 1) % 3);
                if (planes[a].Error(places[b]) is var there && there < mostError) moves[count++] = new(there, a, b);
                if (planes[b].Error(places[a]) is var back && back < mostError) moves[count++] = new(back, b, a);
            }
        var found = moves[..count];
        found.Sort();

        foreach (var (_, from, to) in found)
        {
            if (isTouched[from] || isTouched[to]) continue;
            var here = uses[firstUses[from]..firstUses[from + 1]];
            if (!MayMove(here, from, to)) continue;
            foreach (int use in here)
            {
                for (int k = 0, face = use - use % 3; k < 3; k++) isTouched[PlaceAt(face + k)] = true;
                // If a face already has a corner in that place, it disappears, whatever its colour is.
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
        indices = indices[..left];
    }

    readonly bool IsFlat(int face)
    {
        int a = PlaceAt(face), b = PlaceAt(face + 1), c = PlaceAt(face + 2);
        return a == b || b == c || c == a;
    }

    readonly bool MayMove(ReadOnlySpan<int> uses, int from, int to)
    {
        int goes = 0, stays = 0;
        foreach (int use in uses)
        {
            int face = use - use % 3, slot = 1 << vertices[indices[use]].Slot;
            if (PlaceAt(face) == to || PlaceAt(face + 1) == to || PlaceAt(face + 2) == to)
            {
                goes |= slot;
                continue;
            }
            stays |= slot;
            if (Like(indices[use], to) < 0) return false;
            var (before, after) = (Face(face, -1, default), Face(face, from, places[to]));
            if (before.Size > 0 && Vector3.Dot(before.Normal, after.Normal) < MostTurned) return false;
        }
        // A colour must not disappear completely: something of each spot or stripe has to stay.
        return (goes & ~stays) == 0;
    }

    /// <summary>The corner in this place that looks most like the given one. Less than 0 if there is none of that colour.</summary>
    readonly int Like(int corner, int place)
    {
        ref readonly var wanted = ref vertices[corner];
        int best = -1;
        float most = float.MinValue;
        for (int i = firstCorners[place]; i < firstCorners[place + 1]; i++)
        {
            ref readonly var other = ref vertices[corners[i]];
            if (other.Slot != wanted.Slot) continue;
            float alike = Vector3.Dot(other.Normal, wanted.Normal) - (other.JointA == wanted.JointA ? 0 : 1);
            if (alike > most) (best, most) = (corners[i], alike);
        }
        return best;
    }
}

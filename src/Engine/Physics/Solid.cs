namespace Engine;

/// <summary>
/// Describes every shape as an oriented box (OBB) with a radius round it: a sphere is a box without size, and a capsule is one with only a height. So the same
/// calculations work for all shapes.
/// </summary>
struct Solid
{
    /// <summary>Distances below this count as touching, in metres.</summary>
    const float Contact = 1e-4f;

    const float Rounding = 1e-6f;

    public Vector3 Centre, X, Y, Z, Half, Min, Max;
    public float Radius;

    /// <summary>The world's axes in the coordinates of the shape. With them a direction is converted faster than with three dot products.</summary>
    Vector4 worldX, worldY, worldZ;

    Solid(Vector3 centre, Vector3 x, Vector3 y, Vector3 half, float radius)
    {
        (Centre, X, Y, Z, Half, Radius) = (centre, x, y, Vector3.Cross(x, y), half, radius);
        Measure();
    }

    /// <summary>Takes over the shape and the place that a collider has now.</summary>
    public void Follow(Collider collider)
    {
        ref readonly var world = ref collider.Object.World;
        Vector4 x = world.X, y = world.Y, z = world.Z;
        var scale = Vector3.SquareRoot(new(x.LengthSquared(), y.LengthSquared(), z.LengthSquared()));
        (X, Y, Z) = ((x / scale.X).AsVector3(), (y / scale.Y).AsVector3(), (z / scale.Z).AsVector3());
        (Centre, Half, Radius) = (Vector3.Transform(collider.Centre, world), Vector3.Zero, 0);
        float wide = float.MaxNative(scale.X, scale.Z);
        switch (collider.Shape)
        {
            case Shape.Box:
                Half = collider.Size * scale / 2;
                if (collider.Slant != 0) Lean(collider.Slant * scale.X);
                break;
            case Shape.Plane:
                Half = collider.Size * scale * new Vector3(0.5f, 0, 0.5f);
                break;
            case Shape.Sphere:
                Radius = collider.Radius * float.MaxNative(wide, scale.Y);
                break;
            case Shape.Capsule:
                Radius = collider.Radius * wide;
                Half = new(0, float.MaxNative(0, collider.Size.Y * scale.Y / 2 - Radius), 0);
                break;
        }
        Measure();
    }

    public static Solid Ball(Vector3 centre, float radius) => new(centre, Vector3.UnitX, Vector3.UnitY, Vector3.Zero, radius);
    public static Solid Box(Vector3 centre, Vector3 half) => new(centre, Vector3.UnitX, Vector3.UnitY, half, 0);

    public static Solid Capsule(Vector3 a, Vector3 b, float radius)
    {
        float length = Vector3.Distance(a, b);
        if (length < Contact) return Ball(a, radius);
        var along = (b - a) / length;
        var aside = Vector3.Normalize(Vector3.Cross(along, MathF.Abs(along.Y) < 0.9f ? Vector3.UnitY : Vector3.UnitX));
        return new((a + b) / 2, aside, along, new(0, length / 2, 0), radius);
    }

    void Measure()
    {
        var reach = Vector3.Abs(X) * Half.X + Vector3.Abs(Y) * Half.Y + Vector3.Abs(Z) * Half.Z + new Vector3(Radius);
        (Min, Max) = (Centre - reach, Centre + reach);
        (worldX, worldY, worldZ) = (new(X.X, Y.X, Z.X, 0), new(X.Y, Y.Y, Z.Y, 0), new(X.Z, Y.Z, Z.Z, 0));
    }

    /// <summary>False if the shape has been scaled to nothing, so that it has no directions left.</summary>
    public readonly bool Exists => float.IsFinite(Min.X + Min.Y + Min.Z + Max.X + Max.Y + Max.Z);

    /// <summary>Slants a wall by this many metres. Its +x face still reaches from the same z to the same z.</summary>
    void Lean(float metres)
    {
        var (sine, cosine) = MathF.SinCos(MathF.Atan2(metres, Half.Z * 2));
        (X, Z) = (X * cosine - Z * sine, X * sine + Z * cosine);
        Half.X *= cosine;
        Half.Z /= cosine;
        Centre += Z * (Half.X * sine / cosine);
    }

    readonly Vector3 AlongAxes(Vector3 way) => (worldX * way.X + worldY * way.Y + worldZ * way.Z).AsVector3();

    /// <summary>
    /// The distance of a place (relative to the centre) from the surface, and the direction out of it. Inside it is 0 or less, without a
    /// direction.
    /// </summary>
    readonly float Distance(Vector3 place, out Vector3 normal)
    {
        var local = AlongAxes(place);
        var over = Vector3.Abs(local) - Half;
        if (Vector3.LessThanOrEqualAll(over, new(Rounding)))
        {
            normal = Vector3.Zero;
            return -Radius;
        }
        local = Vector3.ClampNative(local, -Half, Half);
        place -= X * local.X + Y * local.Y + Z * local.Z;
        float far = place.Length();
        normal = place / far;
        return far - Radius;
    }

    /// <summary>
    /// Finds where a ball, or a ray if the radius is 0, first touches the shape. The shape lies completely behind the plane through its nearest
    /// point, so the ball can safely move up to that plane, and then the next one is found. A path that begins inside hits nothing.
    /// </summary>
    public readonly bool Meets(Vector3 from, float radius, Vector3 way, float length, out float distance, out Vector3 normal)
    {
        distance = 0;
        // Relative to the centre the numbers are small, so that distant places lose no precision.
        var start = from - Centre;
        float free = Distance(start, out normal) - radius;
        if (free <= 0) return false;
        while (free > Contact)
        {
            float approach = -Vector3.Dot(way, normal);
            if (approach < 1e-6f) return false;
            distance += free / approach;
            if (distance > length) return false;
            free = Distance(start + way * distance, out var next) - radius;
            // Rounding may end a step just inside the shape, where there is no direction out. The direction of the step before is kept then.
            if (free > 0) normal = next;
        }
        return true;
    }

    /// <summary>
    /// Where a ray hits a box with sharp edges, found in a single step. Nearly all queries are of this kind. The ray is inside the box between the
    /// last face through which it enters and the first through which it leaves.
    /// </summary>
    public readonly bool IsPierced(Vector3 from, Vector3 way, float length, out float distance, out Vector3 normal)
    {
        Vector3 start = AlongAxes(from - Centre), heading = AlongAxes(way);
        // A direction parallel to a face would cause a division by zero.
        var perMetre = Vector3.One / Vector3.CopySign(Vector3.MaxNative(Vector3.Abs(heading), new(1e-12f)), heading);
        Vector3 middle = -start * perMetre, steep = Vector3.Abs(perMetre);
        Vector3 enter = middle - Half * steep, leave = middle + (Half + new Vector3(Rounding)) * steep;
        distance = float.MaxNative(enter.X, float.MaxNative(enter.Y, enter.Z));
        normal = default;
        if (distance <= Rounding || distance > length || Vector3.LessThanAny(leave, new(distance))) return false;
        var face = distance == enter.X ? X : distance == enter.Y ? Y : Z;
        normal = Vector3.Dot(face, way) < 0 ? face : -face;
        return true;
    }

    /// <summary>Whether two shapes overlap. Call it only if the boxes round them touch.</summary>
    public readonly bool Overlaps(in Solid other)
    {
        if (other.Half == Vector3.Zero) return Distance(other.Centre - Centre, out _) <= other.Radius;
        if (Half == Vector3.Zero) return other.Distance(Centre - other.Centre, out _) <= Radius;
        return Radius == 0 && other.Radius == 0 ? !IsParted(other) : Nears(other);
    }

    /// <summary>For pairs in which one shape is round. It goes back and forth between the nearest points of both until they meet or a gap is certain.</summary>
    readonly bool Nears(in Solid other)
    {
        const int most = 24;
        float reach = Radius + other.Radius + Contact, last = float.MaxValue;
        var mine = NearestTo(other.Centre);
        for (int i = 0; i < most; i++)
        {
            var its = other.NearestTo(mine);
            mine = NearestTo(its);
            float apart = Vector3.Distance(mine, its);
            if (apart <= reach) return true;
            if (last - apart < 1e-5f || Gap(other, its - mine) > reach * apart) return false;
            last = apart;
        }
        return false;
    }

    readonly Vector3 NearestTo(Vector3 point)
    {
        var local = Vector3.ClampNative(AlongAxes(point - Centre), -Half, Half);
        return Centre + X * local.X + Y * local.Y + Z * local.Z;
    }

    /// <summary>Whether there is a gap between two boxes. If there is, at least one of fifteen separating axes (SAT) shows it.</summary>
    readonly bool IsParted(in Solid other)
    {
        ReadOnlySpan<Vector3> mine = [X, Y, Z], its = [other.X, other.Y, other.Z];
        for (int i = 0; i < 3; i++)
        {
            if (HasGap(other, mine[i]) || HasGap(other, its[i])) return true;
            for (int j = 0; j < 3; j++)
                if (HasGap(other, Vector3.Cross(mine[i], its[j]))) return true;
        }
        return false;
    }

    readonly bool HasGap(in Solid other, Vector3 along) => along.LengthSquared() > 1e-6f && Gap(other, along) > 0;

    /// <summary>The gap between the two boxes in one direction, multiplied by the length of that vector.</summary>
    readonly float Gap(in Solid other, Vector3 along) =>
        MathF.Abs(Vector3.Dot(other.Centre - Centre, along)) - ReachAlong(along) - other.ReachAlong(along);

    readonly float ReachAlong(Vector3 way) => Vector3.Dot(Vector3.Abs(AlongAxes(way)), Half);
}

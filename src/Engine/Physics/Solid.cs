namespace Engine;

/// <summary>
/// Every shape as a turned box with a radius around it: a sphere is a box without size, a capsule one with a height only.
/// So one way of measuring serves them all.
/// </summary>
struct Solid
{
    /// <summary>As near as this is a touch.</summary>
    const float Contact = 1e-4f;

    public Vector3 Centre, X, Y, Z, Half, Min, Max;
    public float Radius;

    public static Solid Of(Collider collider)
    {
        ref readonly var world = ref collider.Object.World;
        Vector3 x = new(world.M11, world.M12, world.M13), y = new(world.M21, world.M22, world.M23), z = new(world.M31, world.M32, world.M33);
        var scale = new Vector3(x.Length(), y.Length(), z.Length());
        var solid = new Solid { Centre = Vector3.Transform(collider.Centre, world), X = x / scale.X, Y = y / scale.Y, Z = z / scale.Z };
        float wide = MathF.Max(scale.X, scale.Z);
        switch (collider.Shape)
        {
            case Shape.Box:
                solid.Half = collider.Size * scale / 2;
                if (collider.Slant != 0) solid.Lean(collider.Slant * scale.X);
                break;
            case Shape.Plane:
                solid.Half = collider.Size * scale * new Vector3(0.5f, 0, 0.5f);
                break;
            case Shape.Sphere:
                solid.Radius = collider.Radius * MathF.Max(wide, scale.Y);
                break;
            case Shape.Capsule:
                solid.Radius = collider.Radius * wide;
                solid.Half.Y = MathF.Max(0, collider.Size.Y * scale.Y / 2 - solid.Radius);
                break;
        }
        return solid.Measured();
    }

    public static Solid Ball(Vector3 centre, float radius) => Upright(centre, Vector3.Zero, radius);
    public static Solid Box(Vector3 centre, Vector3 half) => Upright(centre, half, 0);

    static Solid Upright(Vector3 centre, Vector3 half, float radius) =>
        new Solid { Centre = centre, X = Vector3.UnitX, Y = Vector3.UnitY, Z = Vector3.UnitZ, Half = half, Radius = radius }.Measured();

    public static Solid Capsule(Vector3 a, Vector3 b, float radius)
    {
        float length = Vector3.Distance(a, b);
        if (length < Contact) return Ball(a, radius);
        var along = (b - a) / length;
        var aside = Vector3.Normalize(Vector3.Cross(along, MathF.Abs(along.Y) < 0.9f ? Vector3.UnitY : Vector3.UnitX));
        return new Solid { Centre = (a + b) / 2, X = aside, Y = along, Z = Vector3.Cross(aside, along), Half = new(0, length / 2, 0), Radius = radius }.Measured();
    }

    Solid Measured()
    {
        var reach = Vector3.Abs(X) * Half.X + Vector3.Abs(Y) * Half.Y + Vector3.Abs(Z) * Half.Z + new Vector3(Radius);
        (Min, Max) = (Centre - reach, Centre + reach);
        return this;
    }

    /// <summary>False for what has been shrunk to nothing: it has no direction left.</summary>
    public readonly bool Exists => float.IsFinite(Min.X + Min.Y + Min.Z + Max.X + Max.Y + Max.Z);

    /// <summary>Turns a wall so that its +x face runs from end to end through the same z as before, leaning by the given metres.</summary>
    void Lean(float metres)
    {
        var (sine, cosine) = MathF.SinCos(MathF.Atan2(metres, Half.Z * 2));
        (X, Z) = (X * cosine - Z * sine, X * sine + Z * cosine);
        Half.X *= cosine;
        Half.Z /= cosine;
        Centre += Z * (Half.X * sine / cosine);
    }

    /// <summary>How far a place is from the surface, and the way out; inside 0 or less, and no way. It counts from the centre.</summary>
    readonly float Distance(Vector3 place, out Vector3 normal)
    {
        var local = new Vector3(Vector3.Dot(place, X), Vector3.Dot(place, Y), Vector3.Dot(place, Z));
        var over = Vector3.Abs(local) - Half;
        const float none = 1e-6f;
        if (over.X <= none && over.Y <= none && over.Z <= none)
        {
            normal = Vector3.Zero;
            return -Radius;
        }
        local = Vector3.Clamp(local, -Half, Half);
        place -= X * local.X + Y * local.Y + Z * local.Z;
        float far = place.Length();
        normal = place / far;
        return far - Radius;
    }

    /// <summary>
    /// Where a ball, or a ray if it has no radius, first touches. The plane through the nearest point keeps the whole shape
    /// behind it, so the ball may go on to that plane and look again. One that begins inside meets nothing.
    /// </summary>
    public readonly bool Meets(Vector3 from, float radius, Vector3 way, float length, out float distance, out Vector3 normal)
    {
        distance = 0;
        // Counted from the centre, far away places lose no precision.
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
            // Rounding may end a step just inside, where no way is out: then the plane it led to has the normal.
            if (free > 0) normal = next;
        }
        return true;
    }

    public readonly bool Overlaps(in Solid other)
    {
        if (Min.X > other.Max.X || other.Min.X > Max.X || Min.Y > other.Max.Y || other.Min.Y > Max.Y || Min.Z > other.Max.Z || other.Min.Z > Max.Z) return false;
        if (other.Half == Vector3.Zero) return Distance(other.Centre - Centre, out _) <= other.Radius;
        if (Half == Vector3.Zero) return other.Distance(Centre - other.Centre, out _) <= Radius;
        return Radius == 0 && other.Radius == 0 ? !IsParted(other) : Nears(other);
    }

    /// <summary>With a round one: the nearest points, taken in turn, close in on each other.</summary>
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
            if (last - apart < 1e-5f) return false;
            last = apart;
        }
        return false;
    }

    readonly Vector3 NearestTo(Vector3 point)
    {
        var d = point - Centre;
        return Centre + X * Math.Clamp(Vector3.Dot(d, X), -Half.X, Half.X)
            + Y * Math.Clamp(Vector3.Dot(d, Y), -Half.Y, Half.Y)
            + Z * Math.Clamp(Vector3.Dot(d, Z), -Half.Z, Half.Z);
    }

    /// <summary>Two boxes are apart if one of fifteen directions shows a gap between them.</summary>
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

    readonly bool HasGap(in Solid other, Vector3 along) =>
        along.LengthSquared() > 1e-6f && MathF.Abs(Vector3.Dot(other.Centre - Centre, along)) > ReachAlong(along) + other.ReachAlong(along);

    readonly float ReachAlong(Vector3 way) =>
        MathF.Abs(Vector3.Dot(X, way)) * Half.X + MathF.Abs(Vector3.Dot(Y, way)) * Half.Y + MathF.Abs(Vector3.Dot(Z, way)) * Half.Z;
}

namespace Engine;

/// <summary>The way of a ball, or of a ray if it has no radius.</summary>
struct Flight
{
    readonly Vector3 from, way, perMetre;
    readonly float radius;

    public float Length;

    public Flight(Vector3 from, float radius, Vector3 way, float length)
    {
        (this.from, this.radius, Length) = (from, radius, length);
        this.way = way == Vector3.Zero ? way : Vector3.Normalize(way);
        // A way along an axis would divide by zero.
        var small = new Vector3(1e-9f);
        perMetre = Vector3.One / Vector3.ConditionalSelect(Vector3.LessThan(Vector3.Abs(this.way), small), small, this.way);
    }

    readonly Vector3 End => from + way * Length;
    public readonly Vector3 Min => Vector3.Min(from, End) - new Vector3(radius);
    public readonly Vector3 Max => Vector3.Max(from, End) + new Vector3(radius);

    public readonly bool Meets(Collider collider, out Hit hit)
    {
        hit = default;
        ref readonly var solid = ref collider.Solid;
        if (!Crosses(solid.Min, solid.Max) || !solid.Meets(from, radius, way, Length, out float distance, out var normal)) return false;
        hit = new(collider, distance, from + way * distance - normal * radius, normal);
        return true;
    }

    /// <summary>Most of what stands near is ruled out here, by the box around it.</summary>
    readonly bool Crosses(Vector3 min, Vector3 max)
    {
        var wide = new Vector3(radius);
        Vector3 a = (min - wide - from) * perMetre, b = (max + wide - from) * perMetre;
        Vector3 enter = Vector3.Min(a, b), leave = Vector3.Max(a, b);
        float first = MathF.Max(enter.X, MathF.Max(enter.Y, enter.Z)), last = MathF.Min(leave.X, MathF.Min(leave.Y, leave.Z));
        return first <= last && last >= 0 && first <= Length;
    }
}

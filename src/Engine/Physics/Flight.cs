namespace Engine;

/// <summary>The path of a flying ball, or of a ray if the radius is 0.</summary>
struct Flight(Vector3 from, float radius, Vector3 way, float length)
{
    readonly Vector3 way = Unit(way);

    public float Length = length;

    readonly Vector3 End => from + way * Length;
    public readonly Vector3 Min => Vector3.MinNative(from, End) - new Vector3(radius);
    public readonly Vector3 Max => Vector3.MaxNative(from, End) + new Vector3(radius);

    // Most directions have length 1 already. Checking that is faster than normalizing them all.
    static Vector3 Unit(Vector3 way) => way.LengthSquared() is 0 or (> 0.999999f and < 1.000001f) ? way : Vector3.Normalize(way);

    /// <summary>Whether it hits the collider. A path that begins inside the collider does not.</summary>
    public readonly bool Meets(Collider collider, out Hit hit)
    {
        ref readonly var solid = ref collider.Solid;
        float distance;
        Vector3 normal;
        bool meets = radius == 0 && solid.Radius == 0
            ? solid.IsPierced(from, way, Length, out distance, out normal)
            : solid.Meets(from, radius, way, Length, out distance, out normal);
        hit = meets ? new(collider, distance, from + way * distance - normal * radius, normal) : default;
        return meets;
    }
}

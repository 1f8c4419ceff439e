namespace Engine;

/// <summary>An axis-aligned bounding box (AABB).</summary>
public readonly record struct Bounds(Vector3 Min, Vector3 Max)
{
    public static readonly Bounds Empty = new(new(float.MaxValue), new(float.MinValue));

    public Vector3 Centre => (Min + Max) / 2;
    public Vector3 Size => Max - Min;

    public bool IsEmpty => Min.X > Max.X;

    public Bounds With(in Bounds other) => new(Vector3.Min(Min, other.Min), Vector3.Max(Max, other.Max));
    public Bounds With(Vector3 point) => new(Vector3.Min(Min, point), Vector3.Max(Max, point));

    /// <summary>Whether a ray from this point in this direction hits the box.</summary>
    public bool IsOnTheWay(Vector3 from, Vector3 way)
    {
        Vector3 min = (Min - from) / way, max = (Max - from) / way, enters = Vector3.Min(min, max), leaves = Vector3.Max(min, max);
        float end = MathF.Min(leaves.X, MathF.Min(leaves.Y, leaves.Z));
        return end >= 0 && MathF.Max(enters.X, MathF.Max(enters.Y, enters.Z)) <= end;
    }

    /// <summary>The smallest box round this one after it was moved, turned or scaled.</summary>
    public Bounds Through(in Matrix4x4 matrix)
    {
        var centre = Vector3.Transform(Centre, matrix);
        var half = Size / 2;
        var reach = Vector3.Abs(new(matrix.M11, matrix.M12, matrix.M13)) * half.X
            + Vector3.Abs(new(matrix.M21, matrix.M22, matrix.M23)) * half.Y
            + Vector3.Abs(new(matrix.M31, matrix.M32, matrix.M33)) * half.Z;
        return new(centre - reach, centre + reach);
    }
}

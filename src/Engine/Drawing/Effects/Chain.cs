namespace Engine;

/// <summary>
/// A rope or a trail: a row of points that bend the tube of <see cref="ChainMesh"/> as joints bend an animal. So many of them can be drawn
/// with one call.
/// </summary>
sealed class Chain
{
    public const int Points = Skeleton.Joints;

    readonly Matrix4x4[] joints = new Matrix4x4[Points];

    public ReadOnlySpan<Matrix4x4> Joints => joints;
    public Bounds Bounds { get; private set; }

    /// <param name="radii">The radius of the tube at each point.</param>
    public void Lay(ReadOnlySpan<Vector3> points, ReadOnlySpan<float> radii)
    {
        var bounds = Bounds.Empty;
        var up = Vector3.UnitY;
        for (int i = 0; i < Points; i++)
        {
            var along = points[Math.Min(i + 1, Points - 1)] - points[Math.Max(i - 1, 0)];
            along = along.LengthSquared() > 1e-8f ? Vector3.Normalize(along) : Vector3.UnitZ;
            // The direction "up" is carried along from point to point, so that the tube does not twist.
            var right = Vector3.Cross(up, along);
            right = right.LengthSquared() > 1e-6f ? Vector3.Normalize(right) : Vector3.UnitX;
            up = Vector3.Cross(along, right);
            ref var joint = ref joints[i];
            joint = Matrix4x4.Identity;
            joint.X = new(right * radii[i], 0);
            joint.Y = new(up * radii[i], 0);
            joint.Z = new(along, 0);
            joint.Translation = points[i];
            bounds = bounds.With(points[i]);
        }
        Bounds = bounds;
    }
}

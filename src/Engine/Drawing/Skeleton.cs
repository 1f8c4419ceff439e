namespace Engine;

/// <summary>The resting pose (bind pose) of a mesh: where its joints are, and which joint each belongs to.</summary>
public sealed class Skeleton : IShared
{
    public const int Joints = 32;

    public Vector3[] Pivots { get; } = new Vector3[Joints];
    public Joint[] Parents { get; } = new Joint[Joints];

    /// <summary>The size of each joint's part in the resting pose. Calves have their mother's mesh with a bigger head.</summary>
    public Vector3[] Sizes { get; } = [.. Enumerable.Repeat(Vector3.One, Joints)];

    /// <summary>How far the whole body is raised in the resting pose, in metres.</summary>
    public float Height;
}

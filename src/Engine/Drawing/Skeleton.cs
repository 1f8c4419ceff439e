namespace Engine;

/// <summary>Where the joints of a mesh sit while it rests, and which joint each hangs on.</summary>
public sealed class Skeleton : IShared
{
    public const int Joints = 32;

    public Vector3[] Pivots { get; } = new Vector3[Joints];
    public Joint[] Parents { get; } = new Joint[Joints];

    /// <summary>How big each joint's part is while it rests: a calf has its mother's mesh and a bigger head.</summary>
    public Vector3[] Sizes { get; } = [.. Enumerable.Repeat(Vector3.One, Joints)];

    /// <summary>How far the whole lies above its place while it rests.</summary>
    public float Height;
}

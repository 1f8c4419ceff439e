namespace Engine;

/// <summary>Where the joints of a mesh sit while it rests, and which joint each hangs on.</summary>
public sealed class Skeleton : IShared
{
    public const int Joints = 32;

    public Vector3[] Pivots { get; } = new Vector3[Joints];
    public Joint[] Parents { get; } = new Joint[Joints];
}

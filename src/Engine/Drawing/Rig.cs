namespace Engine;

/// <summary>
/// The pose of one animal or person. Each frame it is set anew, joint by joint; a joint's matrix moves to its pivot,
/// turns, moves back and follows its parent, so the resting pose is the identity.
/// </summary>
[Order(50)]
public sealed class Rig : Component
{
    readonly Vector3[] angles = new Vector3[Skeleton.Joints];
    readonly Vector3[] moves = new Vector3[Skeleton.Joints];
    readonly Vector3[] sizes = new Vector3[Skeleton.Joints];
    readonly Matrix4x4[] joints = [.. Enumerable.Repeat(Matrix4x4.Identity, Skeleton.Joints)];
    Skeleton skeleton = new();
    bool stale;

    public Rig() => Rest();

    /// <summary>The last frame in which somebody saw it.</summary>
    internal int SeenIn = -1;

    public Skeleton Skeleton
    {
        get => skeleton;
        set
        {
            skeleton = value;
            Rest();
        }
    }

    /// <summary>In the object's own space.</summary>
    public ReadOnlySpan<Matrix4x4> Joints
    {
        get
        {
            if (stale) Solve();
            return joints;
        }
    }

    /// <summary>Back to the resting pose.</summary>
    public void Rest()
    {
        Array.Clear(angles);
        Array.Clear(moves);
        Skeleton.Sizes.CopyTo(sizes, 0);
        moves[0].Y = Skeleton.Height;
        stale = true;
    }

    /// <summary>Adds to the joint's turn, in radians.</summary>
    public void Turn(Joint joint, float pitch, float yaw = 0, float roll = 0)
    {
        angles[(int)joint] += new Vector3(pitch, yaw, roll);
        stale = true;
    }

    public void Move(Joint joint, Vector3 by)
    {
        moves[(int)joint] += by;
        stale = true;
    }

    public void Scale(Joint joint, Vector3 by)
    {
        sizes[(int)joint] *= by;
        stale = true;
    }

    void Solve()
    {
        stale = false;
        for (int i = 0; i < Skeleton.Joints; i++)
        {
            var pivot = Skeleton.Pivots[i];
            var angle = angles[i];
            var matrix = Matrix4x4.CreateFromYawPitchRoll(angle.Y, angle.X, angle.Z);
            matrix.X *= sizes[i].X;
            matrix.Y *= sizes[i].Y;
            matrix.Z *= sizes[i].Z;
            matrix.Translation = pivot + moves[i] - Vector3.TransformNormal(pivot, matrix);
            joints[i] = i == 0 ? matrix : matrix * joints[(int)Skeleton.Parents[i]];
        }
    }
}

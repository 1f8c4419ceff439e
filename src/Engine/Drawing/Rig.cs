namespace Engine;

/// <summary>
/// The pose of one animal or person, set anew joint by joint in every frame. A joint's matrix turns it about its pivot and then follows its
/// parent joint, so in the resting pose all matrices are the identity.
/// </summary>
[Order(50)]
public sealed class Rig : Component
{
    // Hundreds of templates have a rig that never moves, so the arrays are made for the first pose.
    Vector3[] angles = [], moves = [], sizes = [];
    Matrix4x4[] joints = [];
    Skeleton skeleton = new();
    bool stale = true;

    /// <summary>The last frame in which a camera saw the rig.</summary>
    internal int SeenIn = -1;

    public Skeleton Skeleton
    {
        get => skeleton;
        set
        {
            skeleton = value;
            if (joints.Length > 0) Rest();
        }
    }

    /// <summary>The matrix of each joint, in the object's own space.</summary>
    public ReadOnlySpan<Matrix4x4> Joints
    {
        get
        {
            if (stale) Solve();
            return joints;
        }
    }

    public override void OnCreate() => Wake();

    void Wake()
    {
        if (joints.Length == 0) Rest();
    }

    /// <summary>Puts all joints back into the resting pose.</summary>
    public void Rest()
    {
        if (joints.Length == 0)
        {
            (angles, moves, sizes) = (new Vector3[Skeleton.Joints], new Vector3[Skeleton.Joints], new Vector3[Skeleton.Joints]);
            joints = new Matrix4x4[Skeleton.Joints];
        }
        Array.Clear(angles);
        Array.Clear(moves);
        Skeleton.Sizes.CopyTo(sizes, 0);
        moves[0].Y = Skeleton.Height;
        stale = true;
    }

    /// <summary>Turns a joint farther, in radians.</summary>
    public void Turn(Joint joint, float pitch, float yaw = 0, float roll = 0)
    {
        Wake();
        angles[(int)joint] += new Vector3(pitch, yaw, roll);
        stale = true;
    }

    public void Move(Joint joint, Vector3 by)
    {
        Wake();
        moves[(int)joint] += by;
        stale = true;
    }

    public void Scale(Joint joint, Vector3 by)
    {
        Wake();
        sizes[(int)joint] *= by;
        stale = true;
    }

    void Solve()
    {
        Wake();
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

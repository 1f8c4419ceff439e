namespace Engine;

public sealed partial class GameObject
{
    Vector3 position;
    Quaternion rotation = Quaternion.Identity;
    Vector3 scale = Vector3.One;
    Matrix4x4 world;
    bool stale = true;

    /// <summary>Told at once when the object or one of its parents moves, so that physics knows the new place on the very next line.</summary>
    internal IMoved? MovedListener;

    public Vector3 LocalPosition
    {
        get => position;
        set { position = value; Spoil(); }
    }

    public Quaternion LocalRotation
    {
        get => rotation;
        set { rotation = value; Spoil(); }
    }

    public Vector3 LocalScale
    {
        get => scale;
        set { scale = value; Spoil(); }
    }

    /// <summary>The local rotation as pitch, yaw and roll, in degrees.</summary>
    public Vector3 LocalEuler
    {
        get => Angles.ToEuler(rotation);
        set => LocalRotation = Angles.FromEuler(value);
    }

    public ref readonly Matrix4x4 World
    {
        get
        {
            if (stale) Freshen();
            return ref world;
        }
    }

    // Called for every joint of every animal in every frame. The matrix rows stay in registers until they are complete, which is faster.
    void Freshen()
    {
        var (x, y, z) = Angles.Axes(rotation);
        (x, y, z) = (x * scale.X, y * scale.Y, z * scale.Z);
        stale = false;
        if (parent is null || parent.IsRoot)
        {
            (world.X, world.Y, world.Z, world.W) = (x, y, z, new(position, 1));
            return;
        }
        ref readonly var above = ref parent.World;
        Vector4 right = above.X, up = above.Y, ahead = above.Z;
        world.X = right * x.X + up * x.Y + ahead * x.Z;
        world.Y = right * y.X + up * y.Y + ahead * y.Z;
        world.Z = right * z.X + up * z.Y + ahead * z.Z;
        world.W = right * position.X + up * position.Y + ahead * position.Z + above.W;
    }

    public Vector3 Position
    {
        get => parent is null || parent.IsRoot ? position : World.Translation;
        set => LocalPosition = parent is null || parent.IsRoot ? value : parent.ToLocal(value);
    }

    public Quaternion Rotation
    {
        get => parent is null || parent.IsRoot ? rotation : Quaternion.Normalize(parent.Rotation * Mirrored(rotation, parent.Signs));
        set => LocalRotation = parent is null || parent.IsRoot
            ? value
            : Mirrored(Quaternion.Normalize(Quaternion.Inverse(parent.Rotation) * value), parent.Signs);
    }

    public Vector3 Euler
    {
        get => Angles.ToEuler(Rotation);
        set => Rotation = Angles.FromEuler(value);
    }

    public Vector3 LossyScale => parent is null || parent.IsRoot ? scale : parent.LossyScale * scale;

    // Taken from the rotation and not from the matrix, so that a mirrored animal still runs forward.
    public Vector3 Forward => Vector3.Transform(Vector3.UnitZ, Rotation);
    public Vector3 Right => Vector3.Transform(Vector3.UnitX, Rotation);
    public Vector3 Up => Vector3.Transform(Vector3.UnitY, Rotation);

    public Vector3 ToWorld(Vector3 localPoint) => Vector3.Transform(localPoint, World);

    public Vector3 ToLocal(Vector3 worldPoint) =>
        Matrix4x4.Invert(World, out var inverse) ? Vector3.Transform(worldPoint, inverse) : Vector3.Zero;

    public void LookAt(Vector3 point)
    {
        var way = point - Position;
        if (way.LengthSquared() > 1e-10f) Rotation = Angles.Looking(way);
    }

    Vector3 Signs
    {
        get
        {
            var own = new Vector3(MathF.Sign(scale.X), MathF.Sign(scale.Y), MathF.Sign(scale.Z));
            return parent is null || parent.IsRoot ? own : own * parent.Signs;
        }
    }

    // A rotation cannot be read from a mirrored matrix. Turning the child the other way round instead is exact.
    static Quaternion Mirrored(Quaternion turn, Vector3 signs)
    {
        float all = signs.X * signs.Y * signs.Z;
        return new(turn.X * all * signs.X, turn.Y * all * signs.Y, turn.Z * all * signs.Z, turn.W);
    }

    // If this object is stale, everything below it is stale too and has been told already.
    void Spoil()
    {
        if (stale) return;
        stale = true;
        MovedListener?.OnMoved();
        for (var child = firstChild; child is not null; child = child.next) child.Spoil();
    }
}

interface IMoved
{
    void OnMoved();
}

namespace Engine;

public enum Shape : byte
{
    Box, Sphere, Capsule,

    /// <summary>Flat ground. It uses the x and z of the size.</summary>
    Plane,
}

/// <summary>A shape that physics queries find. It has the layer of its object, and moves, turns and grows with it.</summary>
public sealed class Collider : Component, IMoved
{
    static Collider() => Loop.PhysicsStepping += Triggers.Step;

    Shape shape;
    Vector3 centre, size = Vector3.One;
    float radius = 0.5f, slant;

    internal Solid Solid;
    internal Area Area;
    internal bool IsWaiting;
    internal int Seen;

    /// <summary>How often the collider was switched on. Switching it off ends every contact, and by this number old contacts are recognised.</summary>
    internal int Life;

    internal List<Meeting> Touching = [];
    internal int LastFelt;
    internal GameObject Body = null!;
    Collider? sibling;

    public Shape Shape { get => shape; set { shape = value; Changed(); } }
    public Vector3 Centre { get => centre; set { centre = value; Changed(); } }

    /// <summary>The full size of a box. For a capsule y is its whole height.</summary>
    public Vector3 Size { get => size; set { size = value; Changed(); } }

    /// <summary>The radius of a sphere or capsule.</summary>
    public float Radius { get => radius; set { radius = value; Changed(); } }

    /// <summary>
    /// For a wall along z: how many metres its +x face moves towards +x from the near end to the far one. The track becomes narrower and wider
    /// between such walls, while their objects keep facing straight ahead.
    /// </summary>
    public float Slant { get => slant; set { slant = value; Changed(); } }

    /// <summary>Whether the trigger hooks of both objects are called when it touches another collider.</summary>
    public bool IsTrigger;

    /// <summary>Whether it only notices others. Other colliders and physics queries do not find it. A herd has hundreds of these.</summary>
    public bool OnlyFeels;

    /// <summary>
    /// The layers whose colliders the hooks of its own object are told of. An animal that notices its herd from afar need not be told of every
    /// stone.
    /// </summary>
    public Layers Feels = Layers.All;

    /// <summary>The box round the shape, parallel to the world's axes. It is right even while the collider is switched off.</summary>
    public Bounds Bounds
    {
        get
        {
            var now = new Solid();
            now.Follow(this);
            return new(now.Min, now.Max);
        }
    }

    // The list gets its room now, and not in the middle of a ride when a crowd comes by.
    public override void OnCreate()
    {
        foreach (var component in Object.components)
            if (Kind.Of(component.GetType()).Triggers) Touching.EnsureCapacity(32);
    }

    public override void OnEnable()
    {
        Area = Area.None;
        IsWaiting = false;
        Touching.Clear();
        Life++;
        Body = Object.GetInParents<Body>(hidden: true)?.Object ?? Object;
        sibling = Object.MovedListener as Collider;
        Object.MovedListener = this;
        Squares.Moved(this);
    }

    public override void OnDisable()
    {
        Squares.Remove(this);
        Touching.Clear();
        if (Object.MovedListener == this) Object.MovedListener = sibling;
        else
            for (var other = Object.MovedListener as Collider; other is not null; other = other.sibling)
                if (other.sibling == this) other.sibling = sibling;
        sibling = null;
    }

    void IMoved.OnMoved()
    {
        for (var each = this; each is not null; each = each.sibling) Squares.Moved(each);
    }

    void Changed()
    {
        if (Running) Squares.Moved(this);
    }
}

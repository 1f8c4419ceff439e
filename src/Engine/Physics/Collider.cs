namespace Engine;

public enum Shape : byte
{
    Box, Sphere, Capsule,

    /// <summary>Flat ground that takes the x and z of the size.</summary>
    Plane,
}

/// <summary>A shape in the world that queries find. Its layer is that of its object, whose place, turn and scale apply.</summary>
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

    /// <summary>Counts how often it was switched on: whoever touched it before does not touch it any more.</summary>
    internal int Life;

    internal List<Meeting> Touching = [];
    internal int LastFelt;
    internal GameObject Body = null!;
    Collider? sibling;

    public Shape Shape { get => shape; set { shape = value; Changed(); } }
    public Vector3 Centre { get => centre; set { centre = value; Changed(); } }

    /// <summary>Of a box from side to side; of a capsule the y is its whole height.</summary>
    public Vector3 Size { get => size; set { size = value; Changed(); } }

    /// <summary>Of a sphere or capsule.</summary>
    public float Radius { get => radius; set { radius = value; Changed(); } }

    /// <summary>
    /// For a box that is a wall along z: how far its +x face moves towards +x from the near end to the far one. The track
    /// narrows and widens along such walls, while their objects keep looking straight ahead.
    /// </summary>
    public float Slant { get => slant; set { slant = value; Changed(); } }

    /// <summary>Tells the hooks of both objects when it meets another collider.</summary>
    public bool IsTrigger;

    /// <summary>It is there to feel others, and neither they nor any question find it. A herd has hundreds of these.</summary>
    public bool OnlyFeels;

    /// <summary>The hooks of its own object only hear of these. An animal that feels its herd from afar need not hear of every stone.</summary>
    public Layers Feels = Layers.All;

    /// <summary>The box along the world's axes that holds the shape, also while it is switched off.</summary>
    public Bounds Bounds
    {
        get
        {
            var now = new Solid();
            now.Follow(this);
            return new(now.Min, now.Max);
        }
    }

    // At once for those that feel, and not when a crowd comes by.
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

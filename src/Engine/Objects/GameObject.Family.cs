namespace Engine;

public sealed partial class GameObject
{
    GameObject? parent, firstChild, lastChild, next, previous;

    internal bool IsRoot;

    public GameObject? Parent => parent is { IsRoot: false } ? parent : null;
    public int ChildCount { get; private set; }
    public ChildList Children => new(this);

    /// <summary>Adds a child, which keeps its local position. If this object is in the scene, the child wakes up.</summary>
    public GameObject Add(GameObject child)
    {
        child.SetParent(this, keepWorld: false);
        return child;
    }

    public void SetParent(GameObject? to, bool keepWorld = true)
    {
        to ??= InScene ? Scene.Root : null;
        if (to == parent || Gone) return;
        for (var above = to; above is not null; above = above.parent)
            if (above == this) throw new InvalidOperationException($"{Name} cannot become a part of itself");

        var (at, turn, size) = keepWorld ? (Position, Rotation, LossyScale) : default;
        Unlink();
        if (to is not null) Link(to);
        if (keepWorld) Keep(at, turn, size);
        Spoil();
        Settle();
    }

    void Keep(Vector3 at, Quaternion turn, Vector3 size)
    {
        Rotation = turn;
        Position = at;
        if (parent is null || parent.IsRoot) { scale = size; return; }
        var above = parent.LossyScale;
        scale = new(Part(size.X, above.X), Part(size.Y, above.Y), Part(size.Z, above.Z));

        static float Part(float whole, float by) => by == 0 ? 0 : whole / by;
    }

    /// <summary>Called after the object has moved to another parent: it enters or leaves the scene and is shown or hidden as that parent is.</summary>
    void Settle()
    {
        bool living = parent is { InScene: true };
        if (living && !InScene) EnterScene();
        bool visible = living && on && parent!.shown;
        if (visible) Appear();
        else Disappear();
        if (!living && InScene) LeaveScene();
    }

    // Adds the object at the end of the children, or before one of them.
    void Link(GameObject to, GameObject? before = null)
    {
        (parent, next, previous) = (to, before, before is null ? to.lastChild : before.previous);
        if (previous is null) to.firstChild = this;
        else previous.next = this;
        if (next is null) to.lastChild = this;
        else next.previous = this;
        to.ChildCount++;
        if (Layer == Layers.UI) CanvasLayout.Changes++;
    }

    void Unlink()
    {
        if (parent is null) return;
        if (previous is null) parent.firstChild = next;
        else previous.next = next;
        if (next is null) parent.lastChild = previous;
        else next.previous = previous;
        parent.ChildCount--;
        parent = next = previous = null;
    }

    public GameObject Child(int index)
    {
        foreach (var child in Children)
            if (index-- == 0) return child;
        throw new ArgumentOutOfRangeException(nameof(index), $"{Name} has {ChildCount} children");
    }

    /// <summary>The place among the parent's children. On a canvas later ones are drawn over earlier ones.</summary>
    public int SiblingIndex
    {
        get
        {
            int index = 0;
            for (var before = previous; before is not null; before = before.previous) index++;
            return index;
        }
        set
        {
            if (parent is not { } above || value == SiblingIndex) return;
            Unlink();
            var after = above.firstChild;
            for (int i = 0; i < value && after is not null; i++) after = after.next;
            Link(above, after);
        }
    }

    /// <summary>The object at a path such as "bar_top/Panel". Hidden objects are found too.</summary>
    public GameObject? Find(string path) => Find(path.AsSpan());

    GameObject? Find(ReadOnlySpan<char> path)
    {
        int slash = path.IndexOf('/');
        var head = slash < 0 ? path : path[..slash];
        for (var child = firstChild; child is not null; child = child.next)
        {
            if (!head.SequenceEqual(child.Name)) continue;
            if (slash < 0) return child;
            if (child.Find(path[(slash + 1)..]) is { } found) return found;
        }
        return null;
    }

    /// <summary>The first object below this one, in reading order, whose name begins like this.</summary>
    public GameObject? FindDescendant(string namePrefix)
    {
        for (var child = firstChild; child is not null; child = child.next)
        {
            if (child.Name.StartsWith(namePrefix, StringComparison.Ordinal)) return child;
            if (child.FindDescendant(namePrefix) is { } found) return found;
        }
        return null;
    }

    /// <summary>The children in their order. The current child may be removed during the loop, because the next one is already known.</summary>
    public struct ChildList(GameObject owner)
    {
        GameObject? coming = owner.firstChild;

        public GameObject Current { get; private set; } = null!;

        public readonly ChildList GetEnumerator() => this;

        public bool MoveNext()
        {
            // A hook may have moved the next child to another parent. Its neighbours are other objects' children now.
            if (coming is not null && coming.parent != owner) coming = Current?.parent == owner ? Current.next : owner.firstChild;
            if (coming is null) return false;
            Current = coming;
            coming = coming.next;
            return true;
        }
    }
}

namespace Engine;

public sealed partial class GameObject
{
    GameObject? parent, firstChild, lastChild, next, previous;

    internal bool IsRoot;

    public GameObject? Parent => parent is { IsRoot: false } ? parent : null;
    public int ChildCount { get; private set; }
    public ChildList Children => new(this);

    /// <summary>Attaches an object with its local placement; if this one is in the scene, it wakes up.</summary>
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

    /// <summary>After a move in the tree: in or out of the scene, shown or hidden, as the new parent has it.</summary>
    void Settle()
    {
        bool living = parent is { InScene: true };
        if (living && !InScene) EnterScene();
        bool visible = living && on && parent!.shown;
        if (visible) Appear();
        else Disappear();
        if (!living && InScene) LeaveScene();
    }

    // At the end, or before one of the others.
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

    /// <summary>The place among the brothers and sisters; later ones are drawn over earlier ones on a canvas.</summary>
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

    /// <summary>The object at a path such as "bar_top/Panel", hidden ones included.</summary>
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

    /// <summary>The first object below whose name begins so, nearest to the root first in reading order.</summary>
    public GameObject? FindDescendant(string namePrefix)
    {
        for (var child = firstChild; child is not null; child = child.next)
        {
            if (child.Name.StartsWith(namePrefix, StringComparison.Ordinal)) return child;
            if (child.FindDescendant(namePrefix) is { } found) return found;
        }
        return null;
    }

    /// <summary>Children in order. The next one is looked up before the current one is handed out, so that it may go.</summary>
    public struct ChildList(GameObject owner)
    {
        GameObject? coming = owner.firstChild;

        public GameObject Current { get; private set; } = null!;

        public readonly ChildList GetEnumerator() => this;

        public bool MoveNext()
        {
            // A hook may have taken the next one away, whose neighbours are now those of another family.
            if (coming is not null && coming.parent != owner) coming = Current?.parent == owner ? Current.next : owner.firstChild;
            if (coming is null) return false;
            Current = coming;
            coming = coming.next;
            return true;
        }
    }
}

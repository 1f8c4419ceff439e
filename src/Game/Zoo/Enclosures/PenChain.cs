namespace Trovano;

/// <summary>The pens of a ship from the first to the last. They are walked every frame, so this allocates nothing.</summary>
public struct PenChain(ZooEnclosureSection? first)
{
    ZooEnclosureSection? _next = first;

    public ZooEnclosureSection Current { get; private set; } = null!;
    public readonly PenChain GetEnumerator() => this;

    public bool MoveNext()
    {
        if (_next.Live is not { } pen) return false;
        (Current, _next) = (pen, pen.nextEnclosure);
        return true;
    }
}

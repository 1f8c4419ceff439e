namespace Engine.Sound;

/// <summary>
/// A lock-free queue of orders from the game to the sound thread. Neither waits for the other, because with a lock a slow one would hold up the
/// other. All orders of a frame arrive together, so that a sound never begins before its settings.
/// </summary>
sealed class Orders
{
    /// <summary>How many orders fit in. A power of two, so that the counters may overflow.</summary>
    const int Room = 4096;

    readonly Order[] ring = new Order[Room];
    readonly List<Order> ofThisFrame = new(256);
    int read, written;

    /// <summary>Adds an order. Called by the game.</summary>
    public void Add(in Order order) => ofThisFrame.Add(order);

    /// <summary>Sends all orders of the frame. Called by the game at the end of the frame. Orders that do not fit wait for the next one.</summary>
    public void Send()
    {
        if (ofThisFrame.Count == 0) return;
        int free = Room - (written - Volatile.Read(ref read)), count = Math.Min(free, ofThisFrame.Count);
        for (int i = 0; i < count; i++) ring[(written + i) & (Room - 1)] = ofThisFrame[i];
        Volatile.Write(ref written, written + count);
        ofThisFrame.RemoveRange(0, count);
    }

    /// <summary>Takes the next order. Called by the sound thread.</summary>
    public bool Take(out Order order)
    {
        if (read == Volatile.Read(ref written))
        {
            order = default;
            return false;
        }
        order = ring[read & (Room - 1)];
        Volatile.Write(ref read, read + 1);
        return true;
    }
}

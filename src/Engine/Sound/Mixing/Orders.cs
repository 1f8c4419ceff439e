namespace Engine.Sound;

/// <summary>
/// The way from the game to the sound thread. Neither ever waits for the other: a lock would make one stumble when the other
/// is slow. What a frame asks for arrives together, so that an event and its switch are never heard apart.
/// </summary>
sealed class Orders
{
    /// <summary>A power of two, so that the counters may run over.</summary>
    const int Room = 4096;

    readonly Order[] ring = new Order[Room];
    readonly List<Order> ofThisFrame = new(256);
    int read, written;

    /// <summary>Called by the game.</summary>
    public void Add(in Order order) => ofThisFrame.Add(order);

    /// <summary>Called by the game once everything of a frame is said. What finds no room waits for the next frame.</summary>
    public void Send()
    {
        if (ofThisFrame.Count == 0) return;
        int free = Room - (written - Volatile.Read(ref read)), count = Math.Min(free, ofThisFrame.Count);
        for (int i = 0; i < count; i++) ring[(written + i) & (Room - 1)] = ofThisFrame[i];
        Volatile.Write(ref written, written + count);
        ofThisFrame.RemoveRange(0, count);
    }

    /// <summary>Called by the sound thread.</summary>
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

namespace Trovano;

/// <summary>Whether a prize has still to be earned, waits for the player, or was taken.</summary>
sealed class BoardPrize(string key, PersistenceType type)
{
    const int Open = 0, Waits = 1, Taken = 2;

    readonly CloudInt state = new(key, type);

    public bool IsWaiting => state.Value == Waits;
    public bool IsTaken => state.Value == Taken;

    /// <summary>Updates the prize when its task has changed. A prize that was taken stays taken.</summary>
    public void See(bool isEarned)
    {
        if (!IsTaken) state.Value = isEarned ? Waits : Open;
    }

    public void Take() => state.Value = Taken;
    public void BeginAnew() => state.Value = Open;
}

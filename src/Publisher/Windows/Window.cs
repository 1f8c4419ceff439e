namespace Publisher;

/// <summary>What the phone would show over the game. The game draws it and tells which button was pressed.</summary>
public abstract class Window
{
    internal event Action? Closed;

    public bool IsOpen { get; private set; } = true;

    /// <summary>Closes once; a second press on a fast finger does nothing.</summary>
    protected bool Close()
    {
        if (!IsOpen) return false;
        IsOpen = false;
        Closed?.Invoke();
        return true;
    }

    internal virtual void Tick(double seconds) { }
}

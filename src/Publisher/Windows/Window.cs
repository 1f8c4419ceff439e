namespace Publisher;

/// <summary>A window that a phone would show over the game. Here the game draws it and reports which button was pressed.</summary>
public abstract class Window
{
    internal event Action? Closed;

    public bool IsOpen { get; private set; } = true;

    /// <summary>Closes the window. Returns false if it was closed already, so that a second quick press does nothing.</summary>
    protected bool Close()
    {
        if (!IsOpen) return false;
        IsOpen = false;
        Closed?.Invoke();
        return true;
    }

    internal virtual void Tick(double seconds) { }
}

namespace Publisher;

/// <summary>One window at a time; the others wait their turn, so that every answer belongs to its question.</summary>
public sealed class WindowQueue
{
    readonly Queue<Window> waiting = [];

    /// <summary>The window over the game, or none.</summary>
    public Window? Top { get; private set; }

    internal void Show(Window window)
    {
        window.Closed += Next;
        if (Top is null) Top = window;
        else waiting.Enqueue(window);
    }

    internal void Tick(double seconds) => Top?.Tick(seconds);

    void Next() => Top = waiting.TryDequeue(out var next) ? next : null;
}

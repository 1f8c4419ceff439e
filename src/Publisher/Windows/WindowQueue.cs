namespace Publisher;

/// <summary>Shows one window at a time. The others wait, so that each answer belongs to the right question.</summary>
public sealed class WindowQueue
{
    readonly Queue<Window> waiting = [];

    /// <summary>The window over the game. Null if there is none.</summary>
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

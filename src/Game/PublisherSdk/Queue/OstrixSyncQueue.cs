namespace Trovano;

/// <summary>Actions that have to run in the game's own thread. Those of one frame run together in the next, in their order.</summary>
public sealed class OstrixSyncQueue
{
    readonly System.Threading.Lock gate = new();
    List<OstrixAsync.AsyncFunction> waiting = [], running = [];

    public void Enqueue(OstrixAsync.AsyncFunction action)
    {
        lock (gate) waiting.Add(action);
    }

    public void UpdateByMainThread()
    {
        lock (gate) (waiting, running) = (running, waiting);
        foreach (var action in running)
        {
            try { action(); }
            catch (Exception error) { Log.Error("an action on the main thread", error); }
        }
        running.Clear();
    }
}

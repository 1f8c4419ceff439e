namespace Trovano;

/// <summary>Actions that have to run on the main thread. Those added in one frame run in the next, in the same order.</summary>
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

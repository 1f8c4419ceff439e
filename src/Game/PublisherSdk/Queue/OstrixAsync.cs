namespace Trovano;

/// <summary>Work beside the game, and the way back into it. Workers must not touch objects of the scene: they hand their result back.</summary>
public static class OstrixAsync
{
    public delegate void AsyncFunction();

    // A worker may outlast its game; what it brings must not land in the next one.
    static readonly AsyncLocal<OstrixSyncQueue?> home = new();

    public static void RunOnMainThread(AsyncFunction action) => (home.Value ?? OstrixQueueManager.Instance.MainThread).Enqueue(action);
    public static void RunOnAsyncThread(AsyncFunction action) => OstrixQueueManager.Instance.Workers.Enqueue(action);

    internal static void BelongTo(OstrixSyncQueue queue) => home.Value = queue;
}

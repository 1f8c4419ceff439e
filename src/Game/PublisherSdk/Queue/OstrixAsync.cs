namespace Trovano;

/// <summary>
/// Runs work on other threads, and code on the main thread again. Only the main thread may touch objects of the scene, so workers pass their results
/// back to it.
/// </summary>
public static class OstrixAsync
{
    public delegate void AsyncFunction();

    // The main thread's queue of the game that has started this worker. A worker may run longer than its game, and its result must not reach the next
    // one.
    static readonly AsyncLocal<OstrixSyncQueue?> home = new();

    public static void RunOnMainThread(AsyncFunction action) => (home.Value ?? OstrixQueueManager.Instance.MainThread).Enqueue(action);
    public static void RunOnAsyncThread(AsyncFunction action) => OstrixQueueManager.Instance.Workers.Enqueue(action);

    internal static void BelongTo(OstrixSyncQueue queue) => home.Value = queue;
}

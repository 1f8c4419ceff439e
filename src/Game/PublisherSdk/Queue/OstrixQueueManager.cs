/*
 * Owns one queue for the main thread and one for workers, and gives the first to the second for
 * its errors and results.
 */
namespace Trovano;

/// <summary>Updates both queues once a frame.</summary>
public sealed class OstrixQueueManager : OstrixSingleton<OstrixQueueManager>
{
    public OstrixQueueManager() => Workers = new(MainThread);

    public OstrixSyncQueue MainThread { get; } = new();
    public OstrixAsyncQueue Workers { get; }

    public override void OnUpdate()
    {
        MainThread.UpdateByMainThread();
        Workers.UpdateByMainThread();
    }
}

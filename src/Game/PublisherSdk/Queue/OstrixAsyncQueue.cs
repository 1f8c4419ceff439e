/*
 * Runs actions on the thread pool, with a limit on how many run together. Enqueue, the update of
 * each frame and every finishing worker call StartWaiting, which moves actions from the queue to
 * the pool. The lock guards both the queue and the count of workers.
 */
namespace Trovano;

/// <summary>Actions for other threads. Four run at a time, and the others wait.</summary>
public sealed class OstrixAsyncQueue(OstrixSyncQueue home)
{
    public const int mThreadsMaxNum = 4;

    readonly System.Threading.Lock gate = new();
    readonly Queue<OstrixAsync.AsyncFunction> waiting = [];
    int working;

    public void Enqueue(OstrixAsync.AsyncFunction action)
    {
        lock (gate)
        {
            waiting.Enqueue(action);
            StartWaiting();
        }
    }

    /// <summary>Starts waiting actions while fewer than four are running.</summary>
    public void UpdateByMainThread()
    {
        lock (gate) StartWaiting();
    }

    /// <summary>
    /// Call it with the gate held. Once the loop has quit, waiting actions stay in the queue.
    /// </summary>
    void StartWaiting()
    {
        while (working < mThreadsMaxNum && !Loop.HasQuit && waiting.TryDequeue(out var action))
        {
            working++;
            ThreadPool.UnsafeQueueUserWorkItem(AsyncExecute, action, preferLocal: false);
        }
    }

    void AsyncExecute(OstrixAsync.AsyncFunction action)
    {
        // The pool is used without passing on the caller's context, so the worker has to set its
        // home queue itself before the action asks for the main thread.
        OstrixAsync.BelongTo(home);
        // An exception that escaped would end the process, and the worker's place below would not
        // be given back.
        try { action(); }
        catch (Exception error) { home.Enqueue(() => Log.Error("an action beside the game", error)); }
        lock (gate)
        {
            working--;
            StartWaiting();
        }
    }
}

namespace Engine.Sound;

/// <summary>
/// Threads that make sounds when they are first wanted. Half of the processor is left to the game, which is being loaded
/// at the moment when most is wanted of them.
/// </summary>
sealed class Cooks
{
    readonly Queue<Action> urgent = [], rest = [];

    public Cooks()
    {
        for (int i = 0; i < Math.Clamp(System.Environment.ProcessorCount / 2, 1, 4); i++)
            new Thread(Work) { IsBackground = true, Priority = ThreadPriority.BelowNormal, Name = "sound cook" }.Start();
    }

    public void Make(Action dish, bool soon)
    {
        lock (urgent)
        {
            (soon ? urgent : rest).Enqueue(dish);
            Monitor.Pulse(urgent);
        }
    }

    void Work()
    {
        while (true)
        {
            Action? dish;
            lock (urgent)
            {
                while (!urgent.TryDequeue(out dish) && !rest.TryDequeue(out dish)) Monitor.Wait(urgent);
            }
            try { dish(); }
            catch (Exception error) { Log.Error("A sound cannot be made", error); }
        }
    }
}

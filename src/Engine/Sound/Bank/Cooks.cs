namespace Engine.Sound;

/// <summary>
/// The threads that make sounds when they are first needed. They use half of the processor, because most sounds are needed while the game is loading.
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

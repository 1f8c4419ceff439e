namespace Engine;

/// <summary>A value that belongs to one game. When a new game begins in the same process, it is made anew.</summary>
public sealed class PerGame<T>(Func<T> fresh)
{
    readonly Lock making = new();
    T value = default!;
    volatile int game = -1;

    public T Value
    {
        get
        {
            if (game != GameCount.Current) Make();
            return value;
        }
        set
        {
            // In this order, so that no other thread takes the value of the game before for the new one.
            this.value = value;
            game = GameCount.Current;
        }
    }

    /// <summary>Once, although several threads may ask first at the same time.</summary>
    void Make()
    {
        lock (making)
            if (game != GameCount.Current) Value = fresh();
    }
}

static class GameCount
{
    public static int Current { get; private set; }

    public static void Next() => Current++;
}

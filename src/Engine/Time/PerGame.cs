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
            // The value comes first. Otherwise another thread could see the new game's number while the old value is still there.
            this.value = value;
            game = GameCount.Current;
        }
    }

    /// <summary>Several threads may need the value at the same time, and only the first of them makes it.</summary>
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

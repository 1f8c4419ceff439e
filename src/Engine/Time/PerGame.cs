namespace Engine;

/// <summary>A value that belongs to one game. When a new game begins in the same process, it is made anew.</summary>
public sealed class PerGame<T>(Func<T> fresh)
{
    T value = default!;
    int game = -1;

    public T Value
    {
        get
        {
            if (game != GameCount.Current) (game, value) = (GameCount.Current, fresh());
            return value;
        }
        set => (game, this.value) = (GameCount.Current, value);
    }
}

static class GameCount
{
    public static int Current { get; private set; }

    public static void Next() => Current++;
}

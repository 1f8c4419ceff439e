namespace Publisher;

/// <summary>When invented people do something that should stay rare. After each time they wait twice as long, so that nobody is pestered.</summary>
sealed class NowAndThen
{
    const int MostDoublings = 4;

    static readonly TimeSpan first = TimeSpan.FromDays(4);

    public int Times;
    public DateTime Next;

    TimeSpan Pause => first * (1 << Math.Min(Times, MostDoublings));

    /// <summary>False if the waiting has begun already. A time too far in the future was set while the clock was wrong.</summary>
    public bool Begin(DateTime now)
    {
        if (Next != default && Next - now <= Pause) return false;
        Next = now + Pause;
        return true;
    }

    public void Done(DateTime now)
    {
        Times++;
        Next = now + Pause;
    }
}

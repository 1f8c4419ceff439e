namespace Publisher;

/// <summary>
/// Decides when invented people do something that should stay rare. Each pause is twice as long as the one before, so that nobody is pestered.
/// </summary>
sealed class NowAndThen
{
    const int MostDoublings = 4;

    static readonly TimeSpan first = TimeSpan.FromDays(4);

    public int Times;
    public DateTime Next;

    TimeSpan Pause => first * (1 << Math.Min(Times, MostDoublings));

    /// <summary>Begins the first pause. False if a pause is under way. One that is too long was saved while the clock was wrong, and begins anew.</summary>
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

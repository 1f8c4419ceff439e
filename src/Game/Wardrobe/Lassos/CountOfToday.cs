namespace Trovano;

/// <summary>
/// Counts anew each day. The day is kept within the number: where two devices meet, the higher number wins, and yesterday's count must
/// not come back by that.
/// </summary>
public sealed class CountOfToday(string key)
{
    const int Most = 1000;

    readonly CloudInt saved = new(key, PersistenceType.HighestAndLatest);

    static int Today => EventTimer.Instance.GetCurrentDays();

    public int Value
    {
        get => saved.Value / Most == Today ? saved.Value % Most : 0;
        set => saved.Value = Today * Most + Math.Min(value, Most - 1);
    }
}

namespace Trovano;

/// <summary>
/// How often something happened today, behind the day's number: however late an older copy of the game comes from the cloud, today's count
/// is higher than yesterday's.
/// </summary>
public sealed class DailyCount(string key)
{
    const int MostADay = 1000;

    readonly CloudInt saved = new(key, 0, PersistenceType.HighestAndLatest);

    static int Today => EventTimer.Instance.GetCurrentLocalDays();

    public int Value
    {
        get => saved.Value / MostADay == Today ? saved.Value % MostADay : 0;
        set => saved.Value = Today * MostADay + Math.Min(value, MostADay - 1);
    }
}

namespace Trovano;

/// <summary>
/// How often something happened today, behind the day's number: however late an older copy of the game comes from the cloud, today's count
/// is higher than yesterday's.
/// </summary>
/// <param name="isUniversal">Its days begin at the same moment all over the world.</param>
public sealed class DailyCount(string key, bool isUniversal = false)
{
    const int MostADay = 1000;

    readonly CloudInt saved = new(key, 0, PersistenceType.HighestAndLatest);

    int Today => isUniversal ? EventTimer.Instance.GetCurrentDays() : EventTimer.Instance.GetCurrentLocalDays();

    public int Value
    {
        get => EventTimer.IsStill(saved.Value / MostADay, Today) ? saved.Value % MostADay : 0;
        set => saved.Value = (EventTimer.IsStill(saved.Value / MostADay, Today) ? saved.Value / MostADay : Today) * MostADay + Math.Min(value, MostADay - 1);
    }
}

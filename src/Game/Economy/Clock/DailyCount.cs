namespace Trovano;

/// <summary>
/// How often something happened today. The saved number begins with the day, so today's count is always higher than yesterday's, even if
/// the cloud brings an old copy of the saved game.
/// </summary>
/// <param name="isUniversal">True if its days begin at the same moment all over the world.</param>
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

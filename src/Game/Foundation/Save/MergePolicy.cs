namespace Trovano;

/// <summary>
/// Of two copies of a purchase the later one counts, and of two first days the earlier, whichever device was played last. Earlier versions
/// have saved these values under another policy, and copies of different policies never meet.
/// </summary>
static class MergePolicy
{
    public static PersistenceType Of(string key, PersistenceType otherwise) => key switch
    {
        EventTimer.FirstDay => PersistenceType.Lowest,
        EconomyProductRemoveAllAds.Purchased => PersistenceType.Highest,
        PVPDataController.TicketsFrom or PVPDataController.PassBegan or PVPDataController.PassEnds => PersistenceType.HighestAndLatest,
        _ when key.EndsWith(SubscribeManager.Timer, StringComparison.Ordinal) => PersistenceType.HighestAndLatest,
        _ => otherwise,
    };
}

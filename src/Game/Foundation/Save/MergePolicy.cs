namespace Trovano;

/// <summary>
/// Sets the policy of some keys. Of two copies of a purchase the later one counts, and of two first days the earlier one, whichever device was used
/// last. Earlier versions saved these values with another policy, and two copies with different policies are never merged.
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

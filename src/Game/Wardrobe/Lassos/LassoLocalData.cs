namespace Trovano;

/// <summary>What is saved of one lasso.</summary>
public sealed class LassoLocalData(string id, IEnumerable<LassoCoinExchangeTimesData> offers)
{
    /// <summary>Runs that were begun with it while it was locked, and how many the player has got in all, on whichever computer.</summary>
    public readonly CloudCurrencyInt playedTimes = new(id + "PlayedTimes"), ownedTimes = new(id + "OwnedTimes");

    public readonly CloudBool isUnlock = new(id + "IsUnlock", PersistenceType.HighestAndLatest);
    public readonly DailyCount curDayVideoCDIndex = new(id + "CurDayVideoCDIndex", isUniversal: true);

    public readonly Dictionary<string, DailyCount> LassoCoinExchangeTimesDic =
        offers.ToDictionary(static offer => offer.coinId, offer => new DailyCount(id + offer.coinId + "CurDayCoinCDIndex", isUniversal: true));
}

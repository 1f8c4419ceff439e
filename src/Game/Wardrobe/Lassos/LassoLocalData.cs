namespace Trovano;

/// <summary>What is saved about one lasso.</summary>
public sealed class LassoLocalData(string id, IEnumerable<LassoCoinExchangeTimesData> offers)
{
    /// <summary>How many tries of the locked lasso the player has used, and how many he has got in all. Both are added up over his devices.</summary>
    public readonly CloudCurrencyInt playedTimes = new(id + "PlayedTimes"), ownedTimes = new(id + "OwnedTimes");

    public readonly CloudBool isUnlock = new(id + "IsUnlock", PersistenceType.HighestAndLatest);
    public readonly DailyCount curDayVideoCDIndex = new(id + "CurDayVideoCDIndex", isUniversal: true);

    public readonly Dictionary<string, DailyCount> LassoCoinExchangeTimesDic =
        offers.ToDictionary(static offer => offer.coinId, offer => new DailyCount(id + offer.coinId + "CurDayCoinCDIndex", isUniversal: true));
}

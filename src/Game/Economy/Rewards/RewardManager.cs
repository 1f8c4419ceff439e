namespace Trovano;

/// <summary>The one road by which anything is given: whoever pays something out hands it in here as a list.</summary>
public sealed partial class RewardManager : Singleton<RewardManager>
{
    readonly Dictionary<string, RewardInfo> _rewardInfoDict = [];

    /// <summary>The usual handful of coins: a tenth of what one cruise brings, and never less than the base.</summary>
    public float coinPercent = 0.1f, energyPercent = 0.1f;
    public int coinBase = 50, energyBase = 50;

    public int RewardCoin => Math.Max(coinBase, InTens(coinPercent * TourIncome()));
    public int RewardEnergy => Math.Max(energyBase, InTens(energyPercent * ZooManager.Instance.GetTotalEnergyEarnt()));

    static int InTens(float amount) => (int)MathF.Ceiling(amount / 10) * 10;

    /// <summary>Of a usual tour, whoever is aboard now: a film may have doubled them, or a purchase have brought a few guests of its own.</summary>
    internal static int TourIncome()
    {
        var zoo = ZooManager.Instance;
        return zoo.GetFamilyCount(zoo.GetPassengerCountAverage()) * zoo.GetTotalTicketCost(false);
    }

    /// <summary>
    /// The same object for the same id. None for an id that names nothing. Of "lion9|random_animal" it is the first that the player lacks:
    /// ask whenever it is shown or given.
    /// </summary>
    public RewardInfo? GetReward(string rewardId)
    {
        if (rewardId.Contains(RewardInfo.Or)) return RewardInfo.FirstLacked(rewardId);
        if (_rewardInfoDict.TryGetValue(rewardId, out var known)) return known;
        if (RewardInfo.Create(rewardId, rewardId, 1) is not { } reward) return null;
        return _rewardInfoDict[rewardId] = reward;
    }
}

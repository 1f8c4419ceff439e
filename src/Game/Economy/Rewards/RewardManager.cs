namespace Trovano;

/// <summary>Everything that the player is given goes through this class: the code that pays something out hands it over as a list.</summary>
public sealed partial class RewardManager : Singleton<RewardManager>
{
    readonly Dictionary<string, RewardInfo> _rewardInfoDict = [];

    /// <summary>The usual amount of coins in a reward is a tenth of what a cruise earns, and never less than the base. Energy works the same way.</summary>
    public float coinPercent = 0.1f, energyPercent = 0.1f;
    public int coinBase = 50, energyBase = 50;

    public int RewardCoin => Math.Max(coinBase, InTens(coinPercent * TourIncome()));
    public int RewardEnergy => Math.Max(energyBase, InTens(energyPercent * ZooManager.Instance.GetTotalEnergyEarnt()));

    static int InTens(float amount) => (int)MathF.Ceiling(amount / 10) * 10;

    /// <summary>
    /// What an average cruise earns. The visitors who are aboard now don't count, as a film may have doubled them,
    /// or a purchase may have brought others.
    /// </summary>
    internal static int TourIncome()
    {
        var zoo = ZooManager.Instance;
        return zoo.GetFamilyCount(zoo.GetPassengerCountAverage()) * zoo.GetTotalTicketCost(false);
    }

    /// <summary>
    /// Returns the same object for the same id, and null for an unknown id. For "lion9|random_animal" it is the first reward that the
    /// player lacks, so ask again whenever it is shown or given.
    /// </summary>
    public RewardInfo? GetReward(string rewardId)
    {
        if (rewardId.Contains(RewardInfo.Or)) return RewardInfo.FirstLacked(rewardId);
        if (_rewardInfoDict.TryGetValue(rewardId, out var known)) return known;
        if (RewardInfo.Create(rewardId, rewardId, 1) is not { } reward) return null;
        return _rewardInfoDict[rewardId] = reward;
    }
}

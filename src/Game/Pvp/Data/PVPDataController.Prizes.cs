namespace Trovano;

// The prizes of seasons: which were taken, and which stand in the shop.
public sealed partial class PVPDataController
{
    readonly CloudString seasonRewarded = new("PVPDataController_seasonRewarded", PersistenceType.Latest);
    readonly CloudInt _receivedFinalRewards = new("PVPDataController_receivedFinalRewards", PersistenceType.Latest);

    /// <summary>The last season whose place on the leaderboard was paid.</summary>
    public int ReceivedFinalRewards { get => _receivedFinalRewards.Value; set => Keep(_receivedFinalRewards, value); }

    /// <summary>Kept with the prize itself.</summary>
    internal void NoteFinalReward(int seasonId) => _receivedFinalRewards.Value = seasonId;

    static string Tag(int seasonId, int needScore) => $"[{seasonId}_{needScore}]";

    public bool IsRewardClaimed(int seasonId, int needScore) => seasonRewarded.Value.Contains(Tag(seasonId, needScore), StringComparison.Ordinal);

    /// <summary>Kept with the next save, which is that of the prize itself.</summary>
    public void ClaimReward(int seasonId, int needScore)
    {
        if (!IsRewardClaimed(seasonId, needScore)) seasonRewarded.Value += Tag(seasonId, needScore);
    }

    /// <summary>While the guide lasts the shop begins with something for one coin.</summary>
    public IEnumerable<PVPOnlineData.PVPShopItem> ForBeginners(List<PVPOnlineData.PVPShopItem> shelf, string first) => IsTutorialComplete ? shelf
        : shelf.Where(item => item.rewardId != first).Prepend(new() { rewardId = first, coin = 1 });

    /// <summary>Animals and hats that a rank brings stand in the shop, with the rank as their price.</summary>
    public void UpdateRankStore(IEnumerable<PVPScoreRewardData> scoreRewards)
    {
        onlineData.animalList.RemoveAll(static item => item.pvp);
        onlineData.hatList.RemoveAll(static item => item.pvp);
        foreach (var prize in scoreRewards)
            foreach (string id in prize.rewards.Split(','))
            {
                string goods = id.Split(RewardInfo.Or)[0];
                var shelf = RewardInfoUtils.ParseType(goods) switch { RewardType.Animal => onlineData.animalList, RewardType.Hat => onlineData.hatList, _ => null };
                if (shelf is not null && PVPOnlineData.PVPShopItem.Create(goods, PVPOnlineData.PVPShopItem.ByRank + prize.needScore) is { } item) shelf.Add(item);
            }
    }
}

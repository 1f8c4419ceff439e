namespace Trovano;

// The prizes of seasons: which were taken, and which stand in the shop.
public sealed partial class PVPDataController
{
    const int LongestTag = 32;

    readonly CloudString seasonRewarded = new("PVPDataController_seasonRewarded", PersistenceType.Latest);
    readonly CloudInt _receivedFinalRewards = new("PVPDataController_receivedFinalRewards", PersistenceType.Latest);

    /// <summary>The last season whose place on the leaderboard was paid.</summary>
    public int ReceivedFinalRewards { get => _receivedFinalRewards.Value; set => Keep(_receivedFinalRewards, value); }

    /// <summary>Called in the frame in which the prize is given, so that one save holds both.</summary>
    internal void NoteFinalReward(int seasonId) => _receivedFinalRewards.Value = seasonId;

    /// <summary>The flag on the zoo's screen asks all the time, so no text is made for it.</summary>
    public bool IsRewardClaimed(int seasonId, int needScore)
    {
        Span<char> tag = stackalloc char[LongestTag];
        tag.TryWrite($"[{seasonId}_{needScore}]", out int length);
        return seasonRewarded.Value.AsSpan().Contains(tag[..length], StringComparison.Ordinal);
    }

    internal static string NameOfRank(int seasonId, int needScore) => $"{seasonId}_{needScore}";

    public void ClaimReward(int seasonId, int needScore) => ClaimReward(NameOfRank(seasonId, needScore));

    /// <summary>Kept with the next save, which is that of the prize itself.</summary>
    /// <returns>False if it was taken before.</returns>
    internal bool ClaimReward(string rank)
    {
        if (seasonRewarded.Value.Contains($"[{rank}]", StringComparison.Ordinal)) return false;
        seasonRewarded.Value += $"[{rank}]";
        return true;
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

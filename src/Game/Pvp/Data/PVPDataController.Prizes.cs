namespace Trovano;

// Which prizes of seasons the player has taken, and which stand in the shop.
public sealed partial class PVPDataController
{
    const int LongestTag = 32;

    readonly CloudString seasonRewarded = new("PVPDataController_seasonRewarded", PersistenceType.Latest);
    readonly CloudInt _receivedFinalRewards = new("PVPDataController_receivedFinalRewards", PersistenceType.Latest);

    /// <summary>The last season for which the player was paid by his place on the leaderboard.</summary>
    public int ReceivedFinalRewards { get => _receivedFinalRewards.Value; set => Keep(_receivedFinalRewards, value); }

    /// <summary>Called in the frame in which the prize is given, so that one save holds both.</summary>
    internal void NoteFinalReward(int seasonId) => _receivedFinalRewards.Value = seasonId;

    /// <summary>The button on the zoo's screen asks for this all the time, so it allocates nothing.</summary>
    public bool IsRewardClaimed(int seasonId, int needScore)
    {
        Span<char> tag = stackalloc char[LongestTag];
        tag.TryWrite($"[{seasonId}_{needScore}]", out int length);
        return seasonRewarded.Value.AsSpan().Contains(tag[..length], StringComparison.Ordinal);
    }

    internal static string NameOfRank(int seasonId, int needScore) => $"{seasonId}_{needScore}";

    public void ClaimReward(int seasonId, int needScore) => ClaimReward(NameOfRank(seasonId, needScore));

    /// <summary>Does not save: the save of the prize itself includes this.</summary>
    /// <returns>False if the prize was taken before.</returns>
    internal bool ClaimReward(string rank)
    {
        if (seasonRewarded.Value.Contains($"[{rank}]", StringComparison.Ordinal)) return false;
        seasonRewarded.Value += $"[{rank}]";
        return true;
    }

    /// <summary>During the guide the shop begins with something for one coin.</summary>
    public IEnumerable<PVPOnlineData.PVPShopItem> ForBeginners(List<PVPOnlineData.PVPShopItem> shelf, string first) => IsTutorialComplete ? shelf
        : shelf.Where(item => item.rewardId != first).Prepend(new() { rewardId = first, coin = 1 });

    /// <summary>Puts the animals and hats that are prizes of ranks into the shop, with the rank as their price.</summary>
    public void UpdateRankStore(IEnumerable<PVPScoreRewardData> scoreRewards)
    {
        onlineData.animalList.RemoveAll(static item => item.pvp);
        onlineData.hatList.RemoveAll(static item => item.pvp);
        foreach (var prize in scoreRewards)
            foreach (string id in prize.rewards.Split(','))
            {
                string goods = id.Split(RewardInfo.Or)[0];
                var shelf = RewardInfoUtils.ParseType(goods) switch
                {
                    RewardType.Animal => onlineData.animalList,
                    RewardType.Hat => onlineData.hatList,
                    _ => null
                };
                if (shelf is not null && PVPOnlineData.PVPShopItem.Create(goods, PVPOnlineData.PVPShopItem.ByRank + prize.needScore) is { } item)
                    shelf.Add(item);
            }
    }
}

namespace Trovano;

/// <summary>What a product brings: a row of the table "OfferRewards". In place of what the player has already there are badges.</summary>
static class PackGoods
{
    public static List<RewardInfo> Of(string productId) => Named(Ids(productId));

    public static IEnumerable<string> Ids(string productId) => ConfigTable.Rows<OfferPacks.Row>(OfferPacks.Contents).LastOrDefault(row => row.PurchaseId == productId)?.All ?? [];

    public static List<RewardInfo> Named(IEnumerable<string> ids) => RewardManager.Instance.GetRewards([.. ids.Select(static id => id + Otherwise(RewardInfoUtils.ParseType(id)))]);

    static string Otherwise(RewardType type) => InPlaceOf(type) is { Length: > 0 } other ? "|" + other : "";

    /// <summary>What comes in place of something that the player has already; empty where that cannot be.</summary>
    public static string InPlaceOf(RewardType type) => type switch
    {
        RewardType.Animal => "badgex50",
        RewardType.Hat or RewardType.Decoration => "badgex25",
        // About what the same money buys in coins.
        RewardType.UnlockArea => "rewardcoinx60",
        _ => "",
    };
}

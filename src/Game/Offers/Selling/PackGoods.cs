namespace Trovano;

/// <summary>What a product contains: a row of the table "OfferRewards". Badges replace what the player owns already.</summary>
static class PackGoods
{
    public static List<RewardInfo> Of(string productId) => Named(Ids(productId));

    public static IEnumerable<string> Ids(string productId) =>
        ConfigTable.Rows<OfferPacks.Row>(OfferPacks.Contents).LastOrDefault(row => row.PurchaseId == productId)?.All ?? [];

    public static List<RewardInfo> Named(IEnumerable<string> ids) =>
        RewardManager.Instance.GetRewards([.. ids.Select(OrInPlaceOf)]);

    /// <summary>The id, and what replaces it.</summary>
    public static string OrInPlaceOf(string id) => InPlaceOf(RewardInfoUtils.ParseType(id)) is { Length: > 0 } other ? $"{id}|{other}" : id;

    /// <summary>What replaces something that the player owns already; empty for things that he can always use.</summary>
    public static string InPlaceOf(RewardType type) => type switch
    {
        RewardType.Animal => "badgex50",
        RewardType.Hat or RewardType.Decoration => "badgex25",
        // About as many coins as the same money would buy.
        RewardType.UnlockArea => "rewardcoinx25",
        _ => "",
    };
}

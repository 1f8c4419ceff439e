namespace Trovano;

public enum GiftPurchaseType { None, Iap, Coin, Badge }

/// <summary>A gift of an event, which is bought with a test purchase, coins or badges. Purchases are counted for each event apart.</summary>
public sealed class SpecialEventGiftData
{
    const string Table = "Ostrix/Config/SpecialGifts";

    public string id { get; private init; } = "";

    /// <summary>The price of the first purchase; empty if that costs the same as all others.</summary>
    public string frontPurchase { get; private init; } = "";
    public string purchase { get; private init; } = "";
    public bool refreshEveryDay { get; private init; }

    /// <summary>
    /// How often it can be bought: the first in one day, or in all if it does not begin anew with the day; the second
    /// during the whole event. 0 means no limit.
    /// </summary>
    public int limitCount { get; private init; }
    public int limitMax { get; private init; }

    /// <summary>The group of rewards that it gives, and the one that takes its place when an airship cannot grow any more.</summary>
    public string rewardId { get; private init; } = "";
    public string replaceRewardId { get; private init; } = "";
    public bool sellOutHide { get; private init; }

    string key = "";

    // Made when they are first needed, because the table is also read just to see what a pack holds.
    CloudDailyRecord Today => field ??= new(key + "purchaseCount", [0]);
    CloudInt PurchaseCount => field ??= new(key + "purchaseCount", 0, PersistenceType.HighestAndLatest);
    CloudInt AllPurchaseCount => field ??= new(key + "allPurchaseCount", 0, PersistenceType.HighestAndLatest);

    public int BoughtNow => refreshEveryDay ? Today[0] : PurchaseCount.Value;
    public bool CanBuy => (limitCount == 0 || BoughtNow < limitCount) && (limitMax == 0 || AllPurchaseCount.Value < limitMax);
    public int Left => limitCount == 0 ? int.MaxValue : Math.Max(0, limitCount - BoughtNow);

    public string Price => frontPurchase != "" && AllPurchaseCount.Value == 0 ? frontPurchase : purchase;

    public GiftPurchaseType GetPurchaseType() => Price switch
    {
        var price when price.Contains("iap", StringComparison.Ordinal) => GiftPurchaseType.Iap,
        var price when price.Contains("badge", StringComparison.Ordinal) => GiftPurchaseType.Badge,
        _ => GiftPurchaseType.Coin,
    };

    /// <summary>What the player gets for it now.</summary>
    public List<RewardInfo> Rewards
    {
        get
        {
            var usual = RewardManager.Instance.GetRewards(rewardId);
            return replaceRewardId != "" && usual.Exists(static reward => reward.IsMaxLevel()) ? RewardManager.Instance.GetRewards(replaceRewardId) : usual;
        }
    }

    public void Count()
    {
        if (refreshEveryDay) Today[0]++;
        else PurchaseCount.Value++;
        AllPurchaseCount.Value++;
    }

    public static SpecialEventGiftData? Create(string line, string eventId)
    {
        if (line.Trim() == "") return null;
        string[] parts = line.Trim().Split(',');
        string At(int place) => parts.ElementAtOrDefault(place) ?? "";
        return new()
        {
            id = parts[0], frontPurchase = At(1), purchase = At(2), refreshEveryDay = Flag(At(3)), limitCount = OstrixNumbersUtils.ToInt(At(4)),
            limitMax = OstrixNumbersUtils.ToInt(At(5)), rewardId = At(6), sellOutHide = Flag(At(7)), replaceRewardId = At(8),
            key = $"{eventId}_{parts[0]}_",
        };
    }

    static bool Flag(string text) => bool.TryParse(text, out bool on) && on;

    [ContentCheck(Table + ".csv")]
    static void Check(string path)
    {
        string[] groups = [.. ConfigTable.Rows("Ostrix/Config/RewardConfig").Select(static row => row.Split(',')[2])];
        foreach (var row in Content.Lines<Row>(path))
        {
            if (row.Purchase.StartsWith("iap_", StringComparison.Ordinal))
                Content.Require("product", row.Purchase, ConfigTable.Ids("Ostrix/Config/IapConfig"), row);
            else RewardChecks.Require(row.Purchase, row);
            foreach (string reward in (string[])[row.RewardId, row.ReplaceRewardId])
                if (reward != "" && !groups.Contains(reward)) RewardChecks.Require(reward, row);
        }
    }

    sealed record Row
    {
        public required string Id { get; init; }
        public string FrontPurchase { get; init; } = "";
        public required string Purchase { get; init; }
        public bool RefreshEveryDay { get; init; }
        public int LimitCount { get; init; }
        public int LimitMax { get; init; }
        public required string RewardId { get; init; }
        public bool SellOutHide { get; init; }
        public string ReplaceRewardId { get; init; } = "";
    }
}

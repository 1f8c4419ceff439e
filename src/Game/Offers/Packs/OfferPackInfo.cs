namespace Trovano;

/// <summary>Several things for one price, for a few days: a row of the table "OfferPacks".</summary>
public class OfferPackInfo
{
    static readonly RewardType[] ownable = [RewardType.Animal, RewardType.UnlockArea, RewardType.Hat, RewardType.Decoration, RewardType.PvpAvatar];

    CloudBool bought = null!;
    CloudInt? _curDay, _curBuyCount;

    /// <summary>The product's id, and the table's own if the publisher sells the pack under another one.</summary>
    public string purchaseId = "", beReplacedPurchaseId = "";
    public string titleKey = "", descKey = "", iconPath = "", labelKey = "", percent = "";
    public SaleMode mode;

    /// <summary>The pack's place among the others, and when its sale begins and ends.</summary>
    public int index;
    public long startTime, endTime;

    /// <summary>How many the player can buy in a day; 0 means no limit.</summary>
    public int limitNum;

    /// <summary>The pack's place in the chain of offers, from 1 on; 0 if it belongs to no chain.</summary>
    public int buyOrder;

    public bool isRepeated;

    /// <summary>True in a chain if the pack before this one has to be bought first.</summary>
    public bool IsClock;

    public List<RewardInfo> Rewards { get; private set; } = [];

    /// <summary>If the pack is a single thing that costs less, it has the name of that thing.</summary>
    public string Title => Rewards is [var thing] && !thing.IsCountable() ? RewardManager.Instance.Describe(thing) : Texts.Get(titleKey);

    /// <summary>Null for a line without an id, or with too few fields.</summary>
    public static OfferPackInfo? Create(int idx, string data)
    {
        if (Content.Row<Row>(data) is not { } row) return null;
        var pack = new OfferPackInfo
        {
            purchaseId = row.PurchaseId, index = idx, titleKey = row.TitleKey, descKey = row.DescKey, iconPath = row.IconPath, labelKey = row.LabelKey,
            mode = Enum.TryParse(row.Mode, ignoreCase: true, out SaleMode mode) ? mode : SaleMode.None,
            isRepeated = row.IsRepeated > 0, limitNum = row.LimitNum, buyOrder = row.BuyOrder,
        };
        pack.bought = new("OfferPacks_" + pack.purchaseId, false, pack.isRepeated ? PersistenceType.HighestAndLatest : PersistenceType.Highest);
        if (pack.limitNum <= 0) return pack;
        pack._curDay = new(pack.purchaseId + "_CurDay", 0, PersistenceType.Highest);
        pack._curBuyCount = new(pack.purchaseId + "_curBuyCount", 0, PersistenceType.HighestAndLatest);
        return pack;
    }

    internal sealed record Row([Filled] string PurchaseId, string Mode, string TitleKey, string DescKey = "", string IconPath = "", string ExtraIconPath = "",
        string LabelKey = "", int IsRepeated = 0, int LimitNum = 0, int BuyOrder = 0);

    internal void Holds(IEnumerable<RewardInfo> rewards) => Rewards = [.. rewards];

    public bool IsBought => bought.Value;
    public bool IsBuyOrder() => buyOrder != 0;
    public bool HasRewardType(RewardType type) => Rewards.Exists(reward => reward.Type == type);
    public int GetRewardCount(RewardType type) => Rewards.Where(reward => reward.Type == type).Sum(static reward => reward.RewardCount);

    /// <summary>Whether the pack still contains something that the player lacks.</summary>
    public virtual bool IsActive()
    {
        if (EconomyManager.Instance.IsUnlockEpicAnimal(purchaseId) || EconomyManager.Instance.IsPurchasedRemoveAd(purchaseId)) return false;
        if (PaymentUtils.IsUnlockAreaCombination(purchaseId)) return !UnlockAreaManager.Instance.IsUnlockOrPurchasedAllArea(Rewards);
        int things = 0, owned = 0;
        foreach (var reward in Rewards)
        {
            if (Array.IndexOf(ownable, reward.Type) < 0) continue;
            things++;
            if (!reward.IsOwn()) continue;
            if (reward.Type == RewardType.UnlockArea) return false;
            owned++;
        }
        return (things == 0 || owned < things) && !bought.Value;
    }

    public int AvailablePurchaseNum => limitNum - (_curBuyCount?.Value ?? 0);

    /// <summary>Whether the player can still buy one today. Each day begins to count from 0.</summary>
    public bool IsCanPurchase()
    {
        if (_curDay is null || _curBuyCount is null) return true;
        int today = EventTimer.Instance.GetCurrentLocalDays();
        // The clock was ahead, and nobody has to wait until the calendar has caught up. A traveller's local day goes back by two at most.
        if (_curDay.Value > today + 2) _curDay.Reset();
        if (_curDay.Value < today) (_curDay.Value, _curBuyCount.Value) = (today, 0);
        return AvailablePurchaseNum > 0;
    }

    /// <summary>Does not save: the caller has to.</summary>
    internal void CountPurchase()
    {
        if (_curBuyCount is { } count) count.Value++;
        if (!isRepeated) bought.Value = true;
    }
}

using Names = Trovano.NewUserGiftConstants;

namespace Trovano;

/// <summary>
/// Gifts that appear when the ship has grown, each with an animal that is sold nowhere else. All that are on offer are
/// pages of one window, the newest first.
/// </summary>
public sealed class NewUserGiftManager : Singleton<NewUserGiftManager>
{
    const string OnePrice = "iap_sale_newuser_gift7", OtherPrice = "iap_sale_newuser_gift8";

    readonly CloudInt _pushCount = new("NewUserGiftManager_pushCount", 0, PersistenceType.HighestAndLatest);
    readonly GameWindow window = new("PackWindow");
    readonly List<NewUserGiftItemInfo> giftItems = [];

    NewUserGiftItemInfo[] giftIaps = [];
    NewUserGiftOnlineData record = new();
    int levelSeen = -1;

    public override void OnCreate()
    {
        record = OnlineParameter.Record<NewUserGiftOnlineData>(OnlineParameConstants.NEW_USER_GIFT);
        giftIaps = Content.Read<NewUserGiftItemInfo[]>(NewUserGiftItemInfo.File);
        foreach (var gift in giftIaps)
        {
            if (Array.Find(record.Data, own => own.productId == gift.ProductId) is not { } own) continue;
            (gift.TimeCountDown, gift.IsClosed) = (own.time >= 1 ? own.time : gift.TimeCountDown, own.isClosed);
        }
        HomeButtons.Add(new("StarterGift", HomePlace.HubWhile, 4, "giftGold")
        {
            Shown = IsOnShow, IsNew = HasUnseen, SecondsLeft = GetRemainingTime, Click = OnButtonClick
        });
    }

    bool IsForThisPlayer => record.IsEnable() && !npsManager.Instance.IsActive && !EconomyManager.Instance.GetProductPurchased(EconomyProductId.RemoveAllAds);

    /// <summary>
    /// Called when the zoo shows its buttons. The time of a gift only begins when the player can see it, the ship has grown
    /// enough, and the gift's animal has a place.
    /// </summary>
    bool IsOnShow()
    {
        if (!IsForThisPlayer) return false;
        int level = ZooAirshipUpgradeManager.Instance.GetUserLevel();
        if (level != levelSeen || Array.Exists(giftIaps, static gift => !gift.HasBegun && gift.MayBegin))
        {
            ActiveGift(all: level != levelSeen && levelSeen >= 0 && level >= record.Level);
            levelSeen = level;
        }
        return GetRemainingTime() > 0;
    }

    /// <summary>When a new gift begins, those that the player has missed before it come back for as long.</summary>
    /// <param name="all">True to bring them back without a new gift, too.</param>
    void ActiveGift(bool all)
    {
        giftItems.Clear();
        foreach (var gift in giftIaps.Reverse())
        {
            if (gift.MayBegin && (!gift.HasBegun || all && gift.GetRemainingTime() <= 0))
            {
                gift.startTime();
                all = true;
            }
            if (!gift.isPurchased() && gift.GetRemainingTime() > 0) giftItems.Add(gift);
        }
        // These two are the same gift at different prices. Only one is shown, and a player who has paid for one is not offered the other.
        bool isSoldForOne = IsPurchased(OnePrice), isSoldForOther = IsPurchased(OtherPrice);
        if (isSoldForOne || giftItems.Exists(static gift => gift.ProductId == OnePrice)) giftItems.RemoveAll(static gift => gift.ProductId == OtherPrice);
        if (isSoldForOther) giftItems.RemoveAll(static gift => gift.ProductId == OnePrice);
    }

    bool IsPurchased(string productId) => Array.Exists(giftIaps, gift => gift.ProductId == productId && gift.isPurchased());

    /// <summary>The time of the gift that stays longest. Called all the time, so it makes no list.</summary>
    public int GetRemainingTime()
    {
        int longest = 0;
        foreach (var gift in giftItems) longest = Math.Max(longest, gift.isPurchased() ? 0 : gift.GetRemainingTime());
        return longest;
    }

    void OnButtonClick()
    {
        ShowNewUserUI();
        Report.Event(Names.NEW_USER_GIFT, (Names.NEW_USER_GIFT_BUTTON, "click"));
    }

    public void ShowNewUserUI()
    {
        if (!IsOnShow()) return;
        foreach (var gift in giftItems) gift.IsNew = false;
        window.Open<PackWindow>()?.Show(() => [.. giftItems.Where(static gift => !gift.isPurchased()).Select(Page)]);
    }

    static PackForSale Page(NewUserGiftItemInfo gift) => ShopDetails.Of(gift.ProductId) with
    {
        SecondsLeft = gift.GetRemainingTime,
        Seen = () => Report.Event(Names.NEW_USER_GIFT, (Names.NEW_USER_GIFT_PUSH, gift.ProductId)),
    };

    /// <summary>Whether there is a gift that the player has not looked at yet.</summary>
    bool HasUnseen() => giftItems.Exists(static gift => gift.IsNew && !gift.isPurchased());

    public bool IsCanPush() => IsOnShow() && _pushCount.Value < record.PushCount && HasUnseen();

    public Steps PopupQueue()
    {
        _pushCount.Value++;
        ShowNewUserUI();
        while (window.IsOpen) yield return NextFrame;
    }

    /// <summary>False if this id is none of the gifts. A gift that was paid for is given, whatever the clock says.</summary>
    internal bool Give(string productId)
    {
        if (Array.Find(giftIaps, gift => gift.ProductId == productId) is not { } gift) return false;
        gift.getRewards();
        ActiveGift(all: false);
        return true;
    }

    public static void ResetPushCount() => Existing?._pushCount.Value = 0;
}

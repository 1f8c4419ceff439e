using Names = Trovano.NewUserGiftConstants;

namespace Trovano;

/// <summary>When the ship has grown, an animal waits on a podium that nobody else sells. All that run are pages of one window, the newest first.</summary>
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
        HomeButtons.Add(new("StarterGift", HomePlace.HubWhile, 4, "giftGold") { Shown = IsOnShow, SecondsLeft = GetRemainingTime, Click = OnButtonClick });
    }

    bool IsForThisPlayer => record.IsEnable() && !npsManager.Instance.IsActive && !EconomyManager.Instance.GetProductPurchased(EconomyProductId.RemoveAllAds);

    /// <summary>The zoo asks for it. A gift's time begins when the player can see it: not before, and only when the ship has grown and its animal has a home.</summary>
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

    /// <summary>A gift that begins brings back for as long those that were missed before it.</summary>
    /// <param name="all">Also without a new one.</param>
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
        // They are one gift: only one of its prices is shown, and whoever has paid the one is not asked for the other.
        bool isSoldForOne = IsPurchased(OnePrice), isSoldForOther = IsPurchased(OtherPrice);
        if (isSoldForOne || giftItems.Exists(static gift => gift.ProductId == OnePrice)) giftItems.RemoveAll(static gift => gift.ProductId == OtherPrice);
        if (isSoldForOther) giftItems.RemoveAll(static gift => gift.ProductId == OnePrice);
    }

    bool IsPurchased(string productId) => Array.Exists(giftIaps, gift => gift.ProductId == productId && gift.isPurchased());

    /// <summary>Of the one that stays longest. Asked all the time, so without any list.</summary>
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
        if (IsOnShow()) window.Open<PackWindow>()?.Show(() => [.. giftItems.Where(static gift => !gift.isPurchased()).Select(Page)]);
    }

    static PackForSale Page(NewUserGiftItemInfo gift) => ShopDetails.Of(gift.ProductId) with
    {
        SecondsLeft = gift.GetRemainingTime,
        Seen = () =>
        {
            gift.IsNew = false;
            Report.Event(Names.NEW_USER_GIFT, (Names.NEW_USER_GIFT_PUSH, gift.ProductId));
        },
    };

    /// <summary>One has come that the player has not looked at.</summary>
    public bool IsCanPush() => IsOnShow() && _pushCount.Value < record.PushCount && giftItems.Exists(static gift => gift.IsNew && !gift.isPurchased());

    public Steps PopupQueue()
    {
        _pushCount.Value++;
        ShowNewUserUI();
        while (window.IsOpen) yield return NextFrame;
    }

    /// <summary>False for an id that is none of the gifts. Whatever the clock says, paid is paid.</summary>
    internal bool Give(string productId)
    {
        if (Array.Find(giftIaps, gift => gift.ProductId == productId) is not { } gift) return false;
        gift.getRewards();
        ActiveGift(all: false);
        return true;
    }

    public static void ResetPushCount() => Existing?._pushCount.Value = 0;
}

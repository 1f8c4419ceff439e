using System.Globalization;
using Names = Trovano.ThinkingDataRechargeGiftConstants;

namespace Trovano;

/// <summary>When the player's play money is full again, one purchase that is large enough brings an extra gift. He takes it in its window.</summary>
public sealed class RechargeGiftManager : Singleton<RechargeGiftManager>
{
    const string Source = "RechargeGift", Prefix = "RechargeGiftDataController_";

    /// <summary>With a price below this, any purchase counts.</summary>
    const double defaultPrice = 0.05;

    /// <summary>What the player has spent in the present period: the sum, and the largest purchase.</summary>
    readonly CloudDouble rechargeMoney = new(Prefix + "rechargeMoney", 0, PersistenceType.HighestAndLatest),
        singleMoney = new(Prefix + "singleMoney", 0, PersistenceType.HighestAndLatest);

    /// <summary>The period that these two belong to, and the one whose gift was taken last.</summary>
    readonly CloudString startDate = new(Prefix + "startDate", PersistenceType.Latest), rewardDate = new(Prefix + "rewardDate", PersistenceType.Latest);

    /// <summary>The record of a gift that the player has earned and not taken; empty if there is none.</summary>
    readonly CloudString prevOnlineParam = new(Prefix + "prevOnlineParam", PersistenceType.Latest);
    readonly GameWindow window = new("PackWindow");

    List<RechargeGiftRewardInfo> rewardConfig = [], rewardInfos = [];
    RechargeGiftOnlineData onlineData = new();
    double price, lookedAt = double.NegativeInfinity;
    bool isAllOwn;
    string displayPrice = "";

    /// <summary>True if the shop was opened from the gift's own window.</summary>
    public bool isRechargeToShopBuy;

    public override void OnCreate()
    {
        onlineData = OnlineParameter.Record<RechargeGiftOnlineData>(OnlineParameConstants.RECHARGE_DATA);
        rewardConfig = RechargeGiftRewardInfo.LoadConfig();
        rewardInfos = Resolve(onlineData);
        OstrixEventManager.Instance.Register(OstrixEventKey.UPDATE_CURRENCY, this, _ => UpdatePrice());
        HomeButtons.Add(new("TopUpGift", HomePlace.HubWhile, 7, "chest")
        {
            Activity = ActivityType.RechargeGift, Shown = () => IsEnable() || IsRunning && IsCanReward(),
            ToTake = () => IsCanReward() ? 1 : 0, SecondsLeft = GetRemindSeconds, Version = GetVersion,
            Click = () =>
            {
                Show();
                Report.Event(Names.EVENT_RECHARGE_GIFT_EVENT, (Names.PK_RECHARGE_HOME_CLICK, 1));
            },
        });
    }

    public override void OnStart() => UpdatePrice();

    List<RechargeGiftRewardInfo> Resolve(RechargeGiftOnlineData period)
    {
        var infos = new List<RechargeGiftRewardInfo>();
        foreach (string[] entry in period.RewardList.Select(static entry => entry.Split('x')))
            if (rewardConfig.Find(info => info.RewardId == entry[0]) is { } known)
                infos.Add(known.Times(OstrixNumbersUtils.ToInt(entry.ElementAtOrDefault(1))));
        return infos;
    }

    /// <summary>Sets the price in the player's currency. A new period begins to count from 0.</summary>
    void UpdatePrice()
    {
        var money = VipManager.Instance.vipExpData;
        price = onlineData.SpecialCurrency != "" && onlineData.SpecialCurrency == money.GetCurrentCurrency()
            ? onlineData.SpecialPrice : money.GetVipExp(onlineData.Price);
        displayPrice = string.Format(CultureInfo.InvariantCulture, money.GetCurrencyCharStr(), price);
        if (startDate.Value == onlineData.DateValue) return;
        startDate.Value = onlineData.DateValue;
        singleMoney.Value = rechargeMoney.Value = 0;
        Cloud.Provider.Storage.Save();
    }

    /// <summary>Whether purchases count. This includes the purchase that removes all adverts, although nothing is offered to the player after it.</summary>
    bool IsRunning => rewardInfos.Count > 0 && onlineData.IsEnable() && !IsRewarded && !IsAllOwn;

    public bool IsEnable() => IsRunning && !npsManager.Instance.IsActive && !EconomyManager.Instance.GetProductPurchased(EconomyProductId.RemoveAllAds);

    public int GetRemindSeconds() => onlineData.GetRemindSeconds();
    public string GetVersion() => onlineData.endTimeStr;

    bool IsRewarded => rewardDate.Value == startDate.Value;

    /// <summary>The zoo's screen asks for this twice a second. Looking through all hats and animals allocates memory, so it is done once a minute.</summary>
    bool IsAllOwn
    {
        get
        {
            const int seconds = 60;
            if (Time.Real < lookedAt + seconds) return isAllOwn;
            lookedAt = Time.Real;
            return isAllOwn = rewardInfos.TrueForAll(static info => info.IsOwn());
        }
    }

    /// <summary>A single purchase has to be large enough; their sum does not count.</summary>
    public bool IsCanReward() =>
        !IsRewarded && !IsAllOwn && (price > defaultPrice ? singleMoney.Value >= price : price < defaultPrice && singleMoney.Value > 0);

    /// <summary>Called after each purchase.</summary>
    public void UpdateRechargeData(ProductData product)
    {
        if (IsRunning)
        {
            rechargeMoney.Value += product.price;
            singleMoney.Value = Math.Max(singleMoney.Value, Math.Round(product.price, 2));
            if (IsCanReward()) prevOnlineParam.Value = onlineData.GetSaveValue();
        }
        HomeButtons.Refresh();
        OstrixEventManager.Instance.PostNotify(OstrixEventKey.RECHARGE_DATA_CHANGE);
        if (isRechargeToShopBuy) Report.Event(Names.EVENT_RECHARGE_GIFT_EVENT, (Names.PK_RECHARGE_GIFT_BUY, product.productId));
    }

    public void Show()
    {
        bool isEarned = IsCanReward();
        window.Open<PackWindow>()?.Show(new PackForSale("", Texts.Get("homeTopUpGift"),
            [.. rewardInfos.SelectMany(static info => info.Inner).Select(static reward => reward.ForNow())])
        {
            SecondsLeft = GetRemindSeconds,
            Words = isEarned ? Texts.Get("extraGiftEarned") : Texts.Format("rechargeRewards_tips_amount", Money.Local(displayPrice)),
            Way = isEarned ? ("takeGift", RewardRechargeGift) : ("shop", GoShop),
        });
        Report.Event(Names.EVENT_RECHARGE_GIFT_EVENT, (Names.PK_RECHARGE_DISPLAY, 1));
    }

    void GoShop()
    {
        UIController.Instance.ShowShop();
        isRechargeToShopBuy = true;
        Report.Event(Names.EVENT_RECHARGE_GIFT_EVENT, (Names.PK_GO_STORE_CLICK, 1));
    }

    public void RewardRechargeGift()
    {
        if (!IsCanReward()) return;
        (rewardDate.Value, prevOnlineParam.Value) = (startDate.Value, "");
        RewardManager.Instance.HandleRewards(Source, [.. rewardInfos.SelectMany(static info => info.Inner)], null);
        HomeButtons.Refresh();
        Report.Event(Names.EVENT_RECHARGE_GIFT_EVENT, (Names.PK_GET_REWARD, 1));
    }

    /// <summary>Gives a gift that was earned, but not taken before its period was over.</summary>
    public Steps PayExpired()
    {
        var past = RechargeGiftOnlineData.LoadFormData(prevOnlineParam.Value);
        if (prevOnlineParam.Value == "" || past.IsEnable()) yield break;
        prevOnlineParam.Value = "";
        // If the player turns his clock back, the gift counts as taken.
        if (past.DateValue == startDate.Value) rewardDate.Value = past.DateValue;
        yield return All(RewardManager.Instance.ProcessHandleRewards(Source,
            [.. Resolve(past).SelectMany(static info => info.Inner)], useRewardUI: true, showAni: false, null));
    }
}

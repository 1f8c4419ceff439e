using Names = Trovano.NewUserDailyOfferConstants;

namespace Trovano;

/// <summary>For a week, new players are offered a deal that is bought once and pays on several days.</summary>
public sealed partial class NewUserDailyOfferManager : Singleton<NewUserDailyOfferManager>
{
    public const string IAP_NEWBIE_OFFER_ID = "iap_newbie_offer";
    const int Lasts = 7 * SecondsIn.Day;

    readonly OwnTime time = new("NewUserDailyOffer_start", "NewUserDailyOffer_length");
    readonly CloudBool offerPurchased = new("OfferPurchased_iap_newbie_offer", false, PersistenceType.Highest);

    /// <summary>The window opens by itself only once. After that the player knows its button.</summary>
    readonly CloudBool hasGreeted = new("NewUserDailyOffer_hasGreeted", false, PersistenceType.Highest);
    readonly GameWindow single = new("PackWindow"), daily = new("NewUserDailyOffer/NewUserDailyOfferMainUI");

    /// <summary>Keeps the deal that the player has bought, whatever the publisher sells by now. Developers can set these values, too.</summary>
    public readonly CloudBool ABTestForceOffer = new("NewUserDailyOfferManager_ABTestForced", false, PersistenceType.Latest);
    public readonly CloudInt ABTestForceOfferValue = new("NewUserDailyOfferManager_ABTestForced_Value", 0, PersistenceType.Latest);
    public readonly CloudBool NewbieOfferForceEnable = new("NewUserDailyOfferManager_NewbieOfferForceEnabled", false, PersistenceType.Latest);

    NewUserDailyOfferOnlineData record = new();
    NewUserDailyOfferContainerData[] deals = [];

    public override void OnCreate()
    {
        deals = Content.Read<NewUserDailyOfferContainerData[]>(NewUserDailyOfferContainerData.File);
        RefreshDataFromOnlineParameterData();
        HomeButtons.Add(new("DailyOffer", HomePlace.HubWhile, 5, "backpack")
        {
            Shown = IsOnShow, Version = static () => "1", SecondsLeft = () => offerPurchased.Value ? 0 : time.SecondsLeft, Click = Show
        });
        OstrixEventManager.Instance.Register(OstrixEventKey.NEW_USER_DAILY_OFFER, this, ShowInterstitial);
    }

    public void RefreshDataFromOnlineParameterData() =>
        record = OnlineParameter.Record<NewUserDailyOfferOnlineData>(OnlineParameConstants.NEW_USER_DAILY_OFFER);

    int Index => ABTestForceOffer.Value ? ABTestForceOfferValue.Value : record.purchasableOfferIndex;

    /// <summary>
    /// The deal that is on sale, or that the player has bought. The publisher may name one that this version
    /// does not have; then it is the first.
    /// </summary>
    internal NewUserDailyOfferContainerData Deal => deals[(uint)Index < (uint)deals.Length ? Index : 0];

    /// <summary>What a deal with a single day gives. Empty for all others, as their page tells what each day gives.</summary>
    internal IReadOnlyList<RewardInfo> AtOnce(string productId) =>
        Array.Find(deals, deal => deal.ProductId == productId)?.OfferData is [var all] ? PackGoods.Named(all.All) : [];

    internal bool OfferPurchased => offerPurchased.Value;

    bool IsForThisPlayer => !npsManager.Instance.IsActive && !EconomyManager.Instance.GetProductPurchased(EconomyProductId.RemoveAllAds);

    /// <summary>
    /// Called when the zoo shows its buttons. The first time that the player can see this one, its week begins. After a purchase the
    /// button stays until the last day is paid.
    /// </summary>
    bool IsOnShow()
    {
        if (offerPurchased.Value) return !Deal.AllRewardsRedeemed();
        if (!IsForThisPlayer || !record.IsEnable() && !NewbieOfferForceEnable.Value) return false;
        if (!time.HasBegun) time.Begin(Lasts);
        return time.SecondsLeft > 0;
    }

    public bool IsAvailable() => TutorialController.Instance.IsComplete && !offerPurchased.Value && IsOnShow();

    public bool IsCanPush() => !hasGreeted.Value && IsAvailable();

    public Steps PopupQueue()
    {
        hasGreeted.Value = true;
        Show();
        while (single.IsOpen || daily.IsOpen) yield return NextFrame;
    }

    void ShowInterstitial(EventData? data)
    {
        if (IsAvailable()) Show();
    }

    public void Show()
    {
        if (!IsOnShow()) return;
        if (Deal.OfferData.Length == 1)
            single.Open<PackWindow>()?.Show(ShopDetails.Of(Deal.ProductId) with { SecondsLeft = () => time.SecondsLeft });
        else daily.Open();
        if (!offerPurchased.Value) CustomEvent(Names.NEW_USER_DAILY_OFFER_DISPLAY);
    }

    void CustomEvent(string what) =>
        Report.Event(Names.NEW_USER_DAILY_OFFER, (what, Deal == deals[0] ? Names.NEW_USER_DAILY_OFFER_AB_TEST_ALL : Names.NEW_USER_DAILY_OFFER_AB_TEST_DAILY));
}

using Names = Trovano.NewUserDailyOfferConstants;

namespace Trovano;

/// <summary>For a week new keepers are offered a deal that is bought once and pays for several days.</summary>
public sealed partial class NewUserDailyOfferManager : Singleton<NewUserDailyOfferManager>
{
    public const string IAP_NEWBIE_OFFER_ID = "iap_newbie_offer";
    const int Lasts = 7 * SecondsIn.Day;

    readonly OwnTime time = new("NewUserDailyOffer_start", "NewUserDailyOffer_length");
    readonly CloudBool offerPurchased = new("OfferPurchased_iap_newbie_offer", false, PersistenceType.Highest);
    readonly GameWindow single = new("PackWindow"), daily = new("NewUserDailyOffer/NewUserDailyOfferMainUI");

    /// <summary>Whoever has bought one keeps it, whatever the publisher sells by now. Developers set these as well.</summary>
    public readonly CloudBool ABTestForceOffer = new("NewUserDailyOfferManager_ABTestForced", false, PersistenceType.Latest);
    public readonly CloudInt ABTestForceOfferValue = new("NewUserDailyOfferManager_ABTestForced_Value", 0, PersistenceType.Latest);
    public readonly CloudBool NewbieOfferForceEnable = new("NewUserDailyOfferManager_NewbieOfferForceEnabled", false, PersistenceType.Latest);

    NewUserDailyOfferOnlineData record = new();
    NewUserDailyOfferContainerData[] deals = [];

    public override void OnCreate()
    {
        deals = Content.Read<NewUserDailyOfferContainerData[]>(NewUserDailyOfferContainerData.File);
        RefreshDataFromOnlineParameterData();
        HomeButtons.Add(new("DailyOffer", HomePlace.HubWhile, 5, "backpack") { Shown = IsOnShow, SecondsLeft = () => offerPurchased.Value ? 0 : time.SecondsLeft, Click = Show });
        OstrixEventManager.Instance.Register(OstrixEventKey.NEW_USER_DAILY_OFFER, this, ShowInterstitial);
    }

    public void RefreshDataFromOnlineParameterData() => record = OnlineParameter.Record<NewUserDailyOfferOnlineData>(OnlineParameConstants.NEW_USER_DAILY_OFFER);

    int Index => ABTestForceOffer.Value ? ABTestForceOfferValue.Value : record.purchasableOfferIndex;

    /// <summary>The one on sale, or the one that was bought. The publisher may name one that this game does not have.</summary>
    internal NewUserDailyOfferContainerData Deal => deals[(uint)Index < (uint)deals.Length ? Index : 0];

    /// <summary>All of a deal with a single day. Of others the page tells what each day brings.</summary>
    internal IReadOnlyList<RewardInfo> AtOnce(string productId) => Array.Find(deals, deal => deal.ProductId == productId)?.OfferData is [var all] ? PackGoods.Named(all.All) : [];

    internal bool OfferPurchased => offerPurchased.Value;

    bool IsForThisPlayer => !npsManager.Instance.IsActive && !EconomyManager.Instance.GetProductPurchased(EconomyProductId.RemoveAllAds);

    /// <summary>The zoo asks for it: from now on the player can see the button, and its week runs. What was bought stays until its last day.</summary>
    bool IsOnShow()
    {
        if (offerPurchased.Value) return !Deal.AllRewardsRedeemed();
        if (!IsForThisPlayer || !record.IsEnable() && !NewbieOfferForceEnable.Value) return false;
        if (!time.HasBegun) time.Begin(Lasts);
        return time.SecondsLeft > 0;
    }

    public bool IsAvailable() => TutorialController.Instance.IsComplete && !offerPurchased.Value && IsOnShow();

    public Steps PopupQueue()
    {
        if (!IsAvailable() || !PushedPopups.TakeTurnToSell()) yield break;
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

    void CustomEvent(string what) => Report.Event(Names.NEW_USER_DAILY_OFFER, (what, Deal == deals[0] ? Names.NEW_USER_DAILY_OFFER_AB_TEST_ALL : Names.NEW_USER_DAILY_OFFER_AB_TEST_DAILY));
}

namespace Trovano;

/// <summary>On some weekends there is a special sale: a few products that are gone on Monday.</summary>
public sealed class SpecialSaleController : Singleton<SpecialSaleController>
{
    readonly GameWindow window = new("PackWindow");

    OnlineSpecialSaleData _onLineSaleData = new();

    public SpecialSalePack? salePack { get; private set; }
    public SpecialSalePackData? activePackData => salePack?.activePackData;

    public override void OnCreate()
    {
        _onLineSaleData = OnlineSpecialSaleData.Create();
        foreach (string key in (string[])[OstrixEventKey.IAP_PAY_CHANGE, OstrixEventKey.ANIMAL_DATA_CHANGE,
            OstrixEventKey.MAP_UPGRADE, OstrixEventKey.SPECIAL_SALE_DATA_CHANGE])
            OstrixEventManager.Instance.Register(key, this, OnDataChange);
        OstrixEventManager.Instance.Register(OstrixEventKey.SPECIAL_SALE_SHOW_MAIN_UI, this, _ => Show());
        HomeButtons.Add(new("Sale", HomePlace.HubWhile, 8, "coinsSack")
        {
            Activity = ActivityType.SpecialSale, Shown = IsOnShow, Version = () => version, Click = Show,
            SecondsLeft = () => isOpen ? activePackData!.SecondsLeft : 0, SecondsAway = () => isOpen ? 0 : activePackData?.SecondsLeft ?? 0,
        });
    }

    /// <summary>Done here and not in OnCreate, because the products ask other managers whether they make sense.</summary>
    public override void OnStart()
    {
        salePack = new(_onLineSaleData, IsActive());
        UpdatePackData();
    }

    public bool IsActive() => _onLineSaleData.IsEnable() && !npsManager.Instance.IsActive;
    public bool EnableNewTitle() => _onLineSaleData.enableNewTitle;

    /// <summary>
    /// The end of the present opening, so that the button counts as new again with the next one. Empty while nothing is sold. The text is only made
    /// once for each opening.
    /// </summary>
    string version = "";
    SpecialSalePackData? seen;

    /// <summary>When the next opening begins, or the present one ends. This may happen while the player is in his zoo.</summary>
    long nextChange;

    /// <summary>Whether there is something to buy. If not, the button shows when there will be.</summary>
    bool isOpen;

    bool IsOnShow()
    {
        if (salePack is null) return false;
        if (EventTimer.Instance.GetCurrTimeLocal() >= nextChange) UpdatePackData();
        var sells = isOpen ? activePackData : null;
        if (seen != sells) (seen, version) = (sells, $"{sells?.EndTime}");
        return (isOpen || salePack.OpensAgain) && !EconomyManager.Instance.GetProductPurchased(EconomyProductId.RemoveAllAds);
    }

    internal bool Sells(string productId) =>
        isOpen && activePackData!.specialSaleDatas.Any(pack => pack.purchaseId == productId && pack.IsActive());

    void OnDataChange(EventData? data) => UpdatePackData();

    /// <summary>Does nothing during a ride.</summary>
    public void UpdatePackData()
    {
        if (salePack is null || GM.Instance.gameState == GameState.Game) return;
        salePack.RefreshPackData();
        nextChange = salePack.ChangesAfter(EventTimer.Instance.GetCurrTimeLocal());
        isOpen = activePackData?.IsActive() == true;
        OstrixEventManager.Instance.PostNotify(OstrixEventKey.SPECIAL_SALE_DATA_UPDATE);
    }

    /// <summary>If nothing is left to buy, the window tells when there will be something again.</summary>
    public void Show() => window.Open<PackWindow>()?.Show(() =>
    {
        UpdatePackData();
        return isOpen ? [.. Stalls(activePackData!)] : salePack?.OpensAgain == true ? [Pause(activePackData!)] : [];
    });

    IEnumerable<PackForSale> Stalls(SpecialSalePackData open) => open.specialSaleDatas.Where(static pack => pack.IsActive()).Select(pack =>
        ShopDetails.Of(pack.purchaseId, OfferPackType.SpecialSale) with { Sale = Texts.Get(Title), SecondsLeft = () => open.SecondsLeft });

    PackForSale Pause(SpecialSalePackData pause) => new("", Texts.Get(Title), [])
    {
        Words = Texts.Get("megaBundle_CountDown"), SecondsLeft = () => pause.SecondsLeft, Way = ("ok", static () => { }),
    };

    string Title => EnableNewTitle() ? "megaBundle_Title_Regular" : "megaBundle_Title";

    /// <summary>False if this product does not belong to the special sale.</summary>
    internal bool Give(Purchase purchase) => salePack?.FindPaid(purchase.Id)?.Give(purchase) == true;
}

namespace Trovano;

/// <summary>Now and then a weekend brings a sale: a few stalls that are gone on Monday.</summary>
public sealed class SpecialSaleController : Singleton<SpecialSaleController>
{
    readonly GameWindow window = new("PackWindow");

    OnlineSpecialSaleData _onLineSaleData = new();

    public SpecialSalePack? salePack { get; private set; }
    public SpecialSalePackData? activePackData => salePack?.activePackData;

    public override void OnCreate()
    {
        _onLineSaleData = OnlineSpecialSaleData.Create();
        foreach (string key in (string[])[OstrixEventKey.IAP_PAY_CHANGE, OstrixEventKey.ANIMAL_DATA_CHANGE, OstrixEventKey.MAP_UPGRADE, OstrixEventKey.SPECIAL_SALE_DATA_CHANGE])
            OstrixEventManager.Instance.Register(key, this, OnDataChange);
        OstrixEventManager.Instance.Register(OstrixEventKey.SPECIAL_SALE_SHOW_MAIN_UI, this, _ => Show());
        HomeButtons.Add(new("Sale", HomePlace.HubWhile, 8, "coinsSack")
        {
            Activity = ActivityType.SpecialSale, Shown = IsOnShow, Version = () => version, Click = Show,
            SecondsLeft = () => isOpen ? activePackData!.SecondsLeft : 0, SecondsAway = () => isOpen ? 0 : activePackData?.SecondsLeft ?? 0,
        });
    }

    /// <summary>When all those are there whom the stalls ask.</summary>
    public override void OnStart()
    {
        salePack = new(_onLineSaleData, IsActive());
        UpdatePackData();
    }

    public bool IsActive() => _onLineSaleData.IsEnable() && !npsManager.Instance.IsActive;
    public bool EnableNewTitle() => _onLineSaleData.enableNewTitle;

    /// <summary>The end of the opening: with the next one the button is new again. The text is made once for each.</summary>
    string version = "";
    SpecialSalePackData? seen;

    /// <summary>An opening begins or ends then, also while the player is in his zoo.</summary>
    long nextChange;

    /// <summary>There is something to buy; else the sale waits.</summary>
    bool isOpen;

    bool IsOnShow()
    {
        if (salePack is null) return false;
        if (EventTimer.Instance.GetCurrTimeLocal() >= nextChange) UpdatePackData();
        if (seen != activePackData) (seen, version) = (activePackData, activePackData is { } now ? $"{now.EndTime}" : "");
        return activePackData is { } open && (isOpen || open.IsWaitPackData()) && !EconomyManager.Instance.GetProductPurchased(EconomyProductId.RemoveAllAds);
    }

    void OnDataChange(EventData? data) => UpdatePackData();

    /// <summary>Nothing opens or closes during a ride.</summary>
    public void UpdatePackData()
    {
        if (salePack is null || GM.Instance.gameState == GameState.Game) return;
        salePack.RefreshPackData();
        nextChange = salePack.ChangesAfter(EventTimer.Instance.GetCurrTimeLocal());
        isOpen = activePackData?.IsActive() == true;
        OstrixEventManager.Instance.PostNotify(OstrixEventKey.SPECIAL_SALE_DATA_UPDATE);
    }

    /// <summary>While nothing is left to sell it tells when there will be.</summary>
    public void Show() => window.Open<PackWindow>()?.Show(() =>
    {
        UpdatePackData();
        return activePackData is not { } open ? []
            : open.IsActive() ? [.. open.specialSaleDatas.Where(static pack => pack.IsActive()).Select(pack => ShopDetails.Of(pack.purchaseId, OfferPackType.SpecialSale) with { SecondsLeft = () => open.SecondsLeft })]
            : [new("", Texts.Get(Title), []) { Words = Texts.Get("megaBundle_CountDown"), SecondsLeft = () => open.SecondsLeft }];
    });

    string Title => EnableNewTitle() ? "megaBundle_Title_Regular" : "megaBundle_Title";

    /// <summary>False for what is no stall of the sale.</summary>
    internal bool Give(Purchase purchase) => salePack?.FindPaid(purchase.Id)?.Give(purchase) == true;
}

namespace Trovano;

/// <summary>The shop's page of offers: the great ones first.</summary>
public sealed class OfferPanel : Component
{
    /// <summary>What was bought leaves the page.</summary>
    public override void OnEnable()
    {
        Fill();
        OstrixEventManager.Instance.Register(OstrixEventKey.IAP_PURCHASE_SUCCESS, this, Refresh);
    }

    public override void OnDisable() => OstrixEventManager.Instance.UnRegister(OstrixEventKey.IAP_PURCHASE_SUCCESS, this, Refresh);

    void Refresh(EventData? data) => Fill();

    void Fill()
    {
        var packs = SpecialOfferManager.Instance.offerPacks;
        var onSale = packs.infos.Where(packs.IsOnPage);
        Object.Refill(onSale.OrderByDescending(IsGreat).Select(pack => OfferCards.Build(pack, IsGreat(pack))));

        bool IsGreat(OfferPackInfo pack) => packs.activeSignificantOffers.Contains(pack.purchaseId);
    }
}

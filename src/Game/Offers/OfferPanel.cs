namespace Trovano;

/// <summary>The shop's page of offers. The most important ones come first, and packs that the player fills himself come last.</summary>
public sealed class OfferPanel : Component
{
    /// <summary>An offer that was bought leaves the page.</summary>
    public override void OnCreate()
    {
        this.HearsWhenShown(OstrixEventKey.IAP_PURCHASE_SUCCESS, Fill);
        this.HearsWhenShown(CustomPackageManager.CHOSEN, Fill);
    }

    public override void OnEnable() => Fill();

    bool hasOwnPacks;

    /// <summary>The sale of packs that the player fills himself may end while he looks at them.</summary>
    public override void OnUpdate()
    {
        if (hasOwnPacks && !CustomPackageManager.Instance.IsEnable()) Fill();
        // All other offers may have ended too. The shop then shows another page.
        if (Object.ChildCount == 0) Object.GetInParents<ShopUI>()?.MoveToPage(ShopUI.PageTarget.Animals, ignoreSales: true);
    }

    void Fill()
    {
        hasOwnPacks = CustomPackageManager.Instance.IsEnable();
        var packs = SpecialOfferManager.Instance.offerPacks;
        OfferPackInfo[] onSale = [.. packs.infos.Where(packs.IsOnPage).OrderByDescending(IsGreat)];
        CustomPackageItemOnlineData[] own = [.. CustomPackageManager.Instance.OnSale];
        bool isAlone = onSale.Length + own.Length + (NewBPShopOfferUI.IsAvailable() ? 1 : 0) == 1;
        Object.Refill([.. NewBPShopOfferUI.Cards(isAlone), .. onSale.Select(pack => OfferCards.Build(pack, IsGreat(pack), isAlone)),
            .. own.Select(static pack => OwnPackCard.Build(pack))]);

        bool IsGreat(OfferPackInfo pack) => packs.activeSignificantOffers.Contains(pack.purchaseId);
    }
}

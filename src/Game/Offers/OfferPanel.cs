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

    /// <summary>Which offers run: the sale of packs, those that the player fills himself, and the golden pass.</summary>
    static (bool, bool, bool) Running =>
        (!SpecialOfferManager.Instance.offerPacks.IsTimeExired(), CustomPackageManager.Instance.IsEnable(), NewBPShopOfferUI.IsAvailable());

    (bool, bool, bool) shown;

    /// <summary>An offer may end while the player looks at it.</summary>
    public override void OnUpdate()
    {
        if (shown != Running) Fill();
        // With the last one the shop shows another page.
        if (Object.ChildCount == 0) Object.GetInParents<ShopUI>()?.MoveToPage(ShopUI.PageTarget.Animals, ignoreSales: true);
    }

    void Fill()
    {
        shown = Running;
        var packs = SpecialOfferManager.Instance.offerPacks;
        OfferPackInfo[] onSale = [.. packs.infos.Where(packs.IsOnPage).OrderByDescending(IsGreat)];
        CustomPackageItemOnlineData[] own = [.. CustomPackageManager.Instance.OnSale];
        bool isAlone = onSale.Length + own.Length + (NewBPShopOfferUI.IsAvailable() ? 1 : 0) == 1;
        Object.Refill([.. NewBPShopOfferUI.Cards(isAlone), .. onSale.Select(pack => OfferCards.Build(pack, IsGreat(pack), isAlone)),
            .. own.Select(static pack => OwnPackCard.Build(pack))]);

        bool IsGreat(OfferPackInfo pack) => packs.activeSignificantOffers.Contains(pack.purchaseId);
    }
}

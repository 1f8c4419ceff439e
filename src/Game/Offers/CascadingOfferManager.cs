namespace Trovano;

/// <summary>A chain of packs: each can only be bought after the one before it.</summary>
public sealed class CascadingOfferManager : Singleton<CascadingOfferManager>
{
    readonly GameWindow window = new("PackWindow");

    /// <summary>The packs that are still to be bought, in their order. Only the first one is for sale.</summary>
    public IReadOnlyList<OfferPackInfo> BuyOrderList
    {
        get
        {
            var packs = SpecialOfferManager.Instance.offerPacks;
            var left = packs.infos.Where(pack => packs.activeOffers.Contains(pack.purchaseId) && pack.IsBuyOrder() && pack.IsActive())
                .OrderBy(static pack => pack.buyOrder).ToList();
            foreach (var (place, pack) in left.Index()) pack.IsClock = place > 0;
            return left;
        }
    }

    /// <summary>The first of these packs. The zoo's screen asks for it twice a second, so no list is made.</summary>
    OfferPackInfo? Next
    {
        get
        {
            var packs = SpecialOfferManager.Instance.offerPacks;
            if (packs.activeOffers.Count == 0) return null;
            OfferPackInfo? next = null;
            foreach (var pack in packs.infos)
                if (packs.activeOffers.Contains(pack.purchaseId) && pack.IsBuyOrder() && pack.IsActive() && (next is null || pack.buyOrder < next.buyOrder))
                    next = pack;
            return next;
        }
    }

    int SecondsLeft => Next is { } next ? EventTimer.SecondsUntil(next.endTime) : 0;

    public override void OnCreate() =>
        HomeButtons.Add(new("OfferChain", HomePlace.HubWhile, 9, "cart") { Shown = IsAvailable, Click = Show, SecondsLeft = () => SecondsLeft });

    /// <summary>Shows the whole chain: packs that were bought, the next one with its price, and the others locked.</summary>
    internal void Show() => window.Open<PackWindow>()?.Show(() =>
    {
        var (packs, left) = (SpecialOfferManager.Instance.offerPacks, BuyOrderList);
        return [.. packs.infos.Where(pack => pack.IsBuyOrder() && (pack.IsBought || left.Contains(pack))).OrderBy(static pack => pack.buyOrder)
            .Select(pack => ShopDetails.Of(pack.purchaseId, OfferPackType.Sale) with
            {
                Words = Texts.Get("offerChainText"), SecondsLeft = () => SecondsLeft,
                State = pack.IsBought ? PackState.Owned : pack.IsClock ? PackState.Locked : PackState.ForSale,
            })];
    });

    public bool IsAvailable() => SecondsLeft > 0 && !EconomyManager.Instance.GetProductPurchased(EconomyProductId.RemoveAllAds);
}

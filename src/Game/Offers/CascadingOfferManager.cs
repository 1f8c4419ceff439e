namespace Trovano;

/// <summary>A chain of packs: each opens the next.</summary>
public sealed class CascadingOfferManager : Singleton<CascadingOfferManager>
{
    readonly GameWindow window = new("PackWindow");

    /// <summary>Those that are still to be bought, in their order. Only the first can be.</summary>
    public IReadOnlyList<OfferPackInfo> BuyOrderList
    {
        get
        {
            var packs = SpecialOfferManager.Instance.offerPacks;
            var left = packs.infos.Where(pack => packs.activeOffers.Contains(pack.purchaseId) && pack.IsBuyOrder() && pack.IsActive()).OrderBy(static pack => pack.buyOrder).ToList();
            foreach (var (place, pack) in left.Index()) pack.IsClock = place > 0;
            return left;
        }
    }

    /// <summary>The first of them. The zoo's screen asks twice a second, so no list is made for it.</summary>
    OfferPackInfo? Next
    {
        get
        {
            var packs = SpecialOfferManager.Instance.offerPacks;
            if (packs.activeOffers.Count == 0) return null;
            OfferPackInfo? next = null;
            foreach (var pack in packs.infos)
                if (packs.activeOffers.Contains(pack.purchaseId) && pack.IsBuyOrder() && pack.IsActive() && (next is null || pack.buyOrder < next.buyOrder)) next = pack;
            return next;
        }
    }

    int SecondsLeft => Next is { } next ? EventTimer.SecondsUntil(next.endTime) : 0;

    public override void OnCreate() => HomeButtons.Add(new("OfferChain", HomePlace.HubWhile, 9, "cart") { Shown = IsAvailable, Click = Show, SecondsLeft = () => SecondsLeft });

    /// <summary>What was bought is the player's, the next one has a price, and the others are locked.</summary>
    internal void Show() => window.Open<PackWindow>()?.Show(() =>
    {
        var (packs, left) = (SpecialOfferManager.Instance.offerPacks, BuyOrderList);
        return [.. packs.infos.Where(pack => pack.IsBuyOrder() && (pack.IsBought || left.Contains(pack))).OrderBy(static pack => pack.buyOrder).Select(pack => ShopDetails.Of(pack.purchaseId, OfferPackType.Sale) with
        {
            Words = Texts.Get("offerChainText"), SecondsLeft = () => SecondsLeft,
            State = pack.IsBought ? PackState.Owned : pack.IsClock ? PackState.Locked : PackState.ForSale,
        })];
    });

    public bool IsAvailable() => SecondsLeft > 0 && !EconomyManager.Instance.GetProductPurchased(EconomyProductId.RemoveAllAds);
}

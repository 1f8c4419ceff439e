namespace Trovano;

/// <summary>A chain of packs: each opens the next.</summary>
public sealed class CascadingOfferManager : Singleton<CascadingOfferManager>
{
    readonly GameWindow window = new("Sale/CascadingOffer/CascadingOffer");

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

    int SecondsLeft => Next is { } next ? next.endTime - EventTimer.Instance.GetCurrTime() : 0;

    public override void OnCreate() => HomeButtons.Add(new("OfferChain", HomePlace.HubWhile, 9, "cart") { Shown = IsAvailable, Click = window.Open, SecondsLeft = () => SecondsLeft });

    public bool IsAvailable() => SecondsLeft > 0 && !EconomyManager.Instance.GetProductPurchased(EconomyProductId.RemoveAllAds);
}

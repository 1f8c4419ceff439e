/*
 * Fills a window with a card for each pack that was bought or is still to be bought, sorted by
 * `buyOrder`. The cards are made anew whenever the screen is enabled, and a successful purchase
 * closes it.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>The chain of offers: what was bought has a tick, the next one a price, and the others a lock.</summary>
public sealed class CascadingOffer : WindowScreen
{
    const float Slot = 190;

    GameObject slots = null!;

    /// <summary>
    /// The column has room for four cards and the three gaps between them: 4 * 190 + 3 * 16 = 808.
    /// </summary>
    [Template("Ostrix/Prefabs/UI/Sale/CascadingOffer/CascadingOffer")]
    static GameObject Build() => Panel<CascadingOffer>("homeOfferChain", Hue.Gold, 640, 980, static screen =>
    [
        Kit.Text("Text", "", Theme.Body.At(25), wraps: true).Term("offerChainText").Wide(Top, -64, 60, 50, 50),
        Kit.Column("Slots", 16).Wide(Top, -134, 4 * Slot + 3 * 16, 32, 32).Is(out screen.slots),
    ]);

    public override void OnEnable()
    {
        OstrixEventManager.Instance.Register(OstrixEventKey.IAP_PURCHASE_SUCCESS, this, Leave);
        var packs = SpecialOfferManager.Instance.offerPacks;
        // Must be read before the cards are made: the getter also sets `IsClock` on these packs,
        // which `Card` uses to tell the next pack from the locked ones.
        var left = CascadingOfferManager.Instance.BuyOrderList;
        slots.Refill(packs.infos.Where(pack => pack.IsBuyOrder() && (pack.IsBought || left.Contains(pack))).OrderBy(static pack => pack.buyOrder).Select(pack => Card(pack, pack.IsBought)));
    }

    public override void OnDisable() => OstrixEventManager.Instance.UnRegister(OstrixEventKey.IAP_PURCHASE_SUCCESS, this, Leave);

    /// <summary>The presents need the stage.</summary>
    void Leave(EventData? data) => Close();

    /// <summary>
    /// Asks for the purchase first, because `IsClock` is only renewed for packs still to be bought.
    /// What is neither bought nor locked gets the price button, which learns from `purchaseId` what
    /// it sells.
    /// </summary>
    static GameObject Card(OfferPackInfo pack, bool isBought)
    {
        var rewards = Kit.Row("Rewards", 14).At(Left, 24, 0, 340, 100);
        foreach (var reward in pack.Rewards) rewards.Add(OfferCards.Reward(reward));
        var card = Kit.Panel(pack.purchaseId, Look.Card, isBought ? Hue.Grey : pack.IsClock ? null : Hue.Gold).Sized(0, Slot).With(rewards);
        if (isBought) return card.With(Kit.Tick().At(Right, -70));
        if (pack.IsClock) return card.With(Kit.Icon("Lock", "lock", 92).At(Right, -66));
        var price = PriceButton.Build().At(Right, -22, 0, 190, 84);
        price.Get<ShopRefresh>()!.purchaseId = pack.purchaseId;
        price.Get<ShopRefresh>()!.offerPackType = OfferPackType.Sale;
        return card.With(price);
    }
}

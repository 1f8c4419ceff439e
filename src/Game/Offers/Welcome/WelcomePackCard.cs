/*
 * Shows the welcome pack as a card with its goods and either a price or a tick. Build lays out the
 * card and its touch action, and Initialise fills it from the pack that NewUserManager returns.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>The card of the welcome pack below the seasons. A touch opens a window in which its animals move.</summary>
sealed class WelcomePackCard : SpecialEventUIBase
{
    GameObject goods = null!, price = null!, owned = null!;

    /// <summary>
    /// Fetched anew at each use, so a touch shows the pack as it is then and not as it was when the
    /// card was built.
    /// </summary>
    static PackForSale Pack => NewUserManager.Instance.GetNewUserGiftData();

    public static GameObject Build()
    {
        var card = Kit.Panel("WelcomePack", Look.Card, Hue.Gold).And<ReadsInOrder>();
        var w = card.Add<WelcomePackCard>();
        return card.OnClick(static () => new GameWindow("PackWindow").Open<PackWindow>()?.Show(Pack)).With(
            Kit.Text("Title", "", Theme.Head.At(30).In(Hue.Gold.Ink), Left).Term("welcomePack").Wide(Top, -12, 40, 24, 200),
            Kit.Row("Goods", 4).At(BottomLeft, 18, 14, 420, 100).Is(out w.goods),
            PriceButton.Build().At(Right, -18, 0, 168, 84).Is(out w.price),
            Kit.Tick("Owned").At(Right, -62, 0).Is(out w.owned));
    }

    public override void Initialise(SpecialEventBase owner)
    {
        base.Initialise(owner);
        // In a state other than ForSale or Owned, both the price and the tick are hidden.
        var pack = Pack;
        goods.Refill(pack.Goods.Select(static reward => RewardPicture.WithAmount(reward)));
        (price.On, owned.On) = (pack.State == PackState.ForSale, pack.State == PackState.Owned);
        price.Sells(pack.ProductId);
    }
}

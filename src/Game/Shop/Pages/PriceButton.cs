using static Engine.Anchor;

namespace Trovano;

/// <summary>A golden button with a price of the store. While the product costs less than usual, its full price stands before it, struck out.</summary>
static class PriceButton
{
    /// <param name="press">What a press does. Without it the product is bought.</param>
    /// <param name="isMain">True if this is the most important button of its screen.</param>
    /// <param name="onColour">True on a coloured card, where dark text is hard to read.</param>
    public static GameObject Build(Action<ShopRefresh>? press = null, bool isMain = false, bool onColour = false)
    {
        var buy = Kit.Button("Buy", Hue.Gold, "", style: Theme.Label.At(36)).Spends().Fill();
        if (isMain) buy.Main();
        var before = Kit.Text("Before", "", onColour ? Theme.Small.At(24).In(Colour.White) : Theme.Small.At(24)).At(Left, -112, 0, 104, 30)
            .With(Kit.Panel("Line", Look.Plain, radius: 1.5f).Tinted(onColour ? Colour.White : Hue.Red.Bottom).Wide(Centre, 0, 3, 18, 18));
        var discount = Kit.Flag("", Hue.Red, "Discount").At(TopRight, 10, 12);
        // Chinese shops say how many tenths of the price are left to pay, and without this word nobody reads "8.0" like that.
        var tenths = Kit.Text("Tenths", "折", new(Lettering.Heading, 23, Colour.White)).And<FitSize>(static f => (f.Width, f.Height) = (true, false));
        discount.With(tenths).And<ShownWhile>(s => (s.Part, s.Rule) = (tenths, static () => Texts.Language.StartsWith("zh", StringComparison.Ordinal)));
        var root = Kit.Box("Price").And<ReadsInOrder>().With(buy, before, discount);
        var refresh = root.Add<ShopRefresh>(r =>
        {
            (r.buyButton, r.currentPriceText) = (buy.Get<Button>(), buy.GetInChildren<Text>(hidden: true));
            (r.allPriceObj, r.allPriceText) = (before, before.Get<Text>());
            (r.discountObj, r.discountText) = (discount, discount.GetInChildren<Text>(hidden: true));
        });
        buy.OnClick(refresh, press ?? (static r => r.Purchase()));
        return root;
    }

    public static GameObject Sells(this GameObject price, string productId, OfferPackType kind = OfferPackType.None) =>
        price.Set<ShopRefresh>(r => r.Sell(productId, kind));
}

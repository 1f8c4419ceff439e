using static Engine.Anchor;

namespace Trovano;

/// <summary>The cards of the shop. Each is as wide as its page, so that there is room to say what it brings.</summary>
static class ShopCards
{
    /// <summary>
    /// Cards of helpers are lower, so that the next one peeks out at the bottom of the page. Those of energy are higher, because their page has no
    /// note about play money.
    /// </summary>
    const float Height = 250, HelperHeight = 228, EnergyHeight = 286;

    static readonly TextStyle amount = Theme.Hero.At(56).On(Hue.Gold);

    /// <summary>A card for something that is paid for in the store.</summary>
    public static GameObject Product(ShopItemData data)
    {
        var price = PriceButton.Build().At(BottomRight, -20, 18, 210, 80);
        var card = data.type == ShopUI.PageTarget.Coins ? Card(Height, showsAmount: true) : Card(HelperHeight, showsAmount: false);
        var item = card.Get<ShopPanelItemUI>()!;
        item.shopRefresh = price.Get<ShopRefresh>();
        item.buyButton = item.shopRefresh!.buyButton;
        // The first card stands at the very top, where its label would be cut.
        if (data.type == ShopUI.PageTarget.Gifts) item.label!.At(TopLeft, 12, -8);
        // The card of coins already says everything, so it opens no page of details.
        if (data.type != ShopUI.PageTarget.Coins) card.OnClick(() => ShopManager.Instance.ShowDetails(data.Id, OfferPackType.None));
        return card.With(price, BadgeOnUI.Build().At(BottomLeft, card.Rect.SizeDelta.Y - 4, 34));
    }

    /// <summary>A card for energy, which is paid for with coins. The table's last column tells its price, its size and how the price is rounded.</summary>
    public static GameObject Energy(ShopItemData data)
    {
        int[] extra = [.. data.Extra.Split('|').Select(static part => int.TryParse(part, out int number) ? number : 0)];
        var card = Card(EnergyHeight, showsAmount: true);
        var item = card.Get<ShopPanelItemUI>()!;
        var buy = Kit.Button("Buy", Hue.Green, "", "coin").Spends().At(BottomRight, -20, 18, 230, 80);
        item.buyButton = buy.Get<Button>();
        var bundle = card.Add<EnergyBundle>(b =>
        {
            if (extra.Length >= 3) (b.coinUnscaledCost, b.energyCount, b.valueMultiplier) = (extra[0], extra[1], extra[2]);
            (b.textEnergyCount, b.textCoinCost) = (item.descText, buy.GetInChildren<Text>(hidden: true));
        });
        return card.With(buy.OnClick(bundle, static b => b.UIResponse_OnPurchase()));
    }

    static GameObject Card(float height, bool showsAmount)
    {
        float side = height - 36, words = side + 38;
        var picture = Kit.Picture("Picture", "gift", side * 0.88f).At(Left, 18, 0, side, side);
        var title = Kit.Text("Title", "", Theme.Head.At(33), Left).Wide(Top, -14, 44, words, 20);
        var desc = showsAmount
            ? Kit.Text("Amount", "", amount, Left).Wide(Top, -62, 70, words, 20)
            : Kit.Text("Text", "", Theme.Body.At(25), TopLeft, wraps: true).Wide(Top, -64, 64, words, 20);
        var label = Kit.Flag("", Hue.Red, "Label").At(TopLeft, 6, 10).Hidden();
        return Kit.Panel("Card", Look.Card).AsRow(height).With(picture, title, desc, label).And<ShopPanelItemUI>(item =>
        {
            (item.titleText, item.descText, item.labelText) = (title.Get<Text>(), desc.Get<Text>(), label.GetInChildren<Text>(hidden: true));
            (item.mainImage, item.label) = (picture.Find("Icon")!.Get<Image>(), label);
        });
    }
}

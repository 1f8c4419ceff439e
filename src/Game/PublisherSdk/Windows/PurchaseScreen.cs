using Publisher;

namespace Trovano;

/// <summary>The counter of the test store: what one gets, what it costs, and what is left of this month's play money.</summary>
static class PurchaseScreen
{
    public static GameObject Build(PurchaseWindow window)
    {
        var product = window.Product;
        var goods = ShopItemData.Of(product.Id) is null && RewardManager.Existing is not null ? PackGoods.Of(product.Id) : [];
        var best = PackStar.Of(goods).Piece;
        string left = Texts.Format(window.CanPay ? "purchaseMoneyLeft" : "purchaseNoMoney", PlayMoneyNote.InWords(window.MoneyLeft));
        var pay = Kit.Button("Pay", window.CanPay ? Hue.Green : Hue.Grey, Texts.Format("testPurchasePay", product.PriceText)).Spends().Main().OnClick(window.Pay);
        pay.Get<Button>()!.Interactable = window.CanPay;
        return Kit.Dialog("Purchase", Texts.Get("testPurchaseTitle"), Hue.Gold, 600, 840,
            Kit.Icon("Picture", "gift", 170).At(Anchor.Top, 0, -70).Set<Image>(i => i.Sprite = best?.GetIcon() ?? PictureOf(product)),
            Kit.Text("Name", best is null ? ShopItemData.NameOf(product.Id, product.Name) : RewardManager.Instance.Describe(best), Theme.Head.At(40)).BestFit().Wide(Anchor.Top, -244, 56, 40, 40),
            Kit.Text("Description", goods.Count > 1 ? Texts.List(goods.Where(reward => reward != best).Select(RewardManager.Instance.Describe)) : GoodsOf(product), Theme.Body.At(27), wraps: true).BestFit().Wide(Anchor.Top, -304, 70, 50, 50),
            Notice(Texts.Get("testPurchaseNotice")).Wide(Anchor.Top, -390, 84, 40, 40),
            Kit.Text("Left", left, Theme.Head.At(25).In(window.CanPay ? Theme.Ink : Hue.Red.Bottom), wraps: true).Wide(Anchor.Top, -486, 66, 44, 44),
            pay.Wide(Anchor.Bottom, 150, 112, 56, 56),
            Kit.Button("Cancel", Hue.Pale, Texts.Get("testPurchaseCancel"), style: Theme.Label.At(26)).SaysNo()
                .OnClick(window.Cancel).At(OstrixPackageImplement.IsDebugDevice() ? Anchor.BottomLeft : Anchor.Bottom, OstrixPackageImplement.IsDebugDevice() ? 56 : 0, 50, 236, 76),
            OstrixPackageImplement.IsDebugDevice() ? Fail(window) : null);
    }

    /// <summary>To see what the game does then.</summary>
    static GameObject Fail(PurchaseWindow window) => Kit.Button("Fail", Hue.Grey, Texts.Get("testPurchaseFail"), style: Theme.Label.At(26))
        .OnClick(window.Fail).At(Anchor.BottomRight, -56, 50, 236, 76);

    /// <summary>A pack tells its coins: they grow with the zoo, and the store's own words cannot know that.</summary>
    static string GoodsOf(Product product)
    {
        if (EconomyManager.Existing?.GetCoinPackValue(product.Id) is > 0 and var coins) return Texts.Format("purchaseCoins", $"{coins:n0}");
        string term = ShopItemData.Of(product.Id)?.DescKey ?? "";
        return Texts.Find(term) ?? product.Description;
    }

    static Sprite PictureOf(Product product) => ShopItemData.Of(product.Id)?.Picture
        ?? (product.Id.Contains("diamond") ? "diamond" : product.Kind is ProductKind.Subscription or ProductKind.FixedTerm ? "calendar" : "gift");

    /// <summary>Says so wherever something is only played.</summary>
    static GameObject Notice(string text) =>
        Kit.Panel("Notice", Look.Card, Hue.Teal).With(
            Kit.Icon("Icon", "info", 52).Tinted(Hue.Teal.Ink).At(Anchor.Left, 18),
            Kit.Text("Text", text, Theme.Head.At(25), Anchor.Left, wraps: true).Fill(84, 6, 18, 10));
}

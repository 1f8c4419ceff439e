using Publisher;
using static Engine.Anchor;

namespace Trovano;

/// <summary>The counter of the test store: what one gets, as the page before has told it, what it costs, and what is left of this month's play money.</summary>
static class PurchaseScreen
{
    const float Width = 600, Side = 40, Gap = 10, WidestPiece = 170;

    public static GameObject Build(PurchaseWindow window)
    {
        var product = window.Product;
        // The store may be asked for something before there is a shop.
        var ware = RewardManager.Existing is null ? new(product.Id, product.Name, []) : ShopDetails.Of(product.Id);
        string left = Texts.Format(window.CanPay ? "purchaseMoneyLeft" : "purchaseNoMoney", PlayMoneyNote.InWords(window.MoneyLeft));
        var pay = Kit.Button("Pay", window.CanPay ? Hue.Green : Hue.Grey, Texts.Format("testPurchasePay", product.PriceText)).Spends().Main().OnClick(window.Pay);
        pay.Get<Button>()!.Interactable = window.CanPay;
        return Kit.Dialog("Purchase", Texts.Get("testPurchaseTitle"), Hue.Gold, Width, 840,
            Kit.Text("Name", ware.Title, Theme.Head.At(40)).BestFit().Wide(Top, -68, 56, Side, Side),
            Kit.Column("Ware", Gap, Centre).Wide(Top, -124, 258, Side, Side).With(
                Goods(product.Id).Sized(Width - 2 * Side, PackPiece.Height),
                ware.Words == "" ? null : Kit.Text("Words", ware.Words, Theme.Body.At(26), wraps: true).BestFit().Sized(Width - 2 * Side, 92)),
            Notice(Texts.Get("testPurchaseNotice")).Wide(Top, -390, 84, Side, Side),
            Kit.Text("Left", left, Theme.Head.At(25).In(window.CanPay ? Theme.Ink : Hue.Red.Bottom), wraps: true).Wide(Top, -486, 66, 44, 44),
            pay.Wide(Bottom, 150, 112, 56, 56),
            Kit.Button("Cancel", Hue.Pale, Texts.Get("testPurchaseCancel"), style: Theme.Label.At(26)).SaysNo()
                .OnClick(window.Cancel).At(OstrixPackageImplement.IsDebugDevice() ? BottomLeft : Bottom, OstrixPackageImplement.IsDebugDevice() ? 56 : 0, 50, 236, 76),
            OstrixPackageImplement.IsDebugDevice() ? Fail(window) : null);
    }

    /// <summary>To see what the game does then.</summary>
    static GameObject Fail(PurchaseWindow window) => Kit.Button("Fail", Hue.Grey, Texts.Get("testPurchaseFail"), style: Theme.Label.At(26))
        .OnClick(window.Fail).At(BottomRight, -56, 50, 236, 76);

    /// <summary>Each thing with its picture and how many there are. What is one thing has a large picture.</summary>
    static GameObject Goods(string productId)
    {
        var goods = RewardManager.Existing is null ? [] : PurchaseRoutes.GoodsOf(productId);
        if (goods.Count < 2) return Alone(ShopItemData.Of(productId)?.Picture ?? goods.FirstOrDefault()?.GetIcon() ?? "gift", goods.FirstOrDefault()?.Amount ?? "");
        float each = MathF.Min(WidestPiece, (Width - 2 * Side + Gap) / goods.Count - Gap);
        return Kit.Row("Goods", Gap, Centre).With([.. goods.Select(reward => PackPiece.Build(reward, each))]);
    }

    static GameObject Alone(Sprite picture, string amount)
    {
        const float number = 44;
        return Kit.Box("Goods").With(
            Kit.Icon("Picture", "gift", PackPiece.Height - (amount == "" ? 0 : number)).Set<Image>(i => i.Sprite = picture).At(Top),
            Kit.Text("Amount", amount, Theme.Number.At(40)).Wide(Bottom, 0, number));
    }

    /// <summary>Says so wherever something is only played.</summary>
    static GameObject Notice(string text) =>
        Kit.Panel("Notice", Look.Card, Hue.Teal).With(
            Kit.Icon("Icon", "info", 52).Tinted(Hue.Teal.Ink).At(Left, 18),
            Kit.Text("Text", text, Theme.Head.At(25), Left, wraps: true).Fill(84, 6, 18, 10));
}

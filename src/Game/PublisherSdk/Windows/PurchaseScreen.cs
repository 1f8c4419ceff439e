using Publisher;
using static Engine.Anchor;

namespace Trovano;

/// <summary>The counter of the simulated store: what the player gets, what it costs, and how much of this month's play money is left.</summary>
static class PurchaseScreen
{
    const float Width = 600, Side = 40, Gap = 10, WidestPiece = 170;

    public static GameObject Build(PurchaseWindow window)
    {
        var product = window.Product;
        // The store can be opened before the game has a shop.
        var ware = RewardManager.Existing is null ? new(product.Id, product.Name, []) : ShopDetails.Of(product.Id);
        string left = Texts.Format(window.CanPay ? "purchaseMoneyLeft" : "purchaseNoMoney", PlayMoneyNote.InWords(window.MoneyLeft));
        var pay = Kit.Button("Pay", window.CanPay ? Hue.Green : Hue.Grey, Texts.Format("testPurchasePay", Money.Local(product.PriceText)))
            .Spends().Main().OnClick(window.Pay);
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
                .OnClick(window.Cancel).At(OstrixPackageImplement.IsDebugDevice() ? BottomLeft : Bottom,
                    OstrixPackageImplement.IsDebugDevice() ? 56 : 0, 50, 236, 76),
            OstrixPackageImplement.IsDebugDevice() ? Fail(window) : null);
    }

    /// <summary>A button that lets the purchase fail, to test what the game does then.</summary>
    static GameObject Fail(PurchaseWindow window) => Kit.Button("Fail", Hue.Grey, Texts.Get("testPurchaseFail"), style: Theme.Label.At(26))
        .OnClick(window.Fail).At(BottomRight, -56, 50, 236, 76);

    /// <summary>Shows each of the goods with its picture and amount. A single one gets a large picture.</summary>
    static GameObject Goods(string productId)
    {
        var goods = RewardManager.Existing is null ? [] : PurchaseRoutes.GoodsOf(productId);
        // The picture shows what the number below it counts.
        if (goods is [{ Amount: not "" } counted]) return Alone(counted.GetIcon() ?? "gift", counted.Amount);
        if (goods.Count < 2) return Alone(ShopItemData.Of(productId)?.Picture ?? goods.FirstOrDefault()?.GetIcon() ?? "gift", "");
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

    /// <summary>A note that this is only a simulation.</summary>
    static GameObject Notice(string text) =>
        Kit.Panel("Notice", Look.Card, Hue.Teal).And<ReadsInOrder>().With(
            Kit.Icon("Icon", "info", 52).Tinted(Hue.Teal.Ink).At(Left, 18),
            Kit.Text("Text", text, Theme.Head.At(25), Left, wraps: true).Fill(84, 6, 18, 10));
}

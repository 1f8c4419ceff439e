using Publisher;

namespace Trovano;

/// <summary>The counter of the test store.</summary>
static class PurchaseScreen
{
    public static GameObject Build(PurchaseWindow window)
    {
        var product = window.Product;
        return Kit.Dialog("Purchase", Texts.Get("testPurchaseTitle"), Hue.Gold, 600, 780,
            Kit.Icon("Picture", PictureOf(product), 130).At(Anchor.Top, 0, -84),
            Kit.Text("Name", product.Name, Theme.Head.At(40)).Wide(Anchor.Top, -228, 56, 40, 40),
            Kit.Text("Description", product.Description, Theme.Body, wraps: true).Wide(Anchor.Top, -288, 66, 50, 50),
            Notice(Texts.Get("testPurchaseNotice")).Wide(Anchor.Top, -376, 84, 40, 40),
            Kit.Button("Pay", Hue.Green, Texts.Format("testPurchasePay", product.PriceText)).Main()
                .OnClick(window.Pay).Wide(Anchor.Bottom, 150, 112, 56, 56),
            Kit.Button("Cancel", Hue.Pale, Texts.Get("testPurchaseCancel"), style: Theme.Label.At(26))
                .OnClick(window.Cancel).At(Anchor.BottomLeft, 56, 50, 236, 76),
            Kit.Button("Fail", Hue.Grey, Texts.Get("testPurchaseFail"), style: Theme.Label.At(26))
                .OnClick(window.Fail).At(Anchor.BottomRight, -56, 50, 236, 76));
    }

    static string PictureOf(Product product) =>
        product.Coins > 0 ? "coin" : product.Id.Contains("diamond") ? "gem" : product.Kind == ProductKind.Subscription ? "calendar" : "gift";

    /// <summary>Says so wherever something is only played.</summary>
    internal static GameObject Notice(string text) =>
        Kit.Panel("Notice", Look.Card, Hue.Teal).With(
            Kit.Icon("Icon", "info", 52).At(Anchor.Left, 18),
            Kit.Text("Text", text, Theme.Head.At(25), Anchor.Left, wraps: true).Fill(84, 6, 18, 10));
}

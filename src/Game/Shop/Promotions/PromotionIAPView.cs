/*
 * Shows one recommended product in a window, filled from a PromotionIAPModel. Build lays out the
 * parts and stores them in the fields, and UpdateView then writes texts, pictures and coins into
 * them, so it needs a built window. The price button and the owned label share one place, and
 * UpdateButton picks between them.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>A product that the store recommends: what it is, what it gives, and its price, unless the player has it.</summary>
public sealed class PromotionIAPView : WindowScreen
{
    /// <summary>
    /// Two pictures at 320 would exceed the panel's 620, while three at 168 with gaps of 14 take
    /// 532.
    /// </summary>
    const float PictureSize = 320, BundleSize = 168;

    GameObject pictures = null!, coins = null!, price = null!, owned = null!;
    Text titleText = null!, words = null!, amount = null!;

    [Template("Ostrix/Prefabs/UI/PromotionIAPView")]
    static GameObject Build() => Panel<PromotionIAPView>("promotionTitle", Hue.Teal, 620, 820, static view =>
    [
        Kit.Panel("Rays", Look.Rays, Hue.Gold).At(Top, 0, -10, 540, 540),
        Kit.Column("Goods", 20, Centre).Fill(34, 66, 34, 164).With(
            Kit.Row("Pictures", 14, Centre).And<FitSize>().Is(out view.pictures),
            Kit.Text("Name", "", Theme.Head.At(40)).Sized(0, 54).Is(out view.titleText),
            Kit.Text("Words", "", Theme.Body.At(28), wraps: true).And<FitSize>().Is(out view.words),
            Kit.Row("Coins", 12, Centre).Sized(0, 70).Is(out view.coins).With(
                Kit.Icon("Coin", "coin", 62), Kit.Text("Amount", "", Theme.Hero.At(52).On(Hue.Gold)).And<FitSize>(static f => f.Width = true).Is(out view.amount))),
        PriceButton.Build(static buy => buy.OnReadyToContinuePurchaseFromPromotionPressed(), isMain: true).At(Bottom, 0, 50, 300, 104).Is(out view.price),
        Kit.Text("Owned", "", Theme.Title.At(40).On(Hue.Green)).Term("purchased").At(Bottom, 0, 50, 400, 104).Is(out view.owned),
    ]);

    public void UpdateView(PromotionIAPModel model)
    {
        var buy = price.Get<ShopRefresh>()!;
        buy.purchaseId = model.promotionIapId;
        // Setting the id requests nothing by itself; this call fetches the price and may switch to
        // a cheaper id.
        buy.RequestProductInfo();
        (titleText.Value, words.Value) = (model.title, model.describe);
        // A bundle shows the coins of a large tour, others those of their own id; at zero the row
        // is hidden.
        int gift = model.type == PromotionType.EpicBundle ? EconomyManager.Instance.GetLargeSpecialTourValue() : EconomyManager.Instance.GetCoinPackValue(model.promotionIapId);
        words.Object.On = words.Value != "";
        coins.On = gift > 0;
        amount.Value = $"+{gift:n0}";
        float size = model.type == PromotionType.EpicBundle ? BundleSize : PictureSize;
        pictures.Refill([.. model.Pictures.Select(picture => Kit.Icon("Picture", "gift", size).Set<Image>(i => i.Sprite = picture))]);
        UpdateButton(model.promotionIapId);
    }

    void UpdateButton(string productId)
    {
        owned.On = PromotionIAPManager.IsOwned(productId);
        price.On = !owned.On;
        // Without a network HideInStore does nothing.
        if (owned.On) PromotionIAPManager.HideInStore(productId);
    }

    public override void Close()
    {
        // A call while the window is already closing must not cancel the promotion again.
        if (IsClosing) return;
        base.Close();
        OstrixPackage.CancelPromotion();
    }
}

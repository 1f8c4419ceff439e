using static Engine.Anchor;

namespace Trovano;

/// <summary>Everything that a product brings, before one pays for it: the animal alive, the species of a world, or all that is in a pack.</summary>
public sealed class ShopPopup : WindowScreen
{
    const float Width = 620, Upper = 70, Lower = 172;

    GameObject body = null!, price = null!, owned = null!;

    [Template("Ostrix/Prefabs/UI/ShopPopup")]
    static GameObject Build() => Panel<ShopPopup>("shopDetails", Hue.Red, Width, 900, static screen =>
    [
        Kit.Box("Body").Fill(34, Upper, 34, Lower).Is(out screen.body),
        PriceButton.Build(isMain: true).At(Bottom, 0, 46, 300, 100).Is(out screen.price),
        Kit.Text("Owned", "", Theme.Title.At(40).On(Hue.Green)).Term("purchased").At(Bottom, 0, 46, 400, 100).Is(out screen.owned),
    ]);

    /// <summary>Shown from the shop's own card, or from that of a pack on sale.</summary>
    public void Show(string purchaseId, OfferPackType packType)
    {
        var buy = price.Get<ShopRefresh>()!;
        (buy.purchaseId, buy.offerPackType) = (purchaseId, packType);
        buy.RequestProductInfo();
        owned.On = ShopManager.IsOwned(purchaseId);
        price.On = !owned.On;
        body.Refill(ShopDetails.Of(purchaseId, packType));
        body.Parent!.Rect.SetSize(height: Upper + HeightOfBody() + Lower);
    }

    /// <summary>Its parts hang from the upper edge, but for the words along the lower one.</summary>
    float HeightOfBody()
    {
        float above = 0, below = 0;
        foreach (var part in body.Children)
        {
            var rect = part.Rect;
            if (rect.AnchorMin.Y > 0) above = MathF.Max(above, rect.SizeDelta.Y - rect.AnchoredPosition.Y);
            else below = rect.SizeDelta.Y;
        }
        return above + below;
    }

    public override void OnEnable() => OstrixEventManager.Instance.Register(OstrixEventKey.IAP_PURCHASE_SUCCESS, this, Leave);
    public override void OnDisable() => OstrixEventManager.Instance.UnRegister(OstrixEventKey.IAP_PURCHASE_SUCCESS, this, Leave);

    /// <summary>What was bought takes the stage.</summary>
    void Leave(EventData? data) => Close();
}

using static Engine.Anchor;

namespace Trovano;

/// <summary>Something is missing for the next stop. Here it has a price.</summary>
public sealed class UnlockMapPrompt : WindowScreen
{
    Text words = null!;

    [Template("Ostrix/Prefabs/UI/UnlockMapPrompt")]
    static GameObject Build() => Panel<UnlockMapPrompt>("unlockMapTitle", Hue.Gold, 580, 560, static prompt =>
    [
        Kit.Icon("Picture", "map", 170).At(Top, 0, -70),
        Kit.Text("Words", "", Theme.Body.At(28), wraps: true).BestFit().Wide(Top, -248, 120, 44, 44).Is(out prompt.words),
        PriceButton.Build(isMain: true).At(Bottom, 0, 46, 300, 104).Set<ShopRefresh>(static price => price.purchaseId = UnlockMapManager.Product),
    ]);

    public override void OnEnable()
    {
        words.Value = Texts.Format("unlockMapText", OstrixGameUtils.GetPriceDisplay(PaymentManager.Instance.GetProductData(UnlockMapManager.Product)));
        OstrixEventManager.Instance.Register(OstrixEventKey.IAP_PURCHASE_SUCCESS, this, Leave);
    }

    public override void OnDisable() => OstrixEventManager.Instance.UnRegister(OstrixEventKey.IAP_PURCHASE_SUCCESS, this, Leave);

    void Leave(EventData? data) => Close();
}

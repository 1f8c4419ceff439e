using static Engine.Anchor;

namespace Trovano;

/// <summary>The window that offers the next stop for money, because the player lacks something for it.</summary>
public sealed class UnlockMapPrompt : WindowScreen
{
    Text words = null!;
    GameObject shop = null!;

    [Template("Ostrix/Prefabs/UI/UnlockMapPrompt")]
    static GameObject Build() => Panel<UnlockMapPrompt>("unlockMapTitle", Hue.Gold, 580, 560, static prompt =>
    [
        Kit.Icon("Picture", "map", 170).At(Top, 0, -70),
        Kit.Text("Words", "", Theme.Body.At(28), wraps: true).BestFit().Wide(Top, -248, 120, 44, 44).Is(out prompt.words),
        Kit.Row("Ways", 22, Centre).At(Bottom, 0, 46, 500, 104).With(
            Kit.Button("Shop", Hue.Green, "", icon: "coinsPile").Term("shop").Sized(220, 104).OnClick(prompt, static p => p.FetchCoins()).Is(out prompt.shop),
            PriceButton.Build(isMain: true).Sells(UnlockMapManager.Product).Sized(250, 104)),
    ]);

    /// <summary>True if the player lacks nothing but coins. Only then does the window offer to buy coins.</summary>
    static bool OnlyCoinsAreMissing => ZooAirshipUpgradeManager.Instance.GetActiveUpgradeController()?.IsCurrentUpgradeReady(hasMoneyAsWell: false) == true;

    void FetchCoins()
    {
        Close();
        UIController.Instance.ShowShopAtPage(ShopUI.PageTarget.Coins, ignoreSales: true);
    }

    public override void OnCreate() => this.HearsWhenShown(OstrixEventKey.IAP_PURCHASE_SUCCESS, Close);

    public override void OnEnable()
    {
        shop.On = OnlyCoinsAreMissing;
        words.Value = Texts.Format("unlockMapText", OstrixGameUtils.GetPriceDisplay(PaymentManager.Instance.GetProductData(UnlockMapManager.Product)));
    }
}

using static Engine.Anchor;

namespace Trovano;

/// <summary>The window that offers the next stop for money, because the player lacks something for it. Whoever pays needs nothing else.</summary>
public sealed class UnlockMapPrompt : WindowScreen
{
    Text missing = null!, words = null!;
    GameObject shop = null!, price = null!;

    [Template("Ostrix/Prefabs/UI/UnlockMapPrompt")]
    static GameObject Build() => Panel<UnlockMapPrompt>("unlockMapTitle", Hue.Gold, 580, 640, static prompt =>
    {
        prompt.price = PriceButton.Build(static price => Buy(price), isMain: true).Sized(250, 104);
        // Beside the button is the way to the shop.
        prompt.price.Find("Before")!.At(Top, 0, 44, 110, 30);
        return
        [
            Kit.Icon("Picture", "map", 170).At(Top, 0, -70),
            Kit.Text("Missing", "", Theme.Head.At(27).In(Hue.Red.Bottom), wraps: true).BestFit().Wide(Top, -240, 84, 40, 40).Is(out prompt.missing),
            Kit.Text("Words", "", Theme.Body.At(28), wraps: true).BestFit().Wide(Top, -332, 120, 44, 44).Is(out prompt.words),
            Kit.Row("Ways", 22, Centre).At(Bottom, 0, 46, 500, 104).With(
                Kit.Button("Shop", Hue.Green, "", icon: "coinsPile").Term("shop").Sized(220, 104).OnClick(prompt, static p => p.FetchCoins()).Is(out prompt.shop),
                prompt.price),
        ];
    });

    /// <summary>What the player has not done yet for the next stop. If nothing is left he lacks only coins, and the window offers to buy them.</summary>
    static List<string> Missing => ZooAirshipUpgradeManager.Instance.GetActiveUpgradeController() is { } ship && ship.GetNextUpgrade() is { } next
        ? [.. next.requirements.Where(need => !ship.CheckUpgradeRequirement(need)).Select(static need => need.GenerateLocalisedDescription())] : [];

    /// <summary>Of a pack the player sees first what else it holds.</summary>
    static void Buy(ShopRefresh price)
    {
        if (price.purchaseId == UnlockMapManager.Product) price.Purchase();
        else ShopManager.Instance.ShowDetails(price.purchaseId, OfferPackType.None);
    }

    void FetchCoins()
    {
        Close();
        UIController.Instance.ShowShopAtPage(ShopUI.PageTarget.Coins, ignoreSales: true);
    }

    public override void OnCreate() => this.HearsWhenShown(OstrixEventKey.IAP_PURCHASE_SUCCESS, Close);

    public override void OnEnable()
    {
        var left = Missing;
        shop.On = left.Count == 0;
        missing.Value = left.Count > 0 ? string.Join('\n', left) : Texts.Get("noCoinsTitle");
        string product = UnlockMapManager.ForSale;
        price.Sells(product);
        words.Value = Texts.Format("unlockMapText", OstrixGameUtils.GetPriceDisplay(PaymentManager.Instance.GetProductData(product)));
    }
}

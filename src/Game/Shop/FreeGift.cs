using static Engine.Anchor;

namespace Trovano;

/// <summary>Offers the player some coins for watching a film when he closes the shop.</summary>
public sealed class FreeGift : WindowScreen
{
    const string Source = "FreeGift", Placement = "close_shop_coin";

    int coinNum;
    GameObject coinTxt = null!;

    /// <summary>One and a half times what an easy mission pays.</summary>
    static int Coins => (int)MathF.Round(UIControllerManager.Instance.EasyMissionValue * 1.5f);

    /// <summary>False while films are switched off or the gift would hold no coins.</summary>
    public static bool IsWorthIt => OnlineParameter.IsVideoEnabled() && Coins > 0;

    [Template("Ostrix/Prefabs/UI/FreeGift")]
    static GameObject Build() => Panel<FreeGift>("freeGiftTitle", Hue.Violet, 580, 620, static screen =>
    [
        Kit.Icon("Coins", "coinsSack", 210).At(Top, 0, -66),
        Kit.Text("Amount", "", Theme.Hero.At(62).On(Hue.Gold)).Wide(Top, -278, 74, 40, 40).Is(out screen.coinTxt),
        Kit.Text("Text", "", Theme.Body.At(27), wraps: true).Term("freeGiftText").Wide(Top, -356, 76, 44, 44),
        FilmButton.Build("Watch", style: Theme.Big.At(40), tells: true).Main().Term("freeGiftWatch").At(Bottom, 0, 46, 400, 110)
            .OnClick(screen, static s => s.OnBtnWatch()),
    ]);

    public override void OnEnable()
    {
        coinNum = Coins;
        coinTxt.Get<Text>()!.Value = $"+{coinNum:n0}";
    }

    public void OnBtnWatch()
    {
        if (IsClosing) return;
        AdManager.Instance.GiveForVideo(Placement, () =>
        {
            EconomyManager.Instance.EarnMoney(coinNum, Source, Source);
            ShopManager.Instance.GotFreeGift();
            if (this.Alive) Close();
        });
    }
}

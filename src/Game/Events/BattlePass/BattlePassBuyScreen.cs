using static Engine.Anchor;

namespace Trovano;

/// <summary>Sells the golden side of a pass. The rider in the picture already wears its hat. If the player has that, something else stands there.</summary>
public sealed class BattlePassBuyScreen : WindowScreen
{
    static readonly PerGame<GameWindow> window = new(static () => new("BattlePassBuy"));

    GameObject gifts = null!, price = null!;
    Film rider = null!;

    [Template("Ostrix/Prefabs/UI/BattlePassBuy")]
    static GameObject Build() => Panel<BattlePassBuyScreen>("passGolden", Hue.Gold, 640, 900, static screen =>
    [
        Kit.Panel("Rays", Look.Rays, Hue.Gold).At(Top, 0, -40, 560, 560),
        Film.Of("Rider", 400, setup: static f => (f.Podium, f.TurnedDegrees) = (Hue.Gold, 205)).At(Top, 0, -90).Is(out screen.rider),
        Kit.Text("Why", "", Theme.Head.At(28), wraps: true).Term("passGoldenWhy").Wide(Top, -500, 76, 40, 40),
        Kit.Row("Gifts", 18, Centre).Wide(Top, -586, 116, 24, 24).Is(out screen.gifts),
        PriceButton.Build(isMain: true).At(Bottom, 0, 40, 320, 108).Is(out screen.price),
    ]);

    public static void Open(BattlePassDataController pass) => window.Value.Open<BattlePassBuyScreen>()?.Show(pass);

    void Show(BattlePassDataController pass)
    {
        const int shown = 4;
        var golden = pass.AllGifts(golden: true);
        gifts.Refill(pass.GoldenSteps(shown)
            .Select(static step => RewardPicture.WithAmount(step.Gift).With(BattlePassPage.Disc(step.Rung, reached: false, size: 44).At(TopLeft, -8, 8))));
        rider.Show(golden.Find(static gift => gift.hatIndex >= 0) is { } hat ? () => OwnRider.With(hat.hatIndex) : PackStar.Of(golden).Model);
        price.Sells(pass.Product);
        if (pass.specialEvent is SpecialEventNewPlayerBP) Report.Event(ThinkingDataNewPlayerBPConstants.EVENT_BUY_MAIN_DISPLAY);
    }

    /// <summary>After a purchase the window closes, to make room for the gifts.</summary>
    public override void OnCreate() => this.HearsWhenShown(OstrixEventKey.IAP_PURCHASE_SUCCESS, Close);
}

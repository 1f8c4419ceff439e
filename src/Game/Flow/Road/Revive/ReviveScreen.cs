using static Engine.Anchor;
using static Trovano.UIController.OfferBarResponse;

namespace Trovano;

/// <summary>The offer to ride on after a fall. A ring shows the seconds left, and a tap beside the buttons makes it run faster.</summary>
static class ReviveScreen
{
    const float RingSize = 370, RingHeight = 206;

    /// <summary>In seconds. This screen shows the metres and the coins too, so it waits until those of the ride are gone.</summary>
    const float AfterTheDusk = 0.2f;

    /// <summary>The buttons come last: a hand that still rides presses once more when the ride is over, and must not meet them.</summary>
    const float AfterTheLastPress = 0.6f;

    static UIController Hud => UIController.Instance;

    [Template("HUD/ReviveOfferBar")]
    static GameObject Build() => Kit.Box("ReviveOfferBar").Fill().With(
        Offer().Hidden(),
        Kit.TouchArea("Restart").Everywhere().And<TouchToRide>().Hidden().Is(out GameObject restart).With(
            Kit.Icon("Finger", "hand", 120).And<KeyWords>().At(Centre, 0, -320).And<Breathing>(),
            Kit.Text("Text", "", Theme.Big.At(52)).BestFit().Term("captureTouchToRide").And<KeyWords>().At(Centre, 0, -430, 640, 70)),
        Kit.Text("AdAfterRun", "", Theme.Number.At(27)).BestFit().At(Top, 0, -130, 640, 40).Hidden().Is(out GameObject filmLater))
        .PartsFor<UIController>(hud => (hud.reviveOfferBarRestartObject, hud.reviveOfferAdShowAfterText) = (restart, filmLater));

    static GameObject Offer() => Kit.Screen("Offer", veil: false).Is(out GameObject offer).With(
        Kit.TouchArea("Skip").Everywhere().OnClick(static () => Hud.SkipReviveTap()).Leaves(),
        Kit.Panel("Rays", Look.Rays).At(Centre, 0, RingHeight, 960, 960).And<Entrance>(),
        Resources.Build("HUD/CoinCounter")?.At(TopRight, -22, -28).Outermost().And<Entrance>(static e => e.Delay = AfterTheDusk),
        Kit.Text("Title", "", Theme.Hero.At(72) with { Arc = 900 }).Term("reviveTitle").At(Centre, 0, 470, 620, 96).And<Entrance>(),
        Countdown().Is(out RingBar ring).Is(out Text seconds),
        Kit.Text("Metres", "", Theme.Hero.At(76).In(Colour.White, Theme.Cream)).At(Centre, 0, -62, 600, 84)
            .And<RunMetres>().And<Entrance>(static e => e.Delay = AfterTheDusk),
        Kit.Text("Close", "", Theme.Body.At(28).In(Hue.Gold.Top)).At(Centre, 0, -142, 640, 40)
            .And<NearBest>().And<Entrance>(static e => e.Delay = AfterTheDusk),
        Kit.Column("Options", 30, Centre).At(Centre, 0, -392, 520, 420).And<Entrance>(static e => e.Delay = AfterTheLastPress).With(
            ByBird().OnlyOnceSeen().AfterRide().Main().And<SubscribeReviveEffectUI>()
                .With(SubscribeEffectUI.Rescues().At(TopLeft, 20, 16)).Is(out GameObject bird),
            Option(FilmButton.Build("yesAd", style: Theme.Big, tells: true).Term("reviveRide"), ReviveAd).Is(out GameObject film),
            OstrixLocalization.IsChinaChannel() ? ChinaChannelPanelRevive.Build() : null,
            ForCoins(out var price).Is(out GameObject coins),
            Kit.Panel("no", Look.Glass).Sized(300, 72).And<PressedSmaller>().OnClick(static () => Hud.ReviveOfferBarResponse(ReviveCanceled)).Leaves().With(
                Kit.Text("Text", "", Theme.Body.At(27).In(Hue.Pale.Bottom)).Term("noThanks").Fill(20, 0, 20, 0))))
        .PartsFor<UIController>(hud =>
        {
            (hud.reviveOfferBar, hud.reviveOfferBarRing, hud.reviveOfferBarTimerText, hud.reviveOfferBarCostText) = (offer, ring, seconds, price);
            (hud.reviveBirdButton, hud.reviveAdButton, hud.reviveMoneyButton) = (bird, film, coins);
        });

    static GameObject Countdown()
    {
        var ring = Kit.Countdown("Countdown", RingSize).At(Centre, 0, RingHeight).And<Entrance>();
        var medallion = SteedPicture.Medallion(RingSize * 0.7f).At(Centre);
        medallion.GetInChildren<SteedPicture>()!.Instead = NearBest.Culprit;
        ring.Add(medallion).SiblingIndex = 0;
        return ring;
    }

    static GameObject ByBird()
    {
        var button = Kit.Button("yesReviveBird", Hue.Green, "", "heart", " ", Theme.Big).Term("reviveRide");
        button.Sub.Term = "reviveByBird";
        return Option(button, ReviveBird);
    }

    static GameObject ForCoins(out Text price) => Option(Priced("yesMoney", "coin", out price), ReviveMoney);

    /// <summary>A button with its effect on the left and its price on the right.</summary>
    /// <param name="icon">The icon for the kind of payment, or "" if the price includes it.</param>
    internal static GameObject Priced(string name, string icon, out Text price)
    {
        var button = Kit.Button(name, Hue.Gold).Spends().AfterRide();
        button.Find("Face")!.With(
            Kit.Text("Words", "", Theme.Big.On(Hue.Gold)).Term("reviveRide").Fill(24, 0, 246, 0),
            Kit.Panel("Price", Look.Plain, radius: 36).Tinted(Hue.Gold.Ink).At(Right, -22, 0, 196, 72).With(
                icon == "" ? null : Kit.Icon("Coin", icon, 84).At(Left, -16),
                Kit.Text("Text", "", Theme.Number.At(42) with { LineWidth = 0 }).Fill(icon == "" ? 16 : 66, 0, 16, 0).Is(out price)));
        return button;
    }

    /// <summary>
    /// The first press of a key only frames the uppermost of these buttons. On the next screen Enter starts a new ride, and pressed a moment
    /// too early it would buy something here. To give up the ride, the player has to move the frame to "No, thank you".
    /// </summary>
    static GameObject Option(GameObject button, UIController.OfferBarResponse answer) =>
        button.Sized(0, 132).OnClick(() => Hud.ReviveOfferBarResponse(answer));

    /// <summary>Shows what a film brings besides the ride, on the upper edge of its button.</summary>
    [Template("Ostrix/Prefabs/UI/Revive/AdMorefeature")]
    static GameObject MoreForAVideo() => Kit.Box("AdMorefeature").At(Top, 0, 24, 560, 40).With(
        Kit.Box("bg").Fill().With(Kit.Row("Items", 12, Centre).Fill().With(
            Kit.Flag("", Hue.Violet, "luckMore").Term("reviveMoreLuck"),
            Kit.Flag("", Hue.Violet, "coinMore").Term("reviveMoreCoins"))));
}

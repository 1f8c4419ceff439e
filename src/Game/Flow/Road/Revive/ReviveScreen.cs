using static Engine.Anchor;
using static Trovano.UIController.OfferBarResponse;

namespace Trovano;

/// <summary>"ReviveOfferBar": the ring runs out, and a tap beside the buttons makes it run faster.</summary>
static class ReviveScreen
{
    const float RingSize = 330;

    static UIController Hud => UIController.Instance;

    [Template("HUD/ReviveOfferBar")]
    static GameObject Build() => Kit.Box("ReviveOfferBar").Fill().With(
        Offer().Hidden(),
        Kit.TouchArea("Restart").Fill(-1000, -1000, -1000, -1000).And<TouchToRide>().Hidden().With(
            Kit.Icon("Finger", "hand", 120).At(Centre, 0, -190).And<Breathing>(),
            Kit.Text("Text", "", Theme.Big.At(52)).Term("reviveTouch").At(Centre, 0, -300, 640, 70)),
        Kit.Text("AdAfterRun", "", Theme.Body.In(Colour.White)).At(Top, 0, -130, 640, 40).Hidden());

    static GameObject Offer() => Kit.Screen("Offer").With(
        Kit.TouchArea("Skip").Fill(-1000, -1000, -1000, -1000).OnClick(static () => Hud.SkipReviveTap()),
        Kit.Panel("Rays", Look.Rays).At(Centre, 0, 156, 900, 900),
        Kit.Text("Title", "", Theme.Hero.At(78) with { Arc = 760 }).Term("reviveTitle").At(Top, 0, -196, 690, 96).And<Entrance>(),
        Kit.Countdown("Countdown", RingSize).At(Centre, 0, 156).And<Entrance>().With(Kit.Icon("Steed", "buffalo", 200).At(Centre, 0, 6).And<SteedPicture>()),
        Kit.Text("Close", "", Theme.Body.At(27).In(Colour.White)).At(Centre, 0, -88, 660, 40).And<NearBest>(),
        Kit.Column("Options", 18, Top).At(Bottom, 0, 96, 490, 420).With(
            Option("yesReviveBird", Hue.Green, "heart", "reviveRide", "reviveByBird", ReviveBird).Main(),
            Option("yesAd", Hue.Violet, "video", "reviveRide", "reviveByFilm", ReviveAd),
            Option("yesMoney", Hue.Gold, "coin", "reviveRide", null, ReviveMoney),
            Kit.TouchArea("no").Sized(0, 70).And<PressedSmaller>().OnClick(static () => Hud.ReviveOfferBarResponse(ReviveCanceled)).With(
                Kit.Text("Text", "", Theme.Body.At(27).In(Colour.Hex("d9c4ec"))).Term("noThanks").Fill())));

    static GameObject Option(string name, Hue hue, string icon, string label, string? sub, UIController.OfferBarResponse answer)
    {
        var button = Kit.Button(name, hue, "", icon, " ", Theme.Big.At(40)).Sized(0, 126).OnClick(() => Hud.ReviveOfferBarResponse(answer));
        button.Find("Face/Label")!.Term(label);
        if (sub is not null) button.Find("Face/Sub")!.Term(sub);
        return button;
    }
}

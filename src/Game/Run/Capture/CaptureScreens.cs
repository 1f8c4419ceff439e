using static Engine.Anchor;

namespace Trovano;

/// <summary>What the player sees of a catch: a cheer, the camera in his hands, and the picture with its name.</summary>
static class CaptureScreens
{
    const float PhotoSize = 440, PolaroidWidth = 520, PolaroidHeight = 640;

    static AnimalCaptureController Capture => AnimalCaptureController.Instance;

    [Template("HUD/AnimalCapture")]
    static GameObject Cheer() => Kit.Box("AnimalCapture").Fill().And<HudScreen>(static s => s.ShownIn = ["UI_animalCapture"]).With(
        Kit.Panel("Rays", Look.Rays).At(Centre, 0, 250, 900, 900).And<Entrance>(),
        Kit.Text("Caught", "", Theme.Hero.At(104)).Term("captureCaught").At(Centre, 0, 330, 700, 130).And<Entrance>(),
        Kit.Ribbon("", Hue.Gold, 460).At(Centre, 0, 216, 460, 88).And<Entrance>(static e => e.Delay = 0.15f),
        Kit.Flag("", name: "OfToday").Term("captureOfToday").At(Centre, 0, 130, 260, 44).Hidden(),
        Kit.Box("Confetti").Fill().And<Confetti>(static c => (c.Pieces, c.Speed) = (90, 420)));

    [Template("HUD/SelfieMode")]
    static GameObject Selfie() => Kit.Box("SelfieMode").Fill().And<HudScreen>(static s => s.ShownIn = ["UI_selfieMode"]).With(
        Kit.Panel("Plate", Look.Glass).At(Top, 0, -34, 480, 128).And<Entrance>().With(
            Kit.Text("Name", "", Theme.Title.At(50)).At(Top, 0, -12, 330, 62),
            Kit.Text("Rarity", "", Theme.Number.At(26)).At(Bottom, 0, 14, 400, 34),
            Kit.RoundButton("Rename", Hue.Pale, "edit", 62).At(Right, -16, 12).OnClick(static () => Capture.RenameButton())),
        Kit.Panel("Arrows", Look.Glass).At(Bottom, 0, 258, 400, 64).With(
            Kit.Icon("Left", "left", 34).At(Left, 20, 0), Kit.Icon("Right", "right", 34).At(Right, -20, 0),
            Kit.Text("Text", "", Theme.Body.In(Colour.White)).Term("selfieDrag").Fill(56, 0, 56, 0)),
        Kit.RoundButton("Shutter", Hue.Green, "cameraSign", 156).Main().At(Bottom, 0, 70).And<Entrance>().OnClick(static () => Capture.TakeSelfie()),
        Kit.Button("Skip", Hue.Pale, "", style: Theme.Head.At(26)).Term("selfieSkip").At(BottomRight, -26, 100, 180, 74).OnClick(static () => Capture.FinishCapture()));

    [Template("HUD/SelfieTaken")]
    static GameObject Picture() => Kit.Box("SelfieTaken").Fill().And<HudScreen>(static s => s.ShownIn = ["UI_selfieTaken"]).With(
        Kit.Panel("Veil", Look.Veil).Fill(),
        Kit.Panel("Polaroid", Look.Card).At(Centre, 0, 130, PolaroidWidth, PolaroidHeight).And<Entrance>().With(
            Kit.Box("Photo").At(Top, 0, -40, PhotoSize, PhotoSize).And<RawImage>(static i => i.Radius = 10),
            Kit.Text("Name", "", Theme.Head.At(56)).At(Bottom, 0, 70, 460, 70),
            Kit.Text("Rarity", "", Theme.Number.At(30)).At(Bottom, 0, 28, 460, 40)),
        Kit.Button("RideOn", Hue.Green, "", icon: "play").Term("captureRideOn").Main().At(Bottom, 0, 190, 440, 120).And<Entrance>(static e => e.Delay = 0.2f)
            .OnClick(static () => Capture.FinishCapture()),
        Kit.Button("Zoo", Hue.Blue, "", icon: "home").Term("captureToZoo").At(Bottom, 0, 84, 320, 86).And<Entrance>(static e => e.Delay = 0.28f)
            .OnClick(static () => Capture.FinishCaptureZoo()));

    [Template("HUD/TouchStart")]
    static GameObject RideOn() => Kit.Box("TouchStart").Fill().Hidden().With(
        Kit.Icon("Finger", "hand", 120).At(Centre, 0, -250).And<Breathing>(),
        Kit.Text("Text", "", Theme.Title).Term("captureTouchToRide").At(Centre, 0, -350, 640, 70));
}

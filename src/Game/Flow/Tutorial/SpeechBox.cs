using static Engine.Anchor;

namespace Trovano;

/// <summary>Where the crew speaks: a tap anywhere goes on.</summary>
static class SpeechBox
{
    [Template("HUD/SpeechBox")]
    static GameObject Build() => Kit.TouchArea("SpeechBox").Everywhere().OnClick(static () => CutsceneManager.Instance.ScreenTapped()).Hidden().With(
        Kit.Box("Box").At(Centre, 0, 0, 676, 244).Hidden().With(
            Kit.Panel("Bar", Look.Sheet).Fill(96, 0, 0, 0),
            Kit.Panel("Frame", Look.Disc, Hue.Blue).At(Left, 0, 0, 224, 224).With(Kit.Icon("Portrait", "people", 214).At(Centre)),
            Kit.Panel("Name", Look.Flag, Hue.Gold).At(TopLeft, 226, 24, 220, 50).With(Kit.Text("Text", "", Theme.Number.At(28).On(Hue.Gold)).Fill()),
            Kit.Text("Text", "", Theme.Head.At(30), TopLeft, wraps: true).BestFit().Fill(244, 42, 30, 40),
            Kit.Icon("More", "play", 40).Tinted(Colour.Hex("f0833c")).At(BottomRight, -18, 14).And<Breathing>(static b => b.Swell = 0.14f)));
}

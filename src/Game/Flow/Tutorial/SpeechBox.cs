/*
 * Builds the crew's speech box over a touch area that passes taps to CutsceneManager, and gives
 * that manager the parts it needs to show someone speaking.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>The box in which the crew speaks. A tap anywhere goes on.</summary>
static class SpeechBox
{
    /// <summary>
    /// The touch area and the box inside it are hidden separately, so both must be turned on before
    /// any words are seen. With the outer one alone, taps still reach ScreenTapped. The name and
    /// the line start empty.
    /// </summary>
    [Template("HUD/SpeechBox")]
    static GameObject Build() =>
        Kit.TouchArea("SpeechBox").Everywhere().OnClick(static () => CutsceneManager.Instance.ScreenTapped()).Hidden().Is(out GameObject screen).With(
            Kit.Box("Box").At(Centre, 0, 0, 676, 244).Hidden().And<ReadsInOrder>().Is(out GameObject box).With(
                Kit.Panel("Bar", Look.Sheet).Fill(96, 0, 0, 0),
                Kit.Panel("Frame", Look.Disc, Hue.Blue).At(Left, 0, 0, 224, 224).With(Kit.Icon("Portrait", "people", 214).At(Centre).Is(out Image portrait)),
                Kit.Panel("Name", Look.Flag, Hue.Gold).At(TopLeft, 226, 24, 220, 50)
                    .With(Kit.Text("Text", "", Theme.Number.At(28).On(Hue.Gold)).Fill().Is(out Text name)),
                Kit.Text("Text", "", Theme.Head.At(30), TopLeft, wraps: true).BestFit().Fill(244, 42, 30, 40).Is(out Text line),
                Kit.Icon("More", "play", 40).Tinted(Colour.Hex("f0833c")).At(BottomRight, -18, 14).And<Breathing>(static b => b.Swell = 0.14f)))
            .PartsFor<CutsceneManager>(crew =>
            {
                (crew.fullScreenButton, crew.chatBox) = (screen, box.Rect);
                (crew.chatPortrait, crew.chatCharacterName, crew.chatText) = (portrait, name, line);
            });
}

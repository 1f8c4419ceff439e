/*
 * Builds a notice whose title, text and button label all come from text ids; Ok only closes the
 * window, so nothing has to be set before it is shown.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>Tells the player why no film can be shown.</summary>
sealed class NoFilmDialog : WindowScreen
{
    [Template("Ostrix/Prefabs/UI/PlayNoAdDialog")]
    static GameObject Build() => Panel<NoFilmDialog>("noFilmTitle", Hue.Violet, 580, 470, static screen =>
    [
        Kit.Icon("Film", "video", 150).At(Top, 0, -76),
        Kit.Text("Text", "", Theme.Body.At(28), wraps: true).Term("noFilmText").Wide(Top, -232, 90, 44, 44),
        Kit.Button("Ok", Hue.Green, "").Term("ok").At(Bottom, 0, 42, 260, 92).OnClick(screen, static s => s.Close()),
    ]);
}

using static Engine.Anchor;

namespace Trovano;

/// <summary>A window that leads out of the game: a picture, a sentence, and a button that opens a web page.</summary>
abstract class LinkScreen : WindowScreen
{
    protected static GameObject Panel<T>(string title, string icon, string words, GameObject? gift = null) where T : LinkScreen, new() =>
        Panel<T>(title, Hue.Blue, 600, gift is null ? 660 : 780, screen =>
        [
            Kit.Showcase(Hue.Blue, 270, Kit.Icon("Icon", icon, 190).At(Centre).And<Entrance>()),
            Kit.Text("Words", "", Theme.Head.At(29), wraps: true).BestFit().Term(words).Wide(Top, -356, 112, 40, 40),
            gift?.Wide(Top, -478, 116, 40, 40),
            Kit.Button("Go", Hue.Green, "", style: Theme.Big.At(38)).Main().Term("followGo").At(Bottom, 0, 36, 300, 104)
                .OnClick(screen, static s => s.Follow()),
        ]);

    protected abstract void Follow();
}

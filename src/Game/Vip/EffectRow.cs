using static Engine.Anchor;

namespace Trovano;

/// <summary>A row about something that a membership or a guest of honour does for the player: a picture, a title and a sentence.</summary>
static class EffectRow
{
    const float Height = 118, Side = 84;

    public static GameObject Build(Sprite? picture, string title, string words) => Kit.Panel("Effect", Look.Card).AsRow(Height).With(
        Kit.Icon("Icon", "star", Side).Set<Image>(i => i.Sprite = picture ?? i.Sprite).At(Left, 14),
        Kit.Text("Title", title, Theme.Head.At(26), Left).BestFit().Wide(Top, -12, 36, Side + 30, 18),
        Kit.Text("Text", words, Theme.Body.At(22), TopLeft, wraps: true).BestFit().Wide(Top, -48, 58, Side + 30, 18));

    /// <summary>An effect in a single line, where there is little room.</summary>
    public static GameObject Small(string icon, string words) => Kit.Panel("Effect", Look.Well, radius: 20).And<ReadsInOrder>().With(
        Kit.Icon("Icon", icon, 46).At(Left, 10), Kit.Text("Text", words, Theme.Body.At(21), Left, wraps: true).BestFit().Fill(64, 3, 12, 3));
}

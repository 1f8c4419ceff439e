using static Engine.Anchor;

namespace Trovano;

/// <summary>
/// A card that slides in below the counters of coins: a picture, a text, and one or two buttons. The newest is on top. A card with one button only
/// tells something, and leaves by itself. A question stays until it is answered, because it is asked only once.
/// </summary>
static class NoticeCard
{
    const float Width = 620, Height = 196, Below = 128;

    /// <summary>Seconds to reach the button after reading.</summary>
    const float Reaching = 2;

    public static GameObject Build(string name, GameObject picture, string words, params ReadOnlySpan<GameObject> answers)
    {
        var row = Kit.Row("Answers", 14, Right).Wide(Bottom, 14, 66, 150, 18);
        foreach (var answer in answers) row.Add(answer.Sized(196, 66));
        var card = Kit.Panel(name, Look.Cloth).At(Top, 0, -Below, Width, Height).And<Entrance>().With(
            picture.At(Left, 22),
            Kit.Text("Message", words, Theme.Head.At(25), Left, wraps: true).BestFit().Fill(150, 18, 22, 88), row);
        card.Add<StaysAtHome>().SecondsLeft = answers.Length > 1 ? float.PositiveInfinity : UIToast.SecondsToRead(words) + Reaching;
        UIController.Instance.uiAnim!.Object.Add(card);
        card.SiblingIndex = card.Parent!.ChildCount - 1;
        return card;
    }

    public static GameObject Answer(string name, Hue hue, string term, Action click) =>
        Kit.Button(name, hue, "", style: Theme.Label.At(27)).Term(term).OnClick(click);
}

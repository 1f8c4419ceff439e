using static Engine.Anchor;

namespace Trovano;

/// <summary>A card that slides in below the counters of coins: a picture, a text, and one or two buttons. The newest is on top.</summary>
static class NoticeCard
{
    const float Width = 620, Height = 196, Below = 128;

    public static GameObject Build(string name, GameObject picture, string words, params ReadOnlySpan<GameObject> answers)
    {
        var row = Kit.Row("Answers", 14, Right).Wide(Bottom, 14, 66, 150, 18);
        foreach (var answer in answers) row.Add(answer.Sized(196, 66));
        var card = Kit.Panel(name, Look.Cloth).At(Top, 0, -Below, Width, Height).And<Entrance>().And<StaysAtHome>().With(
            picture.At(Left, 22),
            Kit.Text("Message", words, Theme.Head.At(25), Left, wraps: true).BestFit().Fill(150, 18, 22, 88), row);
        UIController.Instance.uiAnim!.Object.Add(card);
        card.SiblingIndex = card.Parent!.ChildCount - 1;
        return card;
    }

    public static GameObject Answer(string name, Hue hue, string term, Action click) =>
        Kit.Button(name, hue, "", style: Theme.Label.At(27)).Term(term).OnClick(click);
}

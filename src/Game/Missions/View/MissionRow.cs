using static Engine.Anchor;

namespace Trovano;

/// <summary>A task on a card: its picture, what has to be done, how far it is, and what it pays.</summary>
static class MissionRow
{
    public const float Height = 156;

    /// <param name="height">Less where all rows are to be seen at once.</param>
    /// <param name="room">For what stands on the right.</param>
    public static GameObject Build(string name, GameObject face, string what, float progress,
        float target, Hue? hue, GameObject right, float height = Height, float room = 150)
    {
        float side = height - 32, from = side + 28, until = room + 22;
        return Kit.Panel(name, Look.Card, hue, 24).AsRow(height).With(
            Kit.Panel("Picture", Look.Picture, hue == Hue.Gold ? hue : null).At(Left, 14, 0, side, side).With(face.At(Centre, 0, -2)),
            Kit.Text("Title", what, Theme.Head.At(25).In(hue == Hue.Grey ? Theme.QuietInk : Theme.Ink) with { Leading = 1.06f }, Left, wraps: true).BestFit()
                .Wide(Top, -12, height - 72, from, until),
            Kit.Bar("Bar", Share(progress, target), hue == Hue.Gold ? Hue.Green : Hue.Blue, Tell(progress, target)).Wide(Bottom, 16, 32, from, until),
            right.At(Right, -12, 0, room, height - 24));
    }

    public static float Share(float progress, float target) => target > 0 ? Math.Clamp(progress / target, 0, 1) : 1;

    /// <summary>"2.5 / 10" minutes, and never more than there is to do.</summary>
    public static string Tell(float progress, float target) => string.Create(Texts.Numbers, $"{Math.Min(progress, target):#,0.#} / {target:#,0.#}");

    /// <summary>
    /// For a task that has to be done in one ride: says that the number is that of the best ride. Otherwise the player would wonder what he has done
    /// for it in the last one.
    /// </summary>
    public static GameObject TellsBest(this GameObject card, bool isBest)
    {
        if (isBest && card.GetInChildren<Bar>(hidden: true)?.Object.Find("Text")?.Get<Text>() is { } number)
        {
            // The numbers move closer together, or the word would make them small.
            number.Value = $"{Texts.Get("HighScoreFlagHint")} {number.Value.Replace(" / ", "/")}";
            number.Object.Fill(8, 0, 8, 0);
        }
        return card;
    }

    /// <summary>What the task pays, and the button that leads to it.</summary>
    public static GameObject PayAndGo(GameObject reward, GameObject? go) => Kit.Box("Right").And<ReadsInOrder>().With(
        reward.At(go is null ? Centre : Left), go?.At(Right, 0, 0, 68, 68));
}

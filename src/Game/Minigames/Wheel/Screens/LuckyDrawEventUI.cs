/*
 * Compares the player's lucky points with the turns at which two special prizes become certain,
 * and shows them as a text, a count and a bar. LuckyDrawMainUI places the strip and switches it on
 * only during an event; OnUpdate asks the manager each time but rewrites the texts only when the
 * points change.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>Shows during a lucky event which turns are certain to bring a special prize, and how many the player has done.</summary>
sealed class LuckyDrawEventUI : Component
{
    Text detail = null!, progress = null!;
    Bar progressBar = null!;
    /// <summary>
    /// Starts at a number that is no count of points, so that 0 points are written too.
    /// </summary>
    int shown = -1;

    static LuckyDrawManager Luck => LuckyDrawManager.Instance;

    public static GameObject Build()
    {
        var panel = Kit.Panel("LuckyEvent", Look.Glass, radius: 30);
        var ui = panel.Add<LuckyDrawEventUI>();
        return panel.With(
            Kit.Text("Detail", "", Theme.Head.At(24).In(Colour.White), wraps: true).BestFit().Wide(Top, -10, 42, 20, 20).Is(out ui.detail),
            Kit.Bar("Bar", 0, Hue.Gold).Wide(Bottom, 14, 32, 22, 130).Is(out ui.progressBar),
            Kit.Text("Progress", "", Theme.Number.At(22)).Wide(Bottom, 14, 32, 22, 130).Is(out ui.progress),
            Marks.Clock(static () => Luck.GetLuckyDrawEventLeftTime()).At(BottomRight, -18, 14));
    }

    public override void OnStart() => OnUpdate();

    public override void OnUpdate()
    {
        // Needs at least two rewards; of a longer list only the first and the last count.
        if (Luck.GetLuckyDrawEventReward() is not [var first, .., var second]) return;
        // With a luckyPoint of 9 the prize is certain on turn 10, so the count stops at 10/10.
        int points = Math.Min(Luck.giftCtr.GetLuckyPoint(), second.luckyPoint + 1);
        if (points == shown) return;
        shown = points;
        detail.Value = Texts.Format("luckCertainTurns", first.luckyPoint + 1, first.InfoText, second.luckyPoint + 1, second.InfoText);
        progress.Value = $"{points}/{second.luckyPoint + 1}";
        progressBar.Part = (float)points / (second.luckyPoint + 1);
    }
}

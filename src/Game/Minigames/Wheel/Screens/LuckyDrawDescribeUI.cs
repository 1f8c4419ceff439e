/*
 * Fills a window with one card for each prize that is enabled when it opens. OnStart reads the
 * manager's list, sorts it by the row's line, sizes the panel and passes each row with its chance
 * to Prize, which builds the card. Nothing here refreshes the cards later.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>Lists everything that the next turn can bring, with its chance. The chances come from the method that also draws.</summary>
sealed class LuckyDrawDescribeUI : WindowScreen
{
    const float Width = 660, RowHeight = 96, Gap = 10, Above = 140, Below = 50;

    GameObject panel = null!, prizes = null!;
    Text note = null!;

    [Template("Ostrix/Prefabs/UI/LuckyDrawSystem/LuckyDrawDescribe")]
    static GameObject Build()
    {
        var root = Panel<LuckyDrawDescribeUI>("luckPrizes", Hue.Violet, Width, Width, static ui =>
        [
            Kit.Text("Note", "", Theme.Body.At(24), wraps: true).BestFit().Wide(Top, -62, 70, 44, 44).Is(out ui.note),
            Kit.Column("Prizes", Gap).Fill(34, Above, 34, 0).Is(out ui.prizes),
        ]);
        root.Get<LuckyDrawDescribeUI>()!.panel = root.Find("Panel")!;
        return root;
    }

    public override void OnStart()
    {
        var luck = LuckyDrawManager.Instance;
        bool isFree = luck.IsCanFreeObtain();
        LuckyDrawData[] rows = [.. luck.LuckyDrawList.Where(static row => row.IsEnable()).OrderBy(static row => row.instructOrderIndex)];
        // Each card takes its height plus a gap, so six prizes need 140 + 6 * 106 + 50 = 826.
        panel.Sized(Width, Above + rows.Length * (RowHeight + Gap) + Below);
        // A certain prize goes first: its note replaces the one for a free turn.
        note.Value = luck.Certain is { } certain ? Texts.Format("luckCertain", certain.InfoText) : Texts.Get(isFree ? "luckFreeNote" : "luckNote");
        prizes.Refill(rows.Select(row => Prize(row, luck.ChanceOf(row, isFree))));
    }

    /// <summary>
    /// The chance is a fraction, shown in percent with at most one decimal: 0.0833 is rounded to 83
    /// thousandths and gives 8.3.
    /// </summary>
    static GameObject Prize(LuckyDrawData row, float chance)
    {
        var card = Kit.Panel(row.buffId, Look.Card, radius: 24).AsRow(RowHeight).With(
            Kit.Icon("Icon", "", 80).At(Left, 14, 0).Is(out Image icon),
            Kit.Text("Words", row.InfoText, Theme.Head.At(24), Left, wraps: true).BestFit().Fill(108, 8, 132, 8),
            Kit.Text("Chance", Texts.Format("percent", MathF.Round(chance * 1000) / 10),
                Theme.Head.At(27).In(chance > 0 ? Hue.Green.Ink : Theme.QuietInk), Right).At(Right, -22, 0, 106, 50));
        LuckyWheel.Show(icon, row);
        return card;
    }
}

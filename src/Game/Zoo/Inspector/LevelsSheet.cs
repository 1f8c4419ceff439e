/*
 * Builds the sheet with one row for each level from 1 to MAX_LEVEL. The texts start empty, and the
 * rows are handed to the InfoViewEnclosure, which also closes the sheet. InspectorScreen places it
 * over the panel, hidden at first.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>All levels of a pen with what each brings.</summary>
static class LevelsSheet
{
    const float RowHeight = 48;

    public static GameObject Build(InfoViewEnclosure view)
    {
        var rows = Enumerable.Range(1, InfoViewEnclosure.MAX_LEVEL).Select(static level =>
            Kit.Panel($"{level}", Look.Card, Hue.Pale, radius: 14).AsRow(RowHeight).With(
                Kit.Text("Number", $"{level}", Theme.Number.At(26)).Tall(Left, 6, 44, 2, 2),
                Kit.Text("Text", "", Theme.Body.At(20), Left).Fill(58, 2, 10, 2))).ToArray();
        // Both arrays follow the order of the rows, so level 1 is at index 0 in each.
        view.levelPanels = [.. rows.Select(static r => r.Get<Panel>()!)];
        view.levelStats = [.. rows.Select(static r => r.Find("Text")!.Get<Text>()!)];
        return Kit.Panel("UpgradesView").Is(out GameObject sheet).With(
            Kit.Column("Levels", 5).Fill(26, 26, 26, 20).With(rows),
            Kit.CloseButton().At(TopRight, 12, 34).OnClick(view, static v => v.CloseLevelInfo()))
            .PartsFor<UIControllerManager>(back => back.goUpgradesView = sheet);
    }
}

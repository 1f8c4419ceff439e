/*
 * Builds the panel on which the player chooses an upgrade, and the two kinds of row that go into
 * it. Build makes a hidden panel without rows and gives its component the row templates, the
 * column for them and the measures. Pen and Ship make the rows, both through Row, which connects
 * the texts, the picture and the button to a bar component of type T.
 */
using static Engine.Anchor;

namespace Trovano;

static class UpgradePanelScreen
{
    /// <summary>
    /// These measures depend on each other. A row is 664 - 30 - 30 = 604 wide, its words run from
    /// 148 + 38 = 186 to 472, and the button starts at 604 - 18 - 104 = 482. Words more than 10
    /// units wider would run under the button.
    /// </summary>
    const float Width = 664, RowHeight = 184, Gap = 16, Picture = 148, WordsWidth = 286;

    [Template("Ostrix/Prefabs/UI/ZooAirshipSpaceUI_UpgradePanel")]
    static GameObject Build()
    {
        var root = Kit.Box("ZooAirshipSpaceUI_UpgradePanel").Fill().Hidden();
        var panel = root.Add<ZooAirshipSpaceUI_UpgradePanel>(static p =>
            (p.upgradeBarEnclosurePrefab, p.upgradeBarShipPrefab) =
                (Resources.Template("ZooAirship/UpgradeBarEnclosure"), Resources.Template("ZooAirship/UpgradeBarShip")));
        // The list grows upwards from the lower edge, so that the airship above stays visible.
        var rows = Kit.Column("Rows", Gap).Wide(Bottom, 34, 0, 30, 30).And<FitSize>();
        panel.upgradeBarParent = rows;
        // The card starts with a height of 0. Its component gets 184 + 16 = 200 for each bar and
        // 122 for the head.
        var card = Kit.Panel("Panel").At(Bottom, 0, 22, Width, 0).And<Entrance>();
        (panel.card, panel.barHeight, panel.headHeight) = (card.Rect, RowHeight + Gap, 122);
        // The back key does nothing here: there is no way back to the choice until the player comes home again.
        return root.And<UIBack>().With(
            Kit.TouchArea("Still").Everywhere(),
            card.With(
                Kit.Ribbon("", Hue.Gold, 520).Term("upgradeChoose"),
                Kit.Text("Why", "", Theme.Small.At(25), wraps: true).Term("upgradeChooseWhy").Wide(Top, -60, 40, 40, 40),
                rows));
    }

    /// <summary>
    /// Build asks for this template by the same path, so the two strings have to change together.
    /// </summary>
    [Template("ZooAirship/UpgradeBarEnclosure")]
    static GameObject Pen()
    {
        var level = Kit.Text("Level", "", Theme.Number.At(28).On(Hue.Green));
        var row = Row<ZooAirshipSpaceUI_UpgradeBarEnclosures>("UpgradeBarEnclosure", Hue.Blue, "up");
        // Finds the frame by the name that Row gives it, so renaming it there would break this.
        row.Find("Picture")!.Add(Kit.Panel("Disc", Look.Disc, Hue.Green).At(BottomRight, 8, -8, 54, 54).With(level.Fill()));
        return row.Set<ZooAirshipSpaceUI_UpgradeBarEnclosures>(bar => bar.levelButtonDesc = level.Get<Text>()!);
    }

    [Template("ZooAirship/UpgradeBarShip")]
    static GameObject Ship() => Row<ZooAirshipSpaceUI_UpgradeBarShip>("UpgradeBarShip", Hue.Gold, "rocket");

    static GameObject Row<T>(string name, Hue hue, string icon) where T : ZooAirshipSpaceUI_UpgradeBarBase, new()
    {
        var picture = Kit.Icon("Animal", "pawPrint", Picture).At(Centre);
        var title = Kit.Text("Title", "", Theme.Head.At(32), Left).At(TopLeft, Picture + 38, -20, WordsWidth, 42);
        var words = Kit.Text("Words", "", Theme.Body.At(24), TopLeft, wraps: true).At(TopLeft, Picture + 38, -66, WordsWidth, 104).BestFit();
        var row = Kit.Panel(name, Look.Card).Sized(0, RowHeight);
        var bar = row.Add<T>(b => (b.barTitle, b.upgradeDesc, b.picture) = (title.Get<Text>()!, words.Get<Text>()!, picture.Get<Image>()!));
        return row.With(
            Kit.Panel("Picture", Look.Picture, hue).At(Left, 18, 0, Picture, Picture).With(picture),
            title, words,
            Kit.Button("Choose", Hue.Green, icon: icon).At(Right, -18, 0, 104, 104).OnClick(bar, static b => b.SelectUpgrade()));
    }
}

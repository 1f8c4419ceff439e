/*
 * Build lays out the card once and hands its parts to fields of the map, through which they can be
 * filled later. The card holds an info box and, over the same area, a text for the highest level
 * that starts hidden. HeightWith and Arrange cover what varies: the height that a list of
 * requirements needs, and the places of the pictures in the window.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>The card below the map. It shows the next level, its requirements, and the button that buys it.</summary>
static class UpgradeMapBar
{
    /// <summary>
    /// Arrange knows four different spots. A fifth picture, place 4, would lie exactly on that of
    /// place 2.
    /// </summary>
    const int MostNewcomers = 4;
    const float WindowSize = 140, Beside = 186, NeedsFrom = 172, NeedsWidth = 366, Width = 676, Margin = 24;

    public static GameObject Build(ZooAirshipUpgradeMapRegular map)
    {
        var name = Kit.Text("NextStop", "", Theme.Small.At(25), Left).At(TopLeft, Beside, -28, 440, 34);
        var newcomer = Kit.Text("Name", "", Theme.Head.At(40), Left).At(TopLeft, Beside, -60, 440, 52);
        GameObject[] faces = [.. Enumerable.Range(0, MostNewcomers).Select(static i => Kit.Icon("Animal" + i, "pawPrint"))];
        (map.newcomers, map.newcomerName) = ([.. faces.Select(static face => face.Get<Image>()!)], newcomer.Get<Text>()!);
        var window = Kit.Panel("Newcomers", Look.Picture, Hue.Gold).At(TopLeft, 28, -28, WindowSize, WindowSize).With(faces);
        // The right inset is 676 - 30 - 366 = 280. This keeps the list clear of the button, which
        // takes 236 + 30 = 266 from that edge.
        var needs = MapUpgradeRequirements.Build().Fill(30, NeedsFrom, Width - 30 - NeedsWidth, 0);
        var buy = Kit.Button("Upgrade", Hue.Green, "", icon: "coin", sub: " ", style: Theme.Big.At(40))
            .Spends().Main().At(BottomRight, -30, 36, 236, 116).And<ButtonFlash>()
            .OnClick(map, static m => m.UIResponse_UpgradeAirship())
            .Set<Button>(b => b.ClickWhenOff.Add(needs.Get<MapUpgradeRequirements>()!, static n => n.PointAtWhatIsLeft()));
        buy.With(CheaperSign.Build(SubscribePlusType.UpgradeMapCost));
        var badges = BadgeOnUI.Build().At(TopRight, -30, 20);
        map.badges = badges.Get<BadgeOnUI>()!;
        var info = Kit.Box("Info").Fill().And<ReadsInOrder>().With(window, name, newcomer, needs, buy, badges);
        var most = Kit.Text("MaxLevel", "", Theme.Head).Term("mapMaxLevel").Fill(24, 10, 24, 10).Hidden();
        var card = Kit.Panel("Bar", Look.Cloth).At(Bottom, 0, 26, Width, map.barSizeRegular).With(info, most);
        (map.nextUpgradeName, map.maxLevelText, map.upgradeInfoRoot) = (name.Get<Text>()!, most.Get<Text>()!, info);
        (map.upgradeInfoBacking, map.upgradeButton, map.requirementViewer) = (card.Rect, buy.Get<Button>()!, needs.Get<MapUpgradeRequirements>()!);
        buy.Find("Face")!.Find("Sub")!.Term("mapUpgrade");
        return card;
    }

    /// <summary>The height of the card with these requirements.</summary>
    public static float HeightWith(MapUpgradeRequirements needs) => NeedsFrom + needs.Height + Margin;

    /// <summary>A single picture fills the frame. Several share it, two in a row.</summary>
    public static void Arrange(UIRect face, int place, int count)
    {
        float size = count == 1 ? WindowSize : WindowSize * 0.6f, step = WindowSize * 0.22f;
        // Several pictures are 84 wide and 30.8 off the middle, so two side by side overlap by
        // 22.4. Places 0 and 1 are the upper left and lower right, which puts a pair on a
        // diagonal. Places 2 and 3 fill the lower left and upper right.
        var at = count == 1 ? Vector2.Zero : new Vector2(place % 2 == 0 ? -step : step, place is 0 or 3 ? step : -step);
        face.Object.At(Centre, at.X, at.Y, size, size);
    }
}

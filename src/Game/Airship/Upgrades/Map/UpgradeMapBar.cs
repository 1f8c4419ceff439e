using static Engine.Anchor;

namespace Trovano;

/// <summary>The card below the map that tells of the next level and sells it.</summary>
static class UpgradeMapBar
{
    const int MostRequirements = 2, MostNewcomers = 4;

    public static GameObject Build(ZooAirshipUpgradeMapRegular map)
    {
        var name = Kit.Text("NextStop", "", Theme.Head, Left).At(TopLeft, 30, -22, 420, 44);
        var animals = Kit.Row("Newcomers", 4).At(TopLeft, 26, -68, 420, 96);
        for (int i = 0; i < MostNewcomers; i++)
        {
            var picture = Kit.Icon("Animal" + i, "pawPrint", 92);
            animals.Add(picture);
            map.newcomers = [.. map.newcomers, picture.Get<Image>()!];
        }
        var newcomer = Kit.Text("Name", "", Theme.Head.At(28).In(Theme.QuietInk), Left).Sized(280, 92);
        animals.Add(newcomer);
        map.newcomerName = newcomer.Get<Text>()!;
        var needs = Needs();
        var buy = Kit.Button("Upgrade", Hue.Green, "", icon: "coin", sub: " ").Main().At(BottomRight, -26, 34, 216, 128).And<ButtonFlash>()
            .OnClick(map, static m => m.UIResponse_UpgradeAirship());
        var info = Kit.Box("Info").Fill().With(name, animals, needs, buy);
        var most = Kit.Text("MaxLevel", "", Theme.Head).Term("mapMaxLevel").Fill(24, 10, 24, 10).Hidden();
        var card = Kit.Panel("Bar", Look.Cloth).At(Bottom, 0, 26, 676, map.barSizeRegular).With(info, most);
        (map.nextUpgradeName, map.maxLevelText, map.upgradeInfoRoot) = (name.Get<Text>()!, most.Get<Text>()!, info);
        (map.upgradeInfoBacking, map.upgradeButton, map.requirementViewer) = (card.Rect, buy.Get<Button>()!, needs.Get<MapUpgradeRequirements>()!);
        map.upgradeCost = buy.Find("Face")!.Find("Label")!.Get<Text>()!;
        buy.Find("Face")!.Find("Sub")!.Term("mapUpgrade");
        return card;
    }

    static GameObject Needs()
    {
        var rows = new GameObject[MostRequirements];
        for (int i = 0; i < rows.Length; i++)
            rows[i] = Kit.Box("Requirement" + i).At(TopLeft, 30, -176 - i * 40, 390, 36).With(
                Kit.Panel("Box", Look.Well).At(Left, 0, 0, 30, 30),
                Kit.Icon("Tick", "check", 30).Tinted(Colour.Hex("2f9e3a")).At(Left, 1, 2),
                Kit.Text("Text", "", Theme.Body.At(23), Left).Fill(42, 0, 0, 0).Set<Text>(static t => t.BestFit = true));
        return Kit.Box("Requirements").Fill().And<MapUpgradeRequirements>(r => r.rows = rows).With(rows);
    }
}

/*
 * Builds an InfoViewParkEnclosure with its text, theme buttons, Max flag and buy buttons. The view
 * is added first, because the later parts are stored in its fields and the theme button calls it.
 * The buy buttons go through EnclosureTab.Buy, which gets the row passed in and hands back the
 * text for each cost.
 */
using static Engine.Anchor;

namespace Trovano;

static class ParkTab
{
    public static InfoViewParkEnclosure Build(GameObject buttons)
    {
        var root = Kit.Box("ParkView");
        var view = root.Add<InfoViewParkEnclosure>(static v => v.viewType = InfoViewType.Park);
        view.themeButton = Kit.Button("Theme", Hue.Violet, "", icon: "brush", style: Theme.Label.At(28)).Term("parkTheme").OnClick(view, static v => v.UIResponse_ThemeSelected());
        // It shares a row with the theme button and starts hidden.
        view.themeButtonInactive = Kit.Button("ThemeChosen", Hue.Grey, "", icon: "check", style: Theme.Label.At(28)).Term("parkThemeChosen").Hidden();
        view.bodyMax = Kit.Flag("", Hue.Violet, "Max").Term("MaxLevel").At(TopRight, -10, 12, 190, 40).Hidden();
        root.With(
            Kit.Panel("Well", Look.Well).Fill(0, 0, 0, 96).With(
                Kit.Text("Text", "", Theme.Body.At(26), wraps: true).Set<Text>(static t => t.BestFit = true).Fill(20, 6, 20, 6).Is(out view.bodyText)),
            Kit.Row("Themes", 0).Wide(Bottom, 2, 84).With(view.themeButton, view.themeButtonInactive), view.bodyMax);
        view.buildButton = EnclosureTab.Buy("BuildPark", "buildEnclosure", buttons, out view.buildCostText);
        view.upgradeButton = EnclosureTab.Buy("UpgradePark", "Upgrade", buttons, out view.upgradeCostText);
        return view;
    }
}

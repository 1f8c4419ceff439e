/*
 * Lets the player build and upgrade the park of the selected ZooWorldEnclosure and put its theme
 * on the ship. Build makes the parts and adds the two buy buttons to a row that it is given.
 * UpdateCruiseValue fills the head and UpdateView the tab itself; both ask ParkManager anew and do
 * nothing when the pen is not a park. The theme buttons change the override in ParkManager first,
 * then ShowOnTheShip refreshes the ship and swaps the buttons.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>The tab of a world's park, which can be built and raised. The player can also dress the whole ship in the manner of its world.</summary>
public sealed class InfoViewParkEnclosure : InfoViewBase
{
    const float ThemeHeight = 96;

    GameObject well = null!;
    public Text? bodyText;
    public GameObject? upgradeButton, buildButton, bodyMax, themeButton, themeButtonInactive;

    static ParkManager Parks => ParkManager.Instance;
    /// <summary>
    /// Theme overrides are kept per type of ship, and this is the key for setting, removing and
    /// comparing them.
    /// </summary>
    static ZooAirshipType Ship => ZooAirshipManager.Instance.lastAirshipLoaded;

    public static InfoViewParkEnclosure Build(GameObject buttons)
    {
        var root = Kit.Box("ParkView");
        var view = root.Add<InfoViewParkEnclosure>(static v => v.viewType = InfoViewType.Park);
        view.themeButton = Kit.Button("Theme", Hue.Violet, "", icon: "brush", style: Theme.Label.At(28)).Term("parkTheme")
            .OnClick(view, static v => v.UIResponse_ThemeSelected());
        view.themeButtonInactive = Kit.Button("ThemeChosen", Hue.Pale, "", icon: "brush", style: Theme.Label.At(28)).Term("parkThemeChosen")
            .OnClick(view, static v => v.UIResponse_ThemeTakenOff()).Hidden();
        view.bodyMax = Kit.Flag("", Hue.Violet, "Max").Term("MaxLevel").At(TopRight, -10, 12, 190, 40).Hidden();
        root.With(
            Kit.Panel("Well", Look.Well).Is(out view.well).With(
                Kit.Text("Text", "", Theme.Body.At(26), wraps: true).BestFit().Fill(20, 6, 20, 6).Is(out view.bodyText)),
            Kit.Row("Themes", 0).Wide(Bottom, 2, 84).With(view.themeButton, view.themeButtonInactive), view.bodyMax);
        view.buildButton = Buy("BuildPark", "buildEnclosure", buttons);
        view.upgradeButton = Buy("UpgradePark", "Upgrade", buttons);
        return view;
    }

    /// <summary>The buttons stand in a row that all tabs share, so they are hidden with this tab.</summary>
    public override void OnDisable()
    {
        upgradeButton?.On = false;
        buildButton?.On = false;
    }

    public override void UpdateCruiseValue()
    {
        if (Pen is not ZooWorldEnclosure park) return;
        var world = park.areaNameEnum;
        string name = Texts.Format("Park", Texts.Get("area" + world));
        // Levels are shown one higher than ParkManager counts them, so a built park at level 0
        // reads as level 1. An unbuilt park has no level line and a worth of 0.
        if (Parks.IsBuilt(world))
            ShowHead("flowerpot", name, Texts.Format("ParkLevel", Parks.GetParkLevel(world) + 1), $"+{park.Worth()}");
        else ShowHead("flowerpot", name, "", "0");
    }

    public override void UpdateView()
    {
        if (Pen is not ZooWorldEnclosure park) return;
        var world = park.areaNameEnum;
        Viewer?.SwitchActionButton(ActionButtonType.Play);
        OfferOtherPens();
        bodyText?.Value = Texts.Get($"Park{world}FlavourText");
        // The two answers together pick the button: an unbuilt park offers building, a built one
        // that can still grow offers the upgrade, and a built one that cannot grow shows only the
        // Max flag.
        bool built = Parks.IsBuilt(world), grows = Parks.CanUpgradePark(world);
        bodyMax?.On = !grows;
        buildButton?.On = !built;
        upgradeButton?.On = built && grows;
        // Building and upgrading take their price from the same call, so only the button that
        // receives it differs. At the highest level no price is asked for.
        if (grows) (built ? upgradeButton : buildButton)?.Costs(park.GetUpgradeCost());
        // The theme counts as chosen only if the ship's override names this very world. With the
        // theme of another world on the ship, this one is still offered.
        ShowTheme(built, chosen: Parks.GetAirshipThemeOverrideAsArea(Ship) == world);
    }

    /// <summary>The colours of a world are only offered once its park is built.</summary>
    void ShowTheme(bool built, bool chosen)
    {
        // The text gives up 96 at the bottom for the row of theme buttons, which reaches up to 2 +
        // 84 = 86. Without a built park it takes that room back.
        well.Fill(bottom: built ? ThemeHeight : 0);
        themeButton?.On = built && !chosen;
        themeButtonInactive?.On = built && chosen;
    }

    public void UIResponse_ThemeSelected()
    {
        if (Pen is not ZooWorldEnclosure park) return;
        Parks.SetAirshipThemeOverride(Ship, park.areaNameEnum);
        ShowOnTheShip(chosen: true);
    }

    /// <summary>
    /// No pen is needed here, because the override is removed by the type of ship alone.
    /// </summary>
    public void UIResponse_ThemeTakenOff()
    {
        Parks.RemoveAirshipThemeOverride(Ship);
        ShowOnTheShip(chosen: false);
    }

    /// <summary>
    /// Call this after the override has changed, since the ship is refreshed at once. Passing built
    /// as true holds because the theme buttons are only shown for a built park.
    /// </summary>
    void ShowOnTheShip(bool chosen)
    {
        Airship!.RefreshShipAnimations();
        AudioGlobal.UIConfirm();
        ShowTheme(built: true, chosen);
    }
}

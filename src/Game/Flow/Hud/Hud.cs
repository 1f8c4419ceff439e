namespace Trovano;

/// <summary>Builds the object "UI" of the scene, with everything that is drawn over the world.</summary>
static class Hud
{
    /// <summary>
    /// The screens in the order in which they are drawn, the last on top. To add one, write its name here, and a template "HUD/..." of that
    /// name with a <see cref="HudScreen"/> that says when it is shown.
    /// </summary>
    static readonly string[] screens =
    [
        "Splash", "ScreenFlash",
        "Zoo", "MissionZoo",
        "Run", "LandingHint", "Lesson", "SavannahStart", "CharacterSelect", "PauseMenu", "PauseCountdown", "MissionGame", "MissionScreenStart",
        "Dusk", "ReviveOfferBar",
        "OxygenBar", "AnimalCapture", "SelfieMode", "SelfieTaken", "TouchStart",
        "Results", "MiddleBars", "MissionRewardsScreen",
        "TraderScreen", "SpecialEventUI", "Shop",
        "MenuScreen", "SettingScreen",
        "NotificationBar", "InputBlocker", "AlwaysPressable", "TutorialTextBox", "SpeechBox",
        "Wipe", "Start",
    ];

    static readonly PerGame<Dictionary<string, GameObject?>> ready = new(static () => []);

    /// <summary>Builds the screens one by one before the HUD needs them. All in one frame would take too long.</summary>
    public static IEnumerable<string> MakeScreens()
    {
        foreach (string name in screens)
        {
            ready.Value[name] = Resources.Build("HUD/" + name);
            yield return name;
        }
    }

    static GameObject? Take(string name) => ready.Value.Remove(name, out var screen) ? screen : Resources.Build("HUD/" + name);

    [Template("Scene/UI")]
    static GameObject Build()
    {
        var eye = new GameObject("UICamera") { LocalPosition = new(0, 2000, 0) };
        var camera = eye.Add<Camera>(static c =>
            (c.Sees, c.Clear, c.Depth, c.Orthographic, c.Near, c.Far) = (Layers.UI, ClearMode.Depth, 10, true, 1, 200));
        // Models on a screen have their own light, and not that of the place where the player is.
        camera.Light = Lighting.Of("Portrait");

        var hud = Kit.Box("HUD").Fill();
        var animator = hud.Add<Animator>(static a => (a.Controller, a.RealTime) = (HudStates.Build(), true));
        foreach (string name in screens)
            if (Take(name) is { } screen) hud.Add(screen);
        HudPlaces.Complete(hud);
        hud.Add<HudStage>();

        var ui = new GameObject("UI");
        ui.Add(eye);
        var wardrobe = HatRewardScreen.BuildCameras();
        ui.Add(wardrobe.Stage.Object);
        var hats = ui.Add(HatRewardScreen.Build(wardrobe.Buttons, wardrobe.Scenery));
        ui.Add(Kit.Box("CANVAS").And<Canvas>(c => c.Camera = camera).With(hud));
        return ui.And<UIController>(c =>
        {
            (c.uiAnim, c.uiCamera, c.hatSelectionCamera) = (animator, camera, wardrobe.Stage);
            (c.hatRoot, c.hatRewardRoot, c.hatSelectionRoot) = (hats.Find("HatRoot"), hats.Find("HatRoot/Reward"), hats.Find("HatRoot/Wardrobe"));
            c.FindParts(hud);
        });
    }
}

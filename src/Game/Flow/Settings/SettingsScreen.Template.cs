using static Engine.Anchor;

namespace Trovano;

public sealed partial class SettingsScreen
{
    const float Width = 640, Height = 948, RowGap = 14, LanguageHeight = 94;

    /// <summary>What a language calls itself.</summary>
    const string NameTerm = "languageName";

    [Template("HUD/SettingScreen")]
    static GameObject Build()
    {
        var screen = Kit.Screen("SettingScreen").And<HudScreen>(static s => s.ShownIn = ["UI_settings"]);
        var settings = screen.Add<SettingsScreen>();
        settings.settingsRoot = settings.Rows();
        settings.languagesRoot = settings.Languages().Hidden();
        return screen.With(Kit.Panel("options").At(Centre, 0, 0, Width, Height).And<Entrance>().With(
            Kit.Ribbon("", Hue.Violet).Term("settings"),
            Kit.CloseButton().OnClick(settings, static s => s.BackButtonPressed()),
            settings.settingsRoot, settings.languagesRoot,
            Kit.Text("Version", $"{GameInfo.Name} {AssetBundleManager.GetVersion()}", Theme.Tiny).Wide(Bottom, 24, 26)));
    }

    GameObject Rows()
    {
        musicToggle = Switch(static (_, on) => Settings.SetMusic(on));
        sfxToggle = Switch(static (_, on) => Settings.SetSFX(on));
        shadowsToggle = Switch(static (_, on) => Settings.SetShadows(on));
        batteryToggle = Switch(static (_, on) => Settings.SetBattery(on));
        customAdToggle = Switch(static (_, on) => Settings.SetCustomAD(on));
        flickToggle = Switch(static (_, on) => Player.Instance.SetControlFlick(on));
        var steering = Kit.Slider("Steering", 1.5f, 0.5f, 2.5f);
        steeringSlider = steering.Get<Slider>()!;
        steeringSlider.Changed.Add(this, static (_, value) => Player.Instance.SetSteeringSensitivity(value));
        var language = Kit.Button("Language", Hue.Pale, "").Term(NameTerm).Sized(214, 68).OnClick(this, static s => s.ShowLanguages());
        return Kit.Column("Other", RowGap).Fill(40, 74, 40, 60).With(
            Row("music", Hue.Violet, "settingsMusic", musicToggle.Object),
            Row("sound", Hue.Blue, "settingsSounds", sfxToggle.Object),
            Row("swap", Hue.Teal, "settingsSteering", steering),
            Row("jump", Hue.Teal, "settingsFlick", flickToggle.Object),
            Row("battery", Hue.Gold, "settingsBattery", batteryToggle.Object),
            Row("starSign", Hue.Orange, "settingsShadows", shadowsToggle.Object),
            Row("globe", Hue.Green, "settingsLanguage", language),
            Row("heartSign", Hue.Red, "settingsPersonal", customAdToggle.Object));
    }

    static GameObject Row(string sign, Hue hue, string term, GameObject control) => Kit.SettingRow(term, sign, hue, "", control).Term(term);

    Toggle Switch(Action<SettingsScreen, bool> changed)
    {
        var toggle = Kit.Toggle("Switch").Get<Toggle>()!;
        toggle.Changed.Add(this, changed);
        return toggle;
    }

    GameObject Languages()
    {
        var grid = Kit.Grid("Choices", 2, LanguageHeight, RowGap).Fill(44, 240, 44, 60);
        foreach (string code in Engine.Languages.All)
            grid.Add(Kit.Button(code, Hue.Blue, Texts.Get(NameTerm, code)).OnClick(() => Choose(code)));
        return Kit.Box("languages").Fill().With(Kit.Icon("Map", "map", 160).At(Top, 0, -66, 160, 160), grid);
    }
}

/*
 * Builds the settings window: a page of rows and a hidden page of languages in one panel. Build
 * adds the SettingsScreen component first, then Rows fills its fields with the controls that
 * OnEnable later sets to the saved values. Changes go straight to the managers, with no step to
 * confirm them. The language buttons are missing until ShowLanguages first needs them.
 */
using static Engine.Anchor;

namespace Trovano;

public sealed partial class SettingsScreen
{
    /// <summary>
    /// Two language buttons fill a line exactly: 2 * 269 + 14 = 552, which is the panel's 640 less
    /// 44 on either side. Change these numbers together with the margins of "Room".
    /// </summary>
    const float Width = 640, Height = 1152, CardGap = 16, TileHeight = 214, RowGap = 14, LanguageWidth = 269, LanguageHeight = 118;

    /// <summary>The term under which each language has its own name.</summary>
    const string NameTerm = "languageName";

    /// <summary>
    /// The same window as below, but tied to the HUD's settings state.
    /// </summary>
    [Template("HUD/SettingScreen")]
    static GameObject OfTheZoo() => Build().ShownIn(HudStates.Settings);

    /// <summary>The settings over another screen, to which they lead back.</summary>
    [Template("Ostrix/Prefabs/UI/China/SittingScreen")]
    static GameObject Build()
    {
        var screen = Kit.Screen("SettingScreen");
        screen.Find("Veil")!.Add<ClosesBeside>();
        var settings = screen.Add<SettingsScreen>();
        // Rows is an instance method because its controls are stored in this component and report
        // to it.
        settings.settingsRoot = settings.Rows();
        settings.languagesRoot = ChoiceOfLanguages(out settings.choices).Hidden();
        var panel = Kit.Panel("options").At(Centre, 0, -10, Width, Height).And<Entrance>()
            .And<OpensWide>(static o => (o.Closed, o.HeightForWidth) = (new(Width, Height), 0.5f));
        // The back event and the close button share one handler, so on the languages page both
        // return to the rows before a further press closes the window.
        return screen.And<UIBack>(b => b.hideUIEvent.Add(settings, static s => s.BackButtonPressed())).With(panel.With(
            Kit.Ribbon("", Hue.Violet).Term("settings"),
            Kit.CloseButton().OnClick(settings, static s => s.BackButtonPressed()),
            settings.settingsRoot, settings.languagesRoot,
            Kit.Text("Version", $"{GameInfo.Name} {AssetBundleManager.GetVersion()}", Theme.Tiny).Wide(Bottom, 64, 24),
            OstrixIDText.Build().At(Bottom, 0, 22, Width - 80, 44)));
    }

    GameObject Rows()
    {
        musicToggle = Switch(static (_, on) => Settings.SetMusic(on));
        sfxToggle = Switch(static (_, on) => Settings.SetSFX(on));
        shadowsToggle = Switch(static (_, on) => Settings.SetShadows(on));
        batteryToggle = Switch(static (screen, on) =>
        {
            // Must come before ShowShadows: saving battery changes the quality mode, and that
            // decides whether shadows are drawn and can be switched at all.
            Settings.SetBattery(on);
            screen.ShowShadows();
        });
        customAdToggle = Switch(static (_, on) => Settings.SetCustomAD(on));
        remindersToggle = Switch(static (_, on) => PushMessageManager.Instance.MayRemind = on);
        flickToggle = Switch(static (_, on) => Player.Instance.SetControlFlick(on));
        var steering = Kit.Slider("Steering", 1.5f, 0.5f, 2.5f).Sized(186, 54);
        steeringSlider = steering.Get<Slider>()!;
        steeringSlider.Changed.Add(this, static (_, value) => Player.Instance.SetSteeringSensitivity(value));
        // Labelled with the term for a language's own name, so the button shows the current
        // language.
        var language = Kit.Button("Language", Hue.Blue, "", style: Theme.Label.At(28)).Term(NameTerm).Sized(180, 68)
            .OnClick(this, static s => s.ShowLanguages());
        return Pages.Spread(CardGap, left: [0, 1],
            Kit.Row("Hearing", CardGap).Sized(0, TileHeight).With(
                Tile("notes", Hue.Violet, "settingsMusic", musicToggle.Object.ComesFirst()),
                Tile("loudspeaker", Hue.Blue, "settingsSounds", sfxToggle.Object)),
            Kit.SettingCard("Riding", Row("compass", Hue.Teal, "settingsSteering", steering), Row("hand", Hue.Teal, "settingsFlick", flickToggle.Object)),
            Kit.SettingCard("Seeing", Row("sun", Hue.Blue, "settingsShadows", shadowsToggle.Object),
                Row("charge", Hue.Blue, "settingsBattery", batteryToggle.Object)),
            Kit.SettingCard("Player", Row("earth", Hue.Violet, "settingsLanguage", language),
                Row("heart", Hue.Violet, "settingsPersonal", customAdToggle.Object),
                Row("bell", Hue.Violet, "settingsReminders", remindersToggle.Object), Account())).Fill(40, 76, 40, 92);
    }

    /// <summary>
    /// ShowAccount takes this box's parent as the row and the row's parent as the card, then hides
    /// the row and shrinks the card if neither button is on. Another layer between them would make
    /// it resize the wrong object.
    /// </summary>
    GameObject Account()
    {
        var place = Kit.Box("Account").Sized(180, 68);
        account = place.Add<LoginGoogleController>();
        place.With(
            account.loginBtn = Kit.Button("SignIn", Hue.Green, "", style: Theme.Label.At(28)).Term("signIn").Fill()
                .OnClick(account, static a => a.OnLoginClick()),
            account.logoutBtn = Kit.Button("SignOut", Hue.Pale, "", style: Theme.Label.At(28)).Term("signOut").Fill()
                .OnClick(account, static a => a.OnLogoutClick()));
        var row = Row("cloud", Hue.Violet, "settingsAccount", place);
        account.note = row.Find("Note")!.Get<Text>();
        return row;
    }

    static GameObject Tile(string icon, Hue hue, string term, GameObject control) => Kit.SettingTile(term, icon, hue, "", control).Term(term);

    static GameObject Row(string icon, Hue hue, string term, GameObject control)
    {
        var row = Kit.SettingRow(term, icon, hue, "", "", control).Term(term);
        // The note's term derives from the row's: "settingsShadows" needs a text
        // "settingsShadowsNote" too.
        row.Find("Note")!.Term(term + "Note");
        return row;
    }

    /// <summary>
    /// The screen is handed to the callback as an argument, which lets the callbacks be static and
    /// still reach it.
    /// </summary>
    Toggle Switch(Action<SettingsScreen, bool> changed)
    {
        var toggle = Kit.Toggle("Switch").Get<Toggle>()!;
        toggle.Changed.Add(this, changed);
        return toggle;
    }

    /// <summary>
    /// The grid is handed out empty; ShowLanguages takes a child count of 0 as the sign to fill it.
    /// </summary>
    static GameObject ChoiceOfLanguages(out GameObject choices) => Kit.Box("languages").Fill().With(
        Kit.Icon("Earth", "earth", 160).At(Top, 0, -66, 160, 160),
        Kit.Box("Room").Fill(44, 240, 44, 92).With(
            Kit.Grid("Choices", 0, LanguageHeight, RowGap, LanguageWidth)
                .Set<Grid>(static g => g.Align = Top).Wide(Top, 0, 0).And<FitSize>().And<Magnified>().Is(out choices)));

    // Made only when the player opens the languages, because all texts of a language are read to find its name.
    void AddLanguages()
    {
        // Each button is named by its code, because ShowLanguages compares that name with the
        // current language to colour it green. Its label is read in its own language, not the
        // current one.
        foreach (string code in Languages.All)
            choices.Add(Kit.Button(code, Hue.Blue, Texts.Get(NameTerm, code)).OnClick(() => Choose(code)));
    }
}

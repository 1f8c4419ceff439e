/*
 * Checks that the player's settings take effect, are stored, and come back after a restart or an
 * interruption. The tests enter the zoo first, because the managers and screens exist only there,
 * and then compare what the engine uses, such as the frame rate, the mixer levels or the state of
 * the screen, with what was chosen.
 */
namespace Game.Tests.Flow;

public class SettingsTests : FreshGame
{
    /// <summary>
    /// Reads what is really in force in the engine and not the value stored for the setting.
    /// </summary>
    static (int Rate, QualityMode Mode) Drawn => (Time.TargetRate, Quality.Mode);

    static float LowerEdge(GameObject box)
    {
        Span<Vector3> corners = stackalloc Vector3[4];
        // The first corner is used as a lower one, so its Y is the lower edge of the box.
        box.Rect.Corners(corners);
        return corners[0].Y;
    }

    [Fact]
    public void The_battery_saver_halves_the_pictures_and_gives_back_what_the_machine_can_hold()
    {
        // Chosen before the game starts, so that this is the quality to give back once the saver
        // is off.
        Quality.Mode = QualityMode.Balanced;
        EnterTheZoo();
        SettingsManager.Instance.SetBattery(true);
        Assert.Equal((30, QualityMode.Cheap), Drawn);
        // The saver has to survive a new beginning without its Cheap mode being taken for the
        // player's own quality.
        BeginAnew();
        Assert.Equal((30, QualityMode.Cheap), Drawn);
        SettingsManager.Instance.SetBattery(false);
        Assert.Equal((60, QualityMode.Balanced), Drawn);
    }

    [Fact]
    public void Every_language_is_offered_under_its_own_name_within_the_panel()
    {
        EnterTheZoo();
        UIController.Instance.ShowSettingsScreen();
        Frames(30);
        var screen = Scene.First<SettingsScreen>()!;
        screen.ShowLanguages();
        Frames(30);
        var buttons = Languages.All.Select(code => screen.languagesRoot.Find("Room/Choices/" + code)!).ToList();
        // A button counts as within the panel if its lower edge lies above that of the panel; a
        // list that grew too long would fail here with the button's name.
        Assert.All(buttons, button => Assert.True(LowerEdge(button) > LowerEdge(screen.languagesRoot), button.Name));
        Assert.Distinct(buttons.Select(button => button.GetInChildren<Text>()!.Value));
    }

    [Fact]
    public void Choices_are_kept_for_the_next_start()
    {
        EnterTheZoo();
        var settings = SettingsManager.Instance;
        Assert.Equal((true, true, false), (settings.sfx, settings.music, settings.battery));
        UIController.Instance.ShowSettingsScreen();
        Frames(30);
        var screen = Scene.First<SettingsScreen>()!;
        screen.musicToggle.On = false;
        screen.Choose("zh-CN");
        Assert.Equal("设置", Texts.Get("settings"));

        Restart();
        // The fallback of 1 would mean music on, so a 0 can come only from what was stored.
        Assert.Equal((0, "zh-CN"), (OstrixPrefs.GetInt("settingsMusic", 1), Texts.Language));
    }

    [Fact]
    public void Behind_the_community_the_game_is_quiet_and_afterwards_as_it_was_chosen()
    {
        static (float, float) Loudness() => (Sounds.GetMixer(Faders.Effects), Sounds.GetMixer(Faders.Music));

        EnterTheZoo();
        SettingsManager.Instance.SetMusic(false);
        // With the music off, its level serves as the measure of silence for the comparisons
        // below.
        var (effects, music) = Loudness();
        Assert.True(effects > music);
        OstrixPackage.OpenCommunity();
        Frames(2);
        Assert.Equal((music, music), Loudness());
        // Silence behind the community page touches only the mixer. If it were stored as a choice,
        // the effects would stay off afterwards.
        Assert.Equal(1, OstrixPrefs.GetInt("settingsSfx", 0));
        Assert.IsType<Publisher.PageWindow>(PublisherLink.Publisher.Windows.Top).Leave();
        Frames(2);
        Assert.Equal((effects, music), Loudness());
    }

    /// <summary>When the settings were closed during a ride, they used to lead into the zoo's menu, and from there into a ride without any buttons.</summary>
    [Fact]
    public void They_do_not_open_over_a_ride_that_goes_on()
    {
        EnterTheZoo();
        GM.Instance.SetGameState(GameState.Game);
        string? before = HudState();
        UIController.Instance.ShowSettingsScreen();
        Frames(30);
        // During a ride the call has to be without effect; the same call succeeds below once the
        // game is paused.
        Assert.Equal(before, HudState());
        GM.Instance.SetGameState(GameState.Paused);
        UIController.Instance.ShowSettingsScreen();
        Frames(30);
        Assert.Equal("UI_settings", HudState());
    }
}

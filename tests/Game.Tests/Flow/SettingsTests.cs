namespace Game.Tests.Flow;

public class SettingsTests : FreshGame
{
    static (int Rate, int Joints) Drawn => (Time.TargetRate, Quality.SkinJoints);

    [Fact]
    public void The_battery_saver_halves_the_pictures_and_gives_back_what_the_machine_can_hold()
    {
        Quality.Mode = QualityMode.Balanced;
        EnterTheZoo();
        SettingsManager.Instance.SetBattery(true);
        Assert.Equal(((30, 2), QualityMode.Cheap), (Drawn, Quality.Mode));
        SettingsManager.Instance.SetBattery(false);
        Assert.Equal(((60, 4), QualityMode.Balanced), (Drawn, Quality.Mode));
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
        Assert.Equal((0, "zh-CN"), (OstrixPrefs.GetInt("settingsMusic", 1), Texts.Language));
    }
}

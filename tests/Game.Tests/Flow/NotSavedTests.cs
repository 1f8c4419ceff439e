namespace Game.Tests.Flow;

public sealed class NotSavedTests : FreshGame, IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("full").FullName;

    public void Dispose()
    {
        Loop.Quit();
        Files.Open(null);
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void Whoever_plays_on_a_full_disk_is_told_once()
    {
        // No file can take the place of a folder that holds something.
        Directory.CreateDirectory(Path.Combine(folder, "preferences.json", "full"));
        Trovano.Game.Start(new GameOptions { Save = folder, Scene = "GameScene", Seed = 1, Calendar = FirstDay });
        TellAge(30);
        TouchToStart();
        PlayUntil(static () => HudState() == "UI_zooOpen", atMost: 10);
        // The disk has its own pace.
        for (int i = 0; i < 100 && !Files.AreFailing; i++) Thread.Sleep(100);
        PlayUntil(OstrixDialogUI.HasAnyDialog, atMost: 5);
        var dialog = Scene.First<OstrixDialogUI>()!;
        Assert.Equal(Texts.Get("notSavedMessage"), dialog.DescTxt.Value);

        dialog.OnConfirmClick();
        Frames(120);
        Assert.False(OstrixDialogUI.HasAnyDialog());
    }
}

/*
 * Checks how the game scene is loaded: the steps on the bar, the order of the managers, and that
 * one failing part doesn't stop the rest. WatchTheBar plays frames until the start screen is
 * complete and returns the texts it saw, so its last entry tells how far loading came. Other tests
 * damage a manager or a world on purpose and then look at the log as well as at the outcome.
 */
namespace Game.Tests.Flow;

public class StartTests : FreshGame
{
    static string Steps => StartScreenManager.Instance.loadingStepText!.Value;

    static List<string> WatchTheBar()
    {
        var seen = new List<string>();
        // The limit of 600 frames ends the watching even if the start never completes, as when the
        // player is led to the lesson.
        for (int frame = 0; frame < 600 && StartScreenManager.Instance.status != StartStatus.COMPLETE; frame++)
        {
            Loop.Frame();
            // Blank texts are skipped and a text that stays for several frames is noted once, so
            // the list holds only changes.
            if (Steps.Trim() != "" && seen.LastOrDefault() != Steps) seen.Add(Steps);
        }
        return seen;
    }

    [Fact]
    public void A_returning_player_sees_all_steps_and_then_the_ship()
    {
        Trovano.Game.Start(new GameOptions { Scene = "GameScene", Seed = 1 });
        // From 0/17 to 17/17 there are eighteen texts, and the bar has to show them without a gap.
        Assert.Equal(Enumerable.Range(0, 18).Select(n => $"{n}/17"), WatchTheBar());
        Assert.NotNull(ZooAirshipManager.Instance.GetAirship());
    }

    [Fact]
    public void Who_has_not_had_the_lesson_is_led_there_without_a_ship()
    {
        Trovano.Game.Start(new GameOptions { Scene = "GameScene", Seed = 1 });
        // Set before the first frame is played, so that the loading steps already find the lesson
        // active.
        TutorialController.Instance.activeState = eTutorialState.Active;
        Assert.Equal("7/17", WatchTheBar()[^1]);
        Assert.Null(ZooAirshipManager.Instance.GetAirship());
    }

    /// <summary>Even an exception that is caught takes a slow computer milliseconds, and hides the ones that matter in a debugger.</summary>
    [Fact]
    public void Nothing_is_thrown_on_the_usual_way_to_the_zoo()
    {
        var (thrown, home) = (new List<string>(), System.Environment.CurrentManagedThreadId);
        void Note(object? sender, System.Runtime.ExceptionServices.FirstChanceExceptionEventArgs e)
        {
            // The event reports exceptions of the whole process, also from threads of other work;
            // only those of this thread belong to the test.
            if (System.Environment.CurrentManagedThreadId == home) thrown.Add($"{e.Exception.GetType().Name}: {e.Exception.Message}");
        }
        AppDomain.CurrentDomain.FirstChanceException += Note;
        try { EnterTheZoo("late"); }
        finally { AppDomain.CurrentDomain.FirstChanceException -= Note; }
        Assert.Empty(thrown);
    }

    [Fact]
    public void Managers_are_made_in_their_order_and_a_missing_one_holds_up_nobody()
    {
        EnterTheZoo();
        var home = Scene.Root.Find("GameScene/OSTRIX")!;
        var made = new List<string>();
        foreach (var manager in home.Children) made.Add(manager.Name);
        string[] order =
        [
            "FeatureDifferencesManager", "GameNotificationManager", "UIControllerManager", "LiveOpsManager", "ThemeManager", "DailyMissionManager",
            "TabooManager", "LassoManager",
        ];
        // The filter keeps the order of the children, so a manager that is missing, doubled or out
        // of place makes the lists differ.
        Assert.Equal(order, made.Where(order.Contains));

        string said = "";
        void Hear(string text) => said += text;
        Log.Written += Hear;
        Assert.Null(GamePrefabsLoader.LoadManagerPrefabs("NobodyManager", home));
        Log.Written -= Hear;
        Assert.Equal("warning: Prefab not found: NobodyManager", said);
    }

    [Fact]
    public void A_feature_that_fails_keeps_nobody_from_the_zoo()
    {
        Trovano.Game.Start(new GameOptions { Scene = "GameScene", Seed = 1 });
        Loop.Frame();
        // One frame has made the manager, and loading has not reached its end, so a later step
        // finds it gone.
        Scene.First<TraderManager>()!.Object.DestroyNow();
        Assert.Equal("17/17", WatchTheBar()[^1]);
        AwaitTheTitle();
        // The failure must not be swallowed either: the zoo opens, but the log has to hold an
        // error.
        Assert.NotEqual(0, Log.Errors);
    }

    [Fact]
    public void A_broken_world_keeps_nobody_from_the_zoo()
    {
        EnterTheZoo();
        var loading = GM.Instance.Run(StartScreenManager.Load(new() { bundlePath = "jungle", status = AssetBundleStatus.Broken }));
        PlayUntil(static () => Scene.First<UIDownloadFailed>() is not null, atMost: 5);
        // Loading waits for the player's answer to the failed download, and cancelling lets it end
        // without the world.
        Assert.False(loading.Done);
        Scene.First<UIDownloadFailed>()!.OnCancel();
        Frames(2);
        Assert.True(loading.Done);
        Assert.Equal(["jungle is broken; the game starts without it"], Log.FirstErrors);
    }

    [Fact]
    public void Escape_before_there_is_anything_to_close_does_no_harm()
    {
        Trovano.Game.Start(new GameOptions { Seed = 1, Calendar = FirstDay, Start = "zoo" });
        for (int i = 0; i < 60; i++)
        {
            // The key goes down on even rounds and up on odd ones, five frames each, so thirty
            // presses are spread over the start.
            Input.Feed(Key.Escape, i % 2 == 0);
            Frames(5);
        }
        NothingWentWrong();
    }
}

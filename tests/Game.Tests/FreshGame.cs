namespace Game.Tests;

/// <summary>Every test begins a new game, in the same window, on the same day, with the same dice and nothing saved.</summary>
public abstract class FreshGame : IDisposable
{
    protected static readonly DateTime FirstDay = new(2026, 1, 1, 12, 0, 0, DateTimeKind.Utc);

    protected FreshGame()
    {
        Log.On = false;
        BakedLight.Off = true;
        Screen.Resize(720, 1280);
        Loop.Reset(FirstDay);
    }

    static readonly List<string> folders = [];

    /// <summary>A real folder, for games that are saved in one. It goes with the test.</summary>
    protected static string NewFolder()
    {
        folders.Add(Directory.CreateTempSubdirectory("trovano-test").FullName);
        return folders[^1];
    }

    public virtual void Dispose()
    {
        GC.SuppressFinalize(this);
        if (folders.Count == 0) return;
        // The publisher writes behind the game until that is closed.
        Loop.Quit();
        Files.Open(null);
        Loop.Reset(FirstDay);
        foreach (string folder in folders) Directory.Delete(folder, recursive: true);
        folders.Clear();
    }

    /// <summary>With all that is in it, over whatever was there.</summary>
    protected static void CopyFolder(string from, string to)
    {
        foreach (string file in Directory.GetFiles(from, "*", SearchOption.AllDirectories))
        {
            string copy = Path.Combine(to, Path.GetRelativePath(from, file));
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            File.Copy(file, copy, overwrite: true);
        }
    }

    const string Settings = "preferences.json";

    /// <summary>What is on the disk at this moment: all that is left of the game when the power fails.</summary>
    protected static byte[] Disk => Files.Read(Settings) ?? [];

    /// <summary>The game is closed and started again on the same device, with what reached the player's folder, or had reached it earlier.</summary>
    protected static void Restart(int daysLater = 0, byte[]? disk = null)
    {
        var later = Time.Calendar.AddDays(daysLater);
        Loop.Quit();
        byte[] kept = disk ?? Disk;
        Loop.Reset(later, Time.LocalOffset);
        Files.Write(Settings, kept);
    }

    /// <summary>The whole game with all its managers, from the first question to the player's zoo, which may be a prepared one.</summary>
    protected static void EnterTheZoo(string? start = null)
    {
        Trovano.Game.Start(new GameOptions { Scene = "GameScene", Seed = 1, Calendar = FirstDay, Start = start });
        // Films would add offers to every result, and the store's page a window: tests that are about them ask for some.
        (PublisherLink.Publisher.Rules.Videos, PublisherLink.Publisher.Rules.Promotions) = (false, []);
        GoOnBoard();
    }

    /// <summary>From the question for the player's age over the title into his zoo.</summary>
    protected static void GoOnBoard(float atMost = 10)
    {
        TellAge(30);
        TouchToStart();
        PlayUntil(static () => HudState() == "UI_zooOpen", atMost);
    }

    protected static void OfferVideos()
    {
        PublisherLink.Publisher.Rules.Videos = true;
        OstrixDravRewardAd.GetInstance.LoadAd();
        PlayUntil(AdManager.Instance.IsVideoAdReady, atMost: 10);
    }

    protected static void AwaitTheTitle() => PlayUntil(static () => Scene.First<OstrixGameTouchStart>() is not null, atMost: 20);

    protected static void TouchToStart()
    {
        AwaitTheTitle();
        Scene.First<OstrixGameTouchStart>()!.OnGameTouchStart();
    }

    /// <summary>Before that, nothing else may lead the player anywhere.</summary>
    protected static void KnowBadges() =>
        new CloudBool("BadgeManager_tutorial", PersistenceType.Highest).Value = true;

    /// <summary>The player closes the game and comes back another day.</summary>
    protected static void ComeBack(int daysLater = 1, byte[]? disk = null)
    {
        Frames(2);
        Restart(daysLater, disk);
        BeginAnew();
    }

    /// <summary>The same start of the program, but all managers are made again, as after a midnight or another language of the device.</summary>
    protected static void BeginAnew()
    {
        Scene.Open("GameScene", Resources.Build("Scenes/GameScene")!);
        for (int frame = 0; Scene.First<StartScreenManager>()?.status != StartStatus.COMPLETE; frame++)
        {
            Assert.True(frame < 1200, "The zoo does not open again: " + string.Join('\n', Log.FirstErrors));
            Loop.Frame();
        }
    }

    /// <summary>Answers what stands between a ride and the zoo: whether to be reminded of missions, and the press after they have paid.</summary>
    protected static void ArriveAtHome() => PlayUntil(static () =>
    {
        if (Scene.First<OstrixDialogUI>() is { Object.Shown: true } question) question.OnCancelClick();
        if (UIController.Instance.missionRewardScreen is { continueButton.Shown: true } pay) pay.Continue();
        return GM.Instance.gameState == GameState.Zoo;
    }, atMost: 20);

    /// <summary>The player takes his presents and closes whatever has opened.</summary>
    protected static bool CloseOne()
    {
        if (Scene.First<RewardUI>() is { Object.Shown: true } presents) presents.ButtonClose();
        else if (OstrixDialogUI.HasAnyDialog()) Scene.First<OstrixDialogUI>()!.OnConfirmClick();
        else if (Scene.First<WindowScreen>() is { IsClosing: false } window) window.Close();
        // Nothing greets him while he looks into a pen.
        else if (UIPopupManager.Instance.IsGreeting && ZooAirshipManager.Instance.GetAirship() is { selectedEnclosure.Alive: true } ship) ship.DeselectAll();
        else return false;
        return true;
    }

    /// <summary>Whoever knows the game is greeted by the calendar, and plays when he has read it.</summary>
    protected static void AnswerGreetings()
    {
        // The present comes a moment after the stamp.
        const int quietFrames = 120;
        int quiet = 0;
        PlayUntil(() => (quiet = CloseOne() || UIPopupManager.Instance.IsGreeting ? 0 : quiet + 1) > quietFrames, atMost: 20);
    }

    /// <summary>The state of the HUD: which of its screens is on stage.</summary>
    protected static string? HudState() => UIController.Instance.uiAnim!.State().Name;

    protected static void TellAge(int years)
    {
        if (Scene.First<OstrixPrivacyPolicy>() is not { } question) return;
        question.SetAge(years);
        question.Confirm();
    }

    protected static void PlayUntil(Func<bool> condition, float atMost)
    {
        for (double end = Time.Real + atMost; !condition(); Loop.Frame())
            Assert.True(Time.Real < end, $"It did not happen within {atMost} seconds. " + string.Join('\n', Log.FirstErrors));
    }

    protected static void NothingWentWrong() => Assert.True(Log.Errors == 0, string.Join('\n', Log.FirstErrors));

    protected static void Frames(int count)
    {
        for (int i = 0; i < count; i++) Loop.Frame();
    }

    /// <summary>The bytes that somebody will have to clean up after this.</summary>
    protected static long Garbage(Action work)
    {
        long before = GC.GetAllocatedBytesForCurrentThread();
        work();
        return GC.GetAllocatedBytesForCurrentThread() - before;
    }

    /// <summary>What a question costs that is asked all the time. A single measurement was seen to count bytes that never came again, so it is the least of three.</summary>
    protected static long GarbageOfAsking(Action question) => Enumerable.Range(0, 3).Min(_ => Garbage(question));

    /// <summary>Game time goes by in one long frame: for hours and days, not for movements.</summary>
    protected static void Pass(TimeSpan time) => Loop.Frame((float)time.TotalSeconds);

    protected static void Tap(Vector2 at)
    {
        Input.Feed(0, at, down: true);
        Frames(3);
        Input.Feed(0, at, down: false);
        Frames(2);
    }

    protected static void TapButton(string path)
    {
        var button = UIController.Instance.uiAnim!.Object.Find(path);
        Assert.True(button is { Shown: true }, $"There is no {path} to tap. The HUD is in {HudState()}, the game in {GM.Instance.gameState}");
        Tap(MiddleOf(button));
    }

    /// <summary>Of a part of the HUD, in pixels of the screen.</summary>
    protected static Vector2 MiddleOf(GameObject control)
    {
        Span<Vector3> corners = stackalloc Vector3[4];
        control.Rect.Corners(corners);
        return UIController.Instance.uiCamera!.ToScreen((corners[0] + corners[2]) / 2).AsVector2();
    }
}

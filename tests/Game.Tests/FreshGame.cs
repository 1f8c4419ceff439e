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

    /// <summary>Creates a real folder for a saved game. It is deleted after the test.</summary>
    protected static string NewFolder()
    {
        folders.Add(Directory.CreateTempSubdirectory("trovano-test").FullName);
        return folders[^1];
    }

    public virtual void Dispose()
    {
        GC.SuppressFinalize(this);
        if (folders.Count == 0) return;
        // The publisher writes on another thread until the game is closed.
        Loop.Quit();
        Files.Open(null);
        Loop.Reset(FirstDay);
        foreach (string folder in folders) Directory.Delete(folder, recursive: true);
        folders.Clear();
    }

    /// <summary>Copies a folder with everything in it, and overwrites existing files.</summary>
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

    /// <summary>The saved game on the disk at this moment, which is all that is left after a power cut.</summary>
    protected static byte[] Disk => Files.Read(Settings) ?? [];

    /// <summary>Closes the game and starts it again on the same device. The saved game is the one on the disk now, or an earlier one.</summary>
    protected static void Restart(int daysLater = 0, byte[]? disk = null)
    {
        var later = Time.Calendar.AddDays(daysLater);
        Loop.Quit();
        byte[] kept = disk ?? Disk;
        Loop.Reset(later, Time.LocalOffset);
        Files.Write(Settings, kept);
    }

    /// <summary>Starts the whole game with all its managers and goes on until the zoo can be used. With a name this is a prepared zoo.</summary>
    protected static void EnterTheZoo(string? start = null)
    {
        Trovano.Game.Start(new GameOptions { Scene = "GameScene", Seed = 1, Calendar = FirstDay, Start = start });
        // Without films and recommendations of the store, because films add offers to every result, and the store opens a window. Tests about them
        // turn them on.
        (PublisherLink.Publisher.Rules.Videos, PublisherLink.Publisher.Rules.Promotions) = (false, []);
        GoOnBoard();
    }

    /// <summary>Answers the question for the player's age and goes past the title into the zoo.</summary>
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

    /// <summary>Marks the guide to badges as finished, because no other guide begins before that.</summary>
    protected static void KnowBadges() =>
        new CloudBool("BadgeManager_tutorial", PersistenceType.Highest).Value = true;

    /// <summary>Closes the game and starts it again on another day.</summary>
    protected static void ComeBack(int daysLater = 1, byte[]? disk = null)
    {
        Frames(2);
        Restart(daysLater, disk);
        BeginAnew();
    }

    /// <summary>
    /// Opens the game scene again without a restart of the program. All managers are made again, as after midnight or when the device's language has
    /// changed.
    /// </summary>
    protected static void BeginAnew()
    {
        Scene.Open("GameScene", Resources.Build("Scenes/GameScene")!);
        for (int frame = 0; Scene.First<StartScreenManager>()?.status != StartStatus.COMPLETE; frame++)
        {
            Assert.True(frame < 1200, "The zoo does not open again: " + string.Join('\n', Log.FirstErrors));
            Loop.Frame();
        }
    }

    /// <summary>Answers everything between a ride and the zoo: whether to be reminded of missions, and the screen that pays them.</summary>
    protected static void ArriveAtHome() => PlayUntil(static () =>
    {
        if (Scene.First<OstrixDialogUI>() is { Object.Shown: true } question) question.OnCancelClick();
        if (UIController.Instance.missionRewardScreen is { continueButton.Shown: true } pay) pay.Continue();
        return GM.Instance.gameState == GameState.Zoo;
    }, atMost: 20);

    /// <summary>Closes one thing that is open: presents, questions or windows. Returns false if nothing was open.</summary>
    protected static bool CloseOne()
    {
        if (Scene.First<RewardUI>() is { Object.Shown: true } presents) presents.ButtonClose();
        else if (OstrixDialogUI.HasAnyDialog()) Scene.First<OstrixDialogUI>()!.OnConfirmClick();
        else if (Scene.First<WindowScreen>() is { IsClosing: false } window) window.Close();
        // No greetings come while the player looks into a pen.
        else if (UIPopupManager.Instance.IsGreeting && ZooAirshipManager.Instance.GetAirship() is { selectedEnclosure.Alive: true } ship) ship.DeselectAll();
        else return false;
        return true;
    }

    /// <summary>Closes all greetings, such as the calendar, until no more of them come.</summary>
    protected static void AnswerGreetings()
    {
        // The calendar's present comes a moment after its stamp.
        const int quietFrames = 120;
        int quiet = 0;
        PlayUntil(() => (quiet = CloseOne() || UIPopupManager.Instance.IsGreeting ? 0 : quiet + 1) > quietFrames, atMost: 20);
    }

    /// <summary>The state of the HUD's animator, which tells which of its screens is shown.</summary>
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

    /// <summary>How many bytes the work allocates.</summary>
    protected static long Garbage(Action work)
    {
        long before = GC.GetAllocatedBytesForCurrentThread();
        work();
        return GC.GetAllocatedBytesForCurrentThread() - before;
    }

    /// <summary>
    /// How many bytes a method allocates that is called all the time. A single measurement sometimes counts bytes that are allocated only once, so
    /// this is the least of three.
    /// </summary>
    protected static long GarbageOfAsking(Action question) => Enumerable.Range(0, 3).Min(_ => Garbage(question));

    /// <summary>Lets this time pass in a single frame. Only for hours and days: movements need real frames.</summary>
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
        // Such a button ignores presses until the player has had time to see it.
        if (button.Get<Button>() is { NeedsReading: true }) Frames(31);
        Tap(MiddleOf(button));
    }

    /// <summary>The middle of a control, in pixels of the screen.</summary>
    protected static Vector2 MiddleOf(GameObject control)
    {
        Span<Vector3> corners = stackalloc Vector3[4];
        control.Rect.Corners(corners);
        return UIController.Instance.uiCamera!.ToScreen((corners[0] + corners[2]) / 2).AsVector2();
    }
}

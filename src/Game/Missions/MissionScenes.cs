/*
 * Puts the game into set states that show missions: their window, the note in the zoo, rides,
 * pauses and results, in several languages and screen shapes. Open and Ride load the zoo or the
 * game and leave the rest until arrival. There they lay out three known missions with WorkOnThree,
 * which the scene's own action may then alter by index. Scenes at sea and among the stars go
 * through OnBoard instead.
 */
namespace Trovano;

/// <summary>Missions wherever the player sees them.</summary>
sealed class MissionScenes : GameScenes
{
    /// <summary>
    /// Follows the airship loaded last and is null before its controller is built, so use it only
    /// inside actions that run after arrival.
    /// </summary>
    static MissionControllerBase Tracker => MissionManager.Instance.GetActiveMissionController()!;
    static DailyMissionManager Days => DailyMissionManager.Instance;

    [Scene] void Missions() => Open(0);
    [Scene] void Daily() => Open(1);
    [Scene] void German() => Open(0, "de");
    [Scene] void GermanDaily() => Open(1, "de");
    [Scene] void Arabic() => Open(0, "ar");
    [Scene] void ArabicDaily() => Open(1, "ar");
    [Scene] void Shape3To4() => Open(0, size: (960, 1280));
    [Scene] void Shape16To9() => Open(1, size: (1600, 900));
    [Scene] void Reward() => Ride(fallen: true, seconds: 8.2f, static () => Finish(2));
    [Scene] void RewardWheel() => Ride(fallen: true, seconds: 12, static () => Finish(2), staysAtTheWheel: true);
    /// <summary>
    /// Brings up the reward screen by hand, as no ride ends here. WorkOnThree is not called, so
    /// Finish completes up to two of whatever missions this airship tracks.
    /// </summary>
    [Scene]
    void RewardAmongTheStars()
    {
        OpenZoo(ZooAirshipType.SPACE, 24, [4]);
        OnBoard(ZooAirshipType.SPACE, (1, static () =>
        {
            Tracker.OnAreaChanged();
            Finish(2);
            UIController.Instance.missionRewardScreen!.Object.On = true;
            UIController.Instance.Run(UIController.Instance.missionRewardScreen.ShowMissions());
        }));
        Seconds = 12;
    }

    [Scene] void Results() => Ride(fallen: true, seconds: 13);
    [Scene] void ResultsGerman() => Ride(fallen: true, seconds: 13, language: "de");
    [Scene] void ResultsNearAHat() => Ride(fallen: true, seconds: 13, static () =>
    {
        Tracker.trackedMissions.Clear();
        // These two proposals count as shown a moment ago, so that they leave room for others.
        foreach (string told in (string[])["canUpgradeAnimal", "readyForNextCruise"]) EventTimer.Instance.StartEventTimer("bar" + told);
        AnimalManager.Instance.GetAnimalVariant("zebra0")!.baseAnimalMeta!.hatExperience.Value = 11;
    });

    /// <summary>
    /// Swapped in just before the ride ends, so the third mission reaches the results without the
    /// progress that WorkOnThree gave the old one.
    /// </summary>
    [Scene] void ResultsWithANewOne() => Ride(fallen: true, seconds: 13, static () => Swap(2013));
    [Scene] void AgainstTheClock() => Ride(fallen: false, seconds: 9, static () =>
    {
        Swap(1277);
        // The mission joins when the ride is under way, so the controller has to begin again with
        // it. The manager's StartRun would also add the 16 metres of the start.
        Tracker.StartRun();
    }, ends: false);
    [Scene]
    void Progress() => Ride(fallen: false, seconds: 6.6f,
        static () => UIController.Instance.missionGame!.FlashMissionProgress(Tracker.trackedMissions[1].missionInstance!), ends: false);
    [Scene] void Signs() => Ride(fallen: false, seconds: 9, static () => Finish(1), ends: false);
    [Scene] void Complete() => Ride(fallen: false, seconds: 6.6f, static () => Finish(1), ends: false);

    /// <summary>
    /// Without ends: false, EndRun and the results would follow the pause at once.
    /// </summary>
    [Scene] void Pause() => Ride(fallen: false, seconds: 11, static () => GM.Instance.Pause(), ends: false);
    [Scene] void PauseToday() => PauseAndUnfold("TodayHeading");
    [Scene] void PauseTodayGerman() => PauseAndUnfold("TodayHeading", "de");
    [Scene] void PauseTodayArabic() => PauseAndUnfold("TodayHeading", "ar");

    [Scene]
    void PauseWide()
    {
        Size = (1600, 900);
        PauseAndUnfold("TodayHeading");
    }

    [Scene] void PauseFolded() => PauseAndUnfold("MissionsHeading");

    [Scene]
    void ProgressWide()
    {
        Size = (1600, 900);
        Progress();
    }

    void PauseAndUnfold(string heading, string? language = null) => Ride(fallen: false, seconds: 11, () =>
    {
        Days.AddProgress(DailyMissionType.RunTotalTime, 30, true);
        GM.Instance.Pause();
        // Toggling folds a heading that is already open, so PauseFolded can use the same helper.
        // Find gives null for an unknown name, and the scene then stops with an exception.
        UIController.Instance.missionGame!.missionViewDropdowns.Find(d => d.Object.Name == heading)!.ToggleDropdown();
    }, language, ends: false);

    [Scene]
    void PauseWithFreePlaces() => Ride(fallen: false, seconds: 11, static () =>
    {
        // Keeps only the first of the three missions. RemoveRange throws if fewer than three were
        // tracked.
        Tracker.trackedMissions.RemoveRange(1, 2);
        GM.Instance.Pause();
    }, ends: false, airshipLevel: 9);

    // The ocean's ship has no missions. It collects pearls.
    [Scene] void PauseAtSea() => AtSea((0, static () => GM.Instance.Run(PauseSoon())));
    [Scene] void ResultsAtSea() => AtSea();

    /// <summary>
    /// Waits for the rider to be on an animal rather than for a fixed time, then lets one more
    /// second pass before the pause.
    /// </summary>
    static Steps PauseSoon()
    {
        yield return Waits.Until(static () => Player.Instance.state == PlayerState.riding && GM.Instance.gameState == GameState.Game);
        yield return Waits.Seconds(1);
        GM.Instance.Pause();
    }

    void AtSea(params (float, Action)[] then)
    {
        OpenZoo(ZooAirshipType.OCEAN, 24, [4]);
        OnBoard(ZooAirshipType.OCEAN, [(2, static () => GM.Instance.TransitionToGame()), .. then]);
        Seconds = 30;
    }

    [Scene]
    void PauseWithHelp() => Ride(fallen: false, seconds: 11, static () =>
    {
        Help();
        EconomyManager.Instance.PurchaseLuckyLamb(false);
        BuffManager.Instance.AddBuff("buff_missionmule", SecondsIn.Day);
        GM.Instance.Pause();
    }, ends: false);

    [Scene] void AtHome() => AtHome("en");
    [Scene] void AtHomeGerman() => AtHome("de");
    [Scene] void AtHomeArabic() => AtHome("ar");

    /// <summary>The note beside the button for missions in the zoo.</summary>
    void AtHome(string language)
    {
        Language = language;
        OpenZoo(3);
        OnArrival(static () => UIController.Instance.ShowZooMissions());
        Seconds = 5;
    }

    [Scene]
    void MayWeRemind() => Ride(fallen: true, seconds: 14, static () =>
    {
        Tracker.trackedMissions.RemoveAt(2);
        UIController.Instance.Run(AskAfterTheRide());
    }, airshipLevel: 9);

    /// <summary>
    /// Asks again in each frame until the dialog agrees to appear. MayWeRemind starts this before
    /// EndRun, so the first answers may be no.
    /// </summary>
    static Steps AskAfterTheRide()
    {
        while (!PushMessageManager.Instance.CheckIsShowTaskPushDialog(static () => { })) yield return Waits.NextFrame;
    }

    [Scene] void MissionsWithFreePlaces() => Open(0, then: static () => Tracker.trackedMissions.RemoveRange(1, 2));

    /// <summary>With only two missions there is room for the card that offers the mule.</summary>
    [Scene]
    void MissionsWithHelp() => Open(0, then: static () =>
    {
        Help();
        Tracker.trackedMissions.RemoveAt(2);
    });

    static void Help()
    {
        BuffManager.Instance.AddBuff(BuffType.MoreGold, 7200, 50);
        BuffManager.Instance.AddBuff(BuffType.LassoRange, 900, 20);
    }

    void Open(int tab, string? language = null, (int, int)? size = null, Action? then = null)
    {
        Language = language;
        OpenZoo(9);
        OnArrival(() =>
        {
            WorkOnThree();
            Days.AddProgress(DailyMissionType.RunTotalTime, 30, true);
            Days.AddProgress(DailyMissionType.CaptureAnimal, 2, true);
            // Runs before ShowMainUI, so the window opens with the scene's changes already made.
            then?.Invoke();
            Days.ShowMainUI();
            if (tab == 1) Days.GetMainUI()!.Object.GetInChildren<TabView>(hidden: true)!.SwitchTo(1);
        });
        (Size, Seconds) = (size ?? (720, 1280), 9);
    }

    static void WorkOnThree()
    {
        Tracker.missionCount.Value = 20;
        Tracker.trackedMissions.Clear();
        // The shares are 30, 50 and 70 percent, rounded down: a target of 15 gives 4, 7 and 10. An
        // id that cannot be tracked is skipped, and scenes that remove index 2 then fail.
        foreach (var (i, id) in ((int[])[2010, 2040, 2120]).Index())
            if (Tracker.TrackMission(id, false)?.missionInstance is { } mission) mission.progress = MathF.Floor(mission.taskTarget * (0.3f + i * 0.2f));
    }

    static void Swap(int id)
    {
        // Needs all three missions. The old one goes first, to free its place for the new one.
        Tracker.trackedMissions.RemoveAt(2);
        Tracker.TrackMission(id, false);
    }

    static void Finish(int count)
    {
        // ToArray copies the slots first, since the loop would throw if OnComplete changed the
        // list under it. Take accepts a shorter list.
        foreach (var slot in Tracker.trackedMissions.Take(count).ToArray()) slot.OnComplete();
    }

    void Ride(bool fallen, float seconds, Action? then = null, string? language = null, bool ends = true, int airshipLevel = 0, bool staysAtTheWheel = false)
    {
        Language = language;
        if (airshipLevel > 0) OpenZoo(airshipLevel);
        else OpenGame();
        var run = new GameObject("end").Add<RunJustEnded>(e => (e.metres, e.best, e.fallen, e.staysAtTheWheel, e.then) =
            (742, 1_204, fallen, staysAtTheWheel, () =>
            {
                // The scene's action comes before EndRun, so missions it completes are already
                // complete when the results appear. With ends false the ride simply goes on.
                then?.Invoke();
                if (!ends) return;
                GM.Instance.EndRun();
                GM.Instance.ShowGameOverUI();
            }));
        OnArrival(() =>
        {
            WorkOnThree();
            run.Ride();
        });
        Show(run.Object);
        Seconds = seconds;
    }
}

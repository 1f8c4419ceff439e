namespace Trovano;

/// <summary>Begins another ride in the same world at once.</summary>
public sealed partial class GM
{
    const float QuickWipe = 0.05f;

    public void Retry() => Retry(static () => true);

    /// <param name="pay">Takes the payment for the ride. It is called last, when nothing else can prevent the ride.</param>
    public void Retry(Func<bool> pay)
    {
        // The button can be pressed again while it disappears, and a film that pays for the ride may end after the player has gone home.
        if (covered || gameState != GameState.Game || PushMessageManager.Instance.CheckIsShowTaskPushDialog(() => Retry(pay), ridesOn: true)) return;
        if (HasToReadFirst(() => Retry(pay)) || !pay()) return;
        EndRun();
        var hud = UIController.Instance;
        hud.HideEndGame();
        AdManager.Instance.RemoveNativeAd();
        if (SpecialBossManager.Instance is { bossMissionActivated: true } boss && boss.HasEnoughChallengeCount()) boss.UsePlayTimes();
        UseStartFromBuffs(fromBoostEvent: false);
        Try(CountRunAgain);
        Travel(RunAgain());
    }

    /// <summary>True if the player must first read a message of the register of minors. The ride begins when he has read it.</summary>
    internal bool HasToReadFirst(Action rideOn)
    {
        var register = AntiAddictionManager.Instance;
        if (register.IsTelling) return true;
        register.PopupAntiAddictionUI(true);
        if (register.IsTelling) Run(WhenRead(rideOn));
        return register.IsTelling;
    }

    static Steps WhenRead(Action rideOn)
    {
        while (AntiAddictionManager.Instance.IsTelling) yield return NextFrame;
        rideOn();
    }

    void CountRunAgain()
    {
        if (TotalGameCount >= 1)
        {
            totalGameCount.Value++;
            PerDayGameCount++;
            ReportCount(RunConstants.PK_TOTAL_GAME_COUNT, TotalGameCount);
            ReportCount(RunConstants.PK_ONE_TIME, PerDayGameCount);
        }
        var played = LassoManager.Instance.playAllNumber;
        if (played.Value >= 1) played.Value++;
        Player.Instance.ClearTime();
        LassoManager.Instance.UpdateLassoGameData();
        if (SteedToSetOutOn() is { } steed) Deeds.SetOut(steed);
        Cloud.Provider.Storage.Save();
        Report.Event(RunConstants.EVENT_RUN, (RunConstants.PK_RUN_MAP, LevelSpawner.Instance.LoadedArea));
    }

    Steps RunAgain()
    {
        var (hud, ship) = (UIController.Instance, ZooAirshipManager.Instance.lastAirshipLoaded);
        AdManager.Instance.RequestInterstitial("GameRetry", InterstitialTrigger.GameRetry);
        AutoTuneManager.Instance.BeginWorldLoading("Retry", ship, activeWorldState);
        yield return All(Cover(QuickWipe));
        TimeManager.Instance.Resume();
        LevelSpawner.Instance.PackUpWorld(retry: true);
        PutRiderOnTrack();
        TimeManager.Instance.ResetScales();
        AnimalSpawner.Instance.InitialSpawnWave();
        yield return All(LevelSpawner.Instance.LoadWorld(ship, activeWorldState, retry: true));
        if (!LevelSpawner.Instance.WorldIsReady) yield break;
        AudioGlobal.RideAgain();
        Tell(runAgain);
        hud.Run(Uncover(QuickWipe));
        AutoTuneManager.Instance.EndWorldLoading();
        BeginTimer();
        // The touch on the button also starts the ride.
        Player.Instance.Run(Player.Instance.StartRunLanding());
    }

    /// <summary>After a fall on the farm the lesson begins again at its gate.</summary>
    Steps LessonAgain()
    {
        yield return All(Cover(QuickWipe));
        yield return All(TutorialController.Instance.RestartTutorialLevelCoroutine());
        yield return All(Uncover(QuickWipe));
    }

    /// <summary>Goes on with the lesson in the savannah, on a buffalo.</summary>
    public void RetryTutorialToAfrica() => Travel(GoToTheSavannah());

    Steps GoToTheSavannah()
    {
        if (AnimalManager.Instance.GetAnimalVariant("buffalo0") is not { } buffalo) yield break;
        SetGameState(GameState.Transitioning);
        Player.Instance.cannonDist = 0;
        TimeManager.Instance.Resume();
        LevelSpawner.Instance.PackUpWorld(retry: false);
        ZooManager.Instance.SetStartingAnimal(buffalo, isRandom: false);
        AnimalSpawner.Instance.CreateStartingPool(buffalo);
        PutRiderOnTrack();
        yield return All(LayTheLand(ZooAirshipType.REGULAR, nextRunStart));
        if (!LevelSpawner.Instance.WorldIsReady) yield break;
        AnimalSpawner.Instance.InitialSpawnWave();
        PlayerProximity.Instance.Retry();
        UIController.Instance.Retry();
        yield return All(Uncover(zooToGameFadeInDuration));
        SetGameState(GameState.Game);
    }
}

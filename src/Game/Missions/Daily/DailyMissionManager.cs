using Names = Trovano.ThinkingDataMissionDailyMissionConstants;

namespace Trovano;

/// <summary>The challenges of the day: hears what happens in the whole game, and begins anew at the player's midnight.</summary>
public sealed partial class DailyMissionManager : Singleton<DailyMissionManager>, ITraveller
{
    const string TIME_EVENT_KEY = "DailyChallangeMission";
    const int RewardsWait = 9;

    readonly CloudString runDifferentAnimal = new("DailyMissionManager_runAnimal2", PersistenceType.Latest);
    readonly GameWindow mainUI = new("Mission_DailyMission/Mission_DailyMission_MainUI");

    public DailyMissionDataController dataController { get; } = new();

    public override void OnCreate()
    {
        dataController.InitConfig();
        HomeButtons.Add(new("Missions", HomePlace.Own, 1, "missions")
        {
            Activity = ActivityType.Missions_DailyMission, Shown = static () => TutorialController.Instance.IsComplete,
            ToTake = () => dataController.ToClaim,
            // The day has more to give, and it is worth looking how far one is.
            IsNew = () => !dataController.IsExtraRewardClaimed,
            Click = () =>
            {
                UIController.Instance.ShowMissions();
                Report.Event(Names.EVENTID, (Names.EVENTKEY_ENTER, Names.EVENTVALUE_ENTER));
            },
        });
    }

    public override void OnStart() => Run(WatchForNewDay());

    public Mission_DailyMissionMainUI? GetMainUI() => mainUI.IsOpen ? mainUI.Screen?.Get<Mission_DailyMissionMainUI>() : null;
    public void ShowMainUI() => mainUI.Open();
    public void HideMain() => mainUI.Close();

    /// <summary>After a run: rewards that wait are worth a bar, before the visitors.</summary>
    public void ShowNotification()
    {
        if (!TutorialController.Instance.IsComplete || dataController.ToClaim == 0) return;
        MissionOfferBars.Instance.ProposeOfferBar(new()
        {
            type = OfferBarType.custom,
            priority = RewardsWait,
            offerText = Texts.Get("challengesWait"),
            buttonIcon = "gift",
            OfferBarAction = page =>
            {
                page.Run(TakeRewards(page));
                Report.Event(Names.EVENTID, (SwrvePreloadValue.DEFAULT_LABEL, SwrvePreloadValue.DEFAULT_VALUE));
            },
        });
    }

    /// <summary>On the page where they wait; the bar goes with the last of them.</summary>
    Steps TakeRewards(UIMissionViewOfferPage page)
    {
        ShowMainUI();
        GetMainUI()?.ShowToday();
        while (mainUI.IsOpen) yield return NextFrame;
        if (dataController.ToClaim == 0) page.Leave();
        else page.OfferAgain();
    }

    public int GetSecondsTillNextDay() => EventTimer.Instance.GetSecondsTillNextDay(TIME_EVENT_KEY);

    /// <summary>
    /// Midnight may pass during a ride; the new day begins as soon as the player is home. Challenges that were exchanged a minute
    /// later would take with them what he has done meanwhile.
    /// </summary>
    Steps WatchForNewDay()
    {
        yield return Until(static () => StartScreenManager.Existing?.status == StartStatus.COMPLETE && TutorialController.Existing is { IsComplete: true });
        int left = GetSecondsTillNextDay();
        float period = OstrixPackageImplement.IsDebugDevice() ? 1 : left <= SecondsIn.Minute ? left : left <= SecondsIn.Hour ? 1 : SecondsIn.Minute;
        for (; ; )
        {
            yield return Until(static () => IsHome);
            if (EventTimer.Instance.DailyCheck(TIME_EVENT_KEY)) BeginDay();
            double next = Time.Now + period;
            yield return Until(() => Time.Now >= next || !IsHome);
        }
    }

    static bool IsHome => GM.Instance.gameState == GameState.Zoo;

    void BeginDay()
    {
        BringWhatWaits();
        runDifferentAnimal.Value = "";
        dataController.SetNewDay();
        GetMainUI()?.RefreshUI();
    }

    /// <summary>What the day before has earned him and he has not taken comes by itself.</summary>
    void BringWhatWaits()
    {
        int coins = dataController.TakeAll();
        if (coins == 0 || RewardManager.Instance.GetReward($"coinx{coins}") is not { } reward) return;
        RewardManager.Instance.Owe("DailyChallange", [reward]);
        StartScreenManager.Instance.TotalFreeCoin.Value += coins;
        UIPopupManager.Instance.EnqueuePopupExecuteQueue(RewardManager.Instance.PopupQueue(), isOwed: true);
        UIPopupManager.Instance.PopupQueueExecute();
    }

    public void AddProgress(DailyMissionType type, float count, bool suppressNotification) => dataController.AddProgress(type, count, suppressNotification);

    /// <summary>For what has to be done within one ride: less than all of it counts for nothing. Metres have to go beyond the mark.</summary>
    public void ReachInOneRide(DailyMissionType type, int reached, bool suppressNotification = false)
    {
        dataController.CameNear(type, reached);
        float wanted = dataController.GetMissionTargetByType(type);
        if (wanted > 0 && (type == DailyMissionType.RunDistance ? reached > wanted : reached >= wanted)) AddProgress(type, wanted, suppressNotification);
    }

    /// <summary>Each animal counts once a day.</summary>
    public void AddAnimalDataForStartRun(AnimalVariantMetaBase variant)
    {
        if (runDifferentAnimal.Value.Split('_', StringSplitOptions.RemoveEmptyEntries).Contains(variant.id)) return;
        runDifferentAnimal.Value += "_" + variant.id;
        AddProgress(DailyMissionType.StartRunWithDifferentAnimal, 1, false);
    }
}

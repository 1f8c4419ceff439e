using Names = Trovano.ThinkingDataMissionDailyMissionConstants;

namespace Trovano;

/// <summary>The challenges of the day. They count what happens in the whole game, and begin anew at the player's midnight.</summary>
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
            // A mission waits there if the game was closed in the middle of its ride.
            ToTake = () => dataController.ToClaim + (MissionManager.Instance.GetActiveMissionController()?.trackedMissions
                .Count(static slot => slot.missionInstance is { status: MissionStatus.complete }) ?? 0),
            // The mark stays until the day's last reward is taken.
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

    /// <summary>After a ride, a bar tells the player that rewards are waiting.</summary>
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

    /// <summary>Opens the page where the rewards wait. The bar goes when all of them were taken.</summary>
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
    /// Midnight may pass during a ride. The new day only begins when the player is home, because new challenges would
    /// forget what he has done in that ride.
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

    /// <summary>
    /// Replaces the challenges that are not done yet. Animals that were ridden for the old ones count again: a player with two animals could not do
    /// "Start a ride on 2 different animals" otherwise.
    /// </summary>
    public void BringOthers()
    {
        runDifferentAnimal.Value = "";
        foreach (var challenge in dataController.GetUnselectedMissions())
            if (!challenge.IsFinish) dataController.RefreshMissionOfDifficulty(challenge.difficulty, challenge.missionId);
    }

    /// <summary>Gives the player what he has earned on the day before and not taken.</summary>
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

    /// <summary>For challenges that have to be done in one ride, so that a part of the target counts for nothing.</summary>
    public void ReachInOneRide(DailyMissionType type, int reached, bool suppressNotification = false)
    {
        dataController.CameNear(type, reached);
        float wanted = dataController.GetMissionTargetByType(type);
        // The last metre of a ride is rounded up, so at 500 m a part of it may still be missing.
        if (wanted > 0 && (type == DailyMissionType.RunDistance ? reached > wanted : reached >= wanted)) AddProgress(type, wanted, suppressNotification);
    }

    /// <summary>Each animal counts once a day, and once more for challenges that a film has brought.</summary>
    public void AddAnimalDataForStartRun(AnimalVariantMetaBase variant)
    {
        if (runDifferentAnimal.Value.Split('_', StringSplitOptions.RemoveEmptyEntries).Contains(variant.id)) return;
        runDifferentAnimal.Value += "_" + variant.id;
        AddProgress(DailyMissionType.StartRunWithDifferentAnimal, 1, false);
    }
}

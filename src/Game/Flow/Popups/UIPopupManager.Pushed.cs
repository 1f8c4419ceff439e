namespace Trovano;

/// <summary>The windows that the publisher wants shown, when they are due.</summary>
public sealed partial class UIPopupManager
{
    const int MostAtOnce = 3;
    const int MostRunsADay = 1000;
    const string DailyTimer = "UIPopupManager";

    /// <summary>
    /// Runs of a day, behind that day's number: however late an older copy of the game comes from the cloud, today's count is
    /// higher than yesterday's.
    /// </summary>
    readonly CloudInt perDayGameToZooCount = new("UIPopupManager_perDayGameToZooCount", 0, PersistenceType.HighestAndLatest);
    UIPushOnlineData uiPushOnlineData = null!;

    /// <summary>The player begins to play.</summary>
    public void OnGameStartTransition()
    {
        uiPushOnlineData.UpdateNewDayData();
        GM.Instance.PerDayTotalOpenGameCount++;
        Cloud.Provider.Storage.Save();
        ClearUIPopupQueue();
        EnqueuePopupExecuteQueue(RewardManager.Instance.PopupQueue());
        EnqueuePopupExecuteQueue(BadgeManager.Instance.TutorialPopupQueue());
        EnqueuePopupExecuteQueue(PVPManager.Instance.TutorialPopupQueue());
        EnqueuePopupExecuteQueue(BattlePassUnclaimedRewardService.PopupQueue());
        EnqueuePopupExecuteQueue(BattlePassSeasonIntroService.PopupQueue());
        PopupQueueExecute();
        CheckPushUI();
        ClanSystemNotification.BeginInvokeNotiRepeat();
    }

    /// <summary>The player is back from a run.</summary>
    public void OnGameToZooTransition()
    {
        uiPushOnlineData.UpdateNewDayData();
        UpdateGameToZooCount();
        if (IsIngoreGameToZooPopup) return;
        // Whoever closed its notice would else be without the badge shop until the next start.
        EnqueuePopupExecuteQueue(BadgeManager.Instance.TutorialPopupQueue());
        PopupQueueExecute();
        CheckPushUI();
    }

    public void OnZooToZooTransition()
    {
        ClearUIPopupQueue();
        PopupQueueExecute();
    }

    public void OnZooToGame() => IsIngoreGameToZooPopup = false;

    static int Today => EventTimer.Instance.GetCurrentLocalDays();

    /// <summary>Runs that ended in the zoo today.</summary>
    public int GameToZooCount => perDayGameToZooCount.Value / MostRunsADay == Today ? perDayGameToZooCount.Value % MostRunsADay : 0;

    public void UpdateGameToZooCount()
    {
        CheckAndResetData(saveData: false);
        perDayGameToZooCount.Value = Today * MostRunsADay + Math.Min(GameToZooCount + 1, MostRunsADay - 1);
        Cloud.Provider.Storage.Save();
    }

    /// <summary>On a new day the gifts for new players may be offered again.</summary>
    public static void CheckAndResetData(bool saveData)
    {
        if (SceneSearch.First<EventTimer>() is not { } clock || !clock.DailyCheck(DailyTimer)) return;
        NewUserGiftManager.ResetPushCount();
        if (saveData) Cloud.Provider.Storage.Save();
    }

    public void CheckPushUI()
    {
        if (!TutorialController.Instance.IsComplete || !BadgeManager.Instance.IsTutorialComplete) return;
        if (PVPOnlineData.HasRaces && !PVPManager.Instance.data.IsTutorialComplete) return;
        var due = uiPushOnlineData.openUIPushList.Where(IsDue).Take(MostAtOnce).ToList();
        foreach (var push in due)
        {
            // Whoever has nothing to show today has had its turn all the same.
            EnqueuePopupExecuteQueue(PushedPopups.Open(push));
            push.available = false;
            uiPushOnlineData.openUIPushList.Remove(push);
        }
        uiPushOnlineData.Save();
        PopupQueueExecute();
    }

    bool IsDue(OpenUIPushData push) => push.available && push.times <= push.timingType switch
    {
        TimingType.TimeSpending => GM.Instance.StartGameTime / 60,
        TimingType.PlayGameCount => GameToZooCount,
        TimingType.PerDayOpenGameCount => GM.Instance.PerDayTotalOpenGameCount,
        _ => int.MaxValue,
    };
}

namespace Trovano;

/// <summary>The windows that the publisher wants shown, when they are due.</summary>
public sealed partial class UIPopupManager
{
    const int MostAtOnce = 3;
    const string DailyTimer = "UIPopupManager";

    readonly CloudInt perDayGameToZooCount = new("UIPopupManager_perDayGameToZooCount", 0, PersistenceType.HighestAndLatest);
    UIPushOnlineData uiPushOnlineData = null!;

    /// <summary>The player begins to play.</summary>
    public void OnGameStartTransition()
    {
        uiPushOnlineData.UpdateNewDayData();
        GM.Instance.PerDayTotalOpenGameCount++;
        Cloud.Provider.Storage.Save();
        ClearUIPopupQueue();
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
        if (!IsIngoreGameToZooPopup) CheckPushUI();
    }

    public void OnZooToZooTransition()
    {
        ClearUIPopupQueue();
        PopupQueueExecute();
    }

    public void OnZooToGame() => IsIngoreGameToZooPopup = false;

    public void UpdateGameToZooCount()
    {
        CheckAndResetData(saveData: false);
        perDayGameToZooCount.Value++;
        Cloud.Provider.Storage.Save();
    }

    /// <summary>
    /// Also after a cloud copy was merged: it may bring back yesterday's count, which then has to go again.
    /// </summary>
    public void CheckAndResetData(bool saveData)
    {
        if (SceneSearch.First<EventTimer>() is not { } clock || !clock.DailyCheck(DailyTimer)) return;
        perDayGameToZooCount.Value = 0;
        NewUserGiftManager.ResetPushCount();
        if (saveData) Cloud.Provider.Storage.Save();
    }

    public void CheckPushUI()
    {
        if (!TutorialController.Instance.IsComplete || !BadgeManager.Instance.IsTutorialComplete || !PVPManager.Instance.data.IsTutorialComplete) return;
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
        TimingType.PlayGameCount => perDayGameToZooCount.Value,
        TimingType.PerDayOpenGameCount => GM.Instance.PerDayTotalOpenGameCount,
        _ => int.MaxValue,
    };
}

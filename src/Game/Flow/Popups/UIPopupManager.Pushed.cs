namespace Trovano;

/// <summary>The windows that the publisher wants to open, when they are due.</summary>
public sealed partial class UIPopupManager
{
    const string DailyTimer = "UIPopupManager";

    readonly DailyCount perDayGameToZooCount = new("UIPopupManager_perDayGameToZooCount");
    UIPushOnlineData uiPushOnlineData = null!;

    /// <summary>Called when the player starts the game.</summary>
    public void OnGameStartTransition()
    {
        uiPushOnlineData.UpdateNewDayData();
        GM.Instance.PerDayTotalOpenGameCount++;
        Cloud.Provider.Storage.Save();
        // Removes the windows of the scene before. What the player is owed is added again below.
        StopPopup();
        uiExePopQueue.Clear();
        hasGreeted = false;
        EnqueuePopupExecuteQueue(RewardManager.Instance.PopupQueue(), isOwed: true);
        EnqueuePopupExecuteQueue(BattlePassUnclaimedRewardService.PopupQueue(), isOwed: true);
        foreach (var owed in PushedPopups.Owed) EnqueuePopupExecuteQueue(owed, isOwed: true);
        EnqueuePopupExecuteQueue(BadgeManager.Instance.TutorialPopupQueue());
        EnqueuePopupExecuteQueue(PVPManager.Instance.TutorialPopupQueue());
        EnqueuePopupExecuteQueue(BattlePassSeasonIntroService.PopupQueue());
        PopupQueueExecute();
        CheckPushUI();
        PVPManager.Instance.clanSystemNotification.BeginInvokeNotiRepeat();
    }

    /// <summary>Called when the player comes back from a run.</summary>
    public void OnGameToZooTransition()
    {
        uiPushOnlineData.UpdateNewDayData();
        UpdateGameToZooCount();
        hasGreeted = IsIngoreGameToZooPopup;
        foreach (var owed in PushedPopups.Owed) EnqueuePopupExecuteQueue(owed, isOwed: true);
        // Added again, because a player who closed the shop's notice would otherwise not get it before the next start.
        if (!IsIngoreGameToZooPopup) EnqueuePopupExecuteQueue(BadgeManager.Instance.TutorialPopupQueue());
        PopupQueueExecute();
        if (!IsIngoreGameToZooPopup) CheckPushUI();
    }

    public void OnZooToZooTransition()
    {
        ClearUIPopupQueue();
        PopupQueueExecute();
    }

    public void OnZooToGame() => IsIngoreGameToZooPopup = false;

    /// <summary>How many runs have ended in the zoo today.</summary>
    public int GameToZooCount => perDayGameToZooCount.Value;

    public void UpdateGameToZooCount()
    {
        CheckAndResetData(saveData: false);
        perDayGameToZooCount.Value++;
        Cloud.Provider.Storage.Save();
    }

    /// <summary>On a new day the gifts for new players can be offered again.</summary>
    public static void CheckAndResetData(bool saveData)
    {
        if (EventTimer.Existing is not { } clock || !clock.DailyCheck(DailyTimer)) return;
        NewUserGiftManager.ResetPushCount();
        if (saveData) Cloud.Provider.Storage.Save();
    }

    public void CheckPushUI()
    {
        if (!TutorialController.Instance.IsComplete) return;
        EnqueuePopupExecuteQueue(KnowsTheGame ? Push() : GreetOnANewDay());
        PopupQueueExecute();
    }

    /// <summary>A player who is still guided only sees the calendar with its daily present.</summary>
    Steps GreetOnANewDay()
    {
        if (MayGreet && DailyCheckInManager.Instance.IsEnable()) yield return All(DailyCheckInManager.Instance.PopupQueue());
    }

    /// <summary>Opens the first window that is due and has something to show. The others wait for the next arrival.</summary>
    Steps Push()
    {
        foreach (var push in uiPushOnlineData.openUIPushList.Where(IsDue).ToList())
        {
            if (!MayGreet) yield break;
            if (PushedPopups.Open(push) is not { } window) continue;
            int began = Time.Frame;
            try
            {
                // As a routine of its own: if it fails, it does not keep the others from opening.
                yield return Run(window);
            }
            finally
            {
                // Also if the player sets out on a ride from there. But whoever closes the game meanwhile has not seen it.
                if (!Loop.HasQuit)
                {
                    push.available = false;
                    uiPushOnlineData.Save();
                }
            }
            if (HasShown(began)) yield break;
        }
        if (MayGreet && PushedPopups.OfTheGame() is { } own) yield return All(own);
    }

    bool IsDue(OpenUIPushData push) => push.available && push.times <= push.timingType switch
    {
        TimingType.TimeSpending => GM.Instance.StartGameTime / 60,
        TimingType.PlayGameCount => GameToZooCount,
        TimingType.PerDayOpenGameCount => GM.Instance.PerDayTotalOpenGameCount,
        _ => int.MaxValue,
    };
}

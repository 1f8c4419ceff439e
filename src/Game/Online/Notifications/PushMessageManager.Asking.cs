namespace Trovano;

// Whether the player wants reminders. He is asked once, when he goes on while a new mission is on its way, and can change his answer in the settings.
public sealed partial class PushMessageManager
{
    const string Answer = "mayRemind";

    /// <summary>After this many rides in a row the player is asked even if he does not return to the zoo.</summary>
    const int RidesBeforeAsking = 10;

    bool mHasLeftUnlockTask;
    int riddenOn;
    Action? mTaskPushCallBack;

    public bool MayRemind
    {
        get => OstrixPrefs.GetInt(Answer, 1) > 0;
        set
        {
            OstrixPrefs.SetInt(Answer, value ? 1 : 0);
            OstrixPrefs.Save();
            if (value) return;
            foreach (int id in Trovano.PushMessage.All.Keys) GameNotificationManager.Instance.RemoveNoti(id);
        }
    }

    /// <summary>Called when the player has seen that a new mission is on its way.</summary>
    public void setTimeUnlockTask(bool hasTask) => mHasLeftUnlockTask = hasTask;

    /// <param name="action">What the player was about to do. It is done after he has answered.</param>
    /// <param name="ridesOn">True if the player begins another ride at once. He is then not leaving the game, so the question can wait.</param>
    public bool CheckIsShowTaskPushDialog(Action? action, bool ridesOn = false)
    {
        if (!mHasLeftUnlockTask || OstrixPrefs.HasKey(Answer) || FeatureDifferencesManager.Instance.IsFreeMissionCheck()
            || MissionManager.Instance.GetActiveMissionController() is not { IsTrackingFull: false }
            || EconomyManager.Instance.WaitsForNoMission
            || ridesOn && ++riddenOn < RidesBeforeAsking) return false;
        (mHasLeftUnlockTask, mTaskPushCallBack) = (false, action);
        OstrixDialogUI.ShowDialog(Texts.Get("remindTitle"), Texts.Get("remindQuestion"),
            static button => Instance.TaskNotificationCallback(isOpen: button == 0),
            Texts.Get("dialogYes"), Texts.Get("dialogNo"));
        return true;
    }

    public void TaskNotificationCallback(bool isOpen)
    {
        MayRemind = isOpen;
        if (isOpen && MissionManager.Instance.GetMissionController(ZooAirshipType.REGULAR) is { TimeTillNextMission: > 0 and var seconds })
            PushMessage(messagePush_UnlockTask_ID, seconds, "", "");
        var goOn = mTaskPushCallBack;
        mTaskPushCallBack = null;
        goOn?.Invoke();
    }
}

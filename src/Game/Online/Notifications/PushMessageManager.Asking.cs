namespace Trovano;

// Whether the player wants to be reminded. He is asked once, when he goes on while a mission is on its way, and may change his mind in the settings.
public sealed partial class PushMessageManager
{
    const string Answer = "mayRemind";

    /// <summary>Whoever rides on and on never comes home to be asked.</summary>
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

    /// <summary>The player has seen that a mission is on its way.</summary>
    public void setTimeUnlockTask(bool hasTask) => mHasLeftUnlockTask = hasTask;

    /// <param name="action">What the player was about to do. It is done when he has answered.</param>
    /// <param name="ridesOn">He wants the next ride at once, and is not going anywhere from where he would have to be called.</param>
    public bool CheckIsShowTaskPushDialog(Action? action, bool ridesOn = false)
    {
        if (!mHasLeftUnlockTask || OstrixPrefs.HasKey(Answer) || FeatureDifferencesManager.Instance.IsFreeMissionCheck()
            || MissionManager.Instance.GetActiveMissionController() is not { IsTrackingFull: false }
            || EconomyManager.Instance.WaitsForNoMission
            || ridesOn && ++riddenOn < RidesBeforeAsking) return false;
        (mHasLeftUnlockTask, mTaskPushCallBack) = (false, action);
        OstrixDialogUI.ShowDialog(Texts.Get("remindTitle"), Texts.Get("remindQuestion"), static button => Instance.TaskNotificationCallback(isOpen: button == 0),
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

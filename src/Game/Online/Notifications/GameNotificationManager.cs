namespace Trovano;

/// <summary>Passes reminders on to the operating system, and reports which of them has brought the player back.</summary>
public sealed class GameNotificationManager : Singleton<GameNotificationManager>
{
    /// <summary>Schedules a reminder in this many seconds. One that is due already is dropped.</summary>
    public void ScheduleNoti(int id, string title, string body, int afterSecond)
    {
        if (title == "" || body == "") Log.Error($"The reminder {id} has no words, and nobody would know what it wants");
        else if (afterSecond >= 1) Reminders.Schedule(id, title, body, afterSecond);
    }

    public void RemoveNoti(int id) => Reminders.Cancel(id);

    public override void OnFocus(bool focused)
    {
        if (!focused || Reminders.LastShown is not { } id) return;
        Reminders.ForgetShown();
        if (PushMessageManager.Instance.GetPNValueByKey(id) is { Length: > 0 } value) Report.Event(EventPN.EVENT_ID, (EventPN.Event_KEY_Click, value));
    }
}

namespace Trovano;

/// <summary>Reminders as the computer shows them, and which of them brought a player back.</summary>
public sealed class GameNotificationManager : Singleton<GameNotificationManager>
{
    /// <summary>In so many seconds. What is due already is not worth a note.</summary>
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

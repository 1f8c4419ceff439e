namespace Trovano;

// The clans' tournament begins at the same moment all over the world, so its reminders don't wait for the morning.
public sealed partial class PushMessageManager
{
    const int messagePush_Clan_Monday_Tournament_ID = 10;
    const int Hour = 13;

    static readonly DayOfWeek[] days = [DayOfWeek.Monday, DayOfWeek.Tuesday, DayOfWeek.Wednesday];

    /// <summary>Only members of a clan that has not entered yet hear of it.</summary>
    public void RemindOfTheTournament()
    {
        RemoveClanTournamentNotification();
        if (!MayRemind) return;
        var now = DateTime.UnixEpoch.AddSeconds(EventTimer.Instance.GetCurrTime());
        for (int i = 0; i < days.Length; i++)
        {
            var kind = Trovano.PushMessage.All[messagePush_Clan_Monday_Tournament_ID + i];
            var day = now.Date.AddDays((days[i] - now.DayOfWeek + 7) % 7).AddHours(Hour);
            GameNotificationManager.Instance.ScheduleNoti(messagePush_Clan_Monday_Tournament_ID + i, Texts.Get(kind.Title), Texts.Get(kind.Text), (int)(day - now).TotalSeconds);
        }
        Report.Event(EventPN.EVENT_ID, (EventPN.Event_KEY_Send, Trovano.PushMessage.All[messagePush_Clan_Monday_Tournament_ID].Sent));
    }

    public void RemoveClanTournamentNotification()
    {
        for (int i = 0; i < days.Length; i++) GameNotificationManager.Instance.RemoveNoti(messagePush_Clan_Monday_Tournament_ID + i);
    }
}

namespace Trovano;

// Reminders of the clans' tournament. It begins at the same moment all over the world, so they don't wait for the morning.
public sealed partial class PushMessageManager
{
    const int messagePush_Clan_Monday_Tournament_ID = 10, messagePush_Clan_Tuesday_Tournament_ID = 11, messagePush_Clan_Wednesday_Tournament_ID = 12;
    const int Hour = 13;

    static readonly (int Id, DayOfWeek Day)[] days =
    [
        (messagePush_Clan_Monday_Tournament_ID, DayOfWeek.Monday), (messagePush_Clan_Tuesday_Tournament_ID, DayOfWeek.Tuesday),
        (messagePush_Clan_Wednesday_Tournament_ID, DayOfWeek.Wednesday),
    ];

    /// <summary>Reminds only members of a clan who have not entered the tournament yet.</summary>
    public void RemindOfTheTournament()
    {
        RemoveClanTournamentNotification();
        if (!MayRemind) return;
        var now = DateTime.UnixEpoch.AddSeconds(EventTimer.Instance.GetCurrTime());
        foreach (var (id, day) in days)
        {
            var kind = Trovano.PushMessage.All[id];
            var begins = now.Date.AddDays((day - now.DayOfWeek + 7) % 7).AddHours(Hour);
            GameNotificationManager.Instance.ScheduleNoti(id, Texts.Get(kind.Title), Texts.Get(kind.Text), (int)(begins - now).TotalSeconds);
        }
        Report.Event(EventPN.EVENT_ID, (EventPN.Event_KEY_Send, Trovano.PushMessage.All[messagePush_Clan_Monday_Tournament_ID].Sent));
    }

    public void RemoveClanTournamentNotification()
    {
        foreach (var (id, _) in days) GameNotificationManager.Instance.RemoveNoti(id);
    }
}

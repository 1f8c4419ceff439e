namespace Trovano;

/// <summary>Schedules reminders of what happens in the game while the player is away. Except for the tournament's, none comes at night.</summary>
public sealed partial class PushMessageManager : Singleton<PushMessageManager>
{
    public const int messagePush_Day_ID = 0, messagePush_3Day_ID = 1, messagePush_7Day_ID = 2, messagePush_CanVisit_ID = 3, messagePush_UnlockTask_ID = 4,
        messagePush_Event_Start_ID = 5, messagePush_Event_Start_3Day_ID = 6, messagePush_Event_Start_10Day_ID = 7, messagePush_LuckWheel_Active_ID = 8,
        messagePush_Event_Weekly_Start_ID = 13, messagePush_Event_Weekly_OneHourLeft_ID = 14, messagePush_Event_Weekly_OneDayLeft_ID = 15,
        messagePush_NewPlayerBP_ID = 16;
    const int PerDaySeconds = SecondsIn.Day;

    /// <summary>The hour at which the night ends.</summary>
    public int mAfterHour = 7;

    [Template("Ostrix/Prefabs/Manager/PushMessage")]
    static GameObject Build() => new GameObject("PushMessage").And<PushMessageManager>();

    public string GetPNValueByKey(int id) => Trovano.PushMessage.All.GetValueOrDefault(id)?.Clicked ?? "";

    /// <param name="title">The name of an event, or a text of its own; not all kinds use it.</param>
    public void PushMessage(int id, int seconds, string title, string body)
    {
        if (!MayRemind) return;
        if (id == messagePush_Day_ID)
        {
            Schedule(messagePush_3Day_ID, 3 * PerDaySeconds, title, body);
            Schedule(messagePush_7Day_ID, 7 * PerDaySeconds, title, body, report: false);
        }
        else if (seconds >= 1 || id == messagePush_LuckWheel_Active_ID)
        {
            Schedule(id, seconds, title, body);
        }
    }

    static readonly (int Id, int Day)[] eventReminders =
        [(messagePush_Event_Start_ID, 0), (messagePush_Event_Start_3Day_ID, 3), (messagePush_Event_Start_10Day_ID, 10)];

    OnlineTimeDataBase? toldOf;

    /// <summary>
    /// Schedules reminders of an event: when it begins, and two more while it lasts. There is only one reminder of each kind, so it is used for the
    /// event that ends first. A player for whom the event is closed gets none.
    /// </summary>
    /// <param name="animalKey">The name of the animal that can be won.</param>
    public void TellOfEvent(OnlineTimeDataBase record, string nameKey, string animalKey)
    {
        if (!record.IsOpen || !OnlineDataBase.IsRegionAvailable(record.Region) || record.GetRemindSeconds() < 0 || nameKey == "" || animalKey == "") return;
        if (toldOf is not null && toldOf.GetRemindSeconds() < record.GetRemindSeconds()) return;
        toldOf = record;
        string title = Texts.Get(nameKey), body = Texts.Get("Animal/" + animalKey);
        foreach (var (id, day) in eventReminders)
            if (record.GetSecondsToSpecialDateSeconds(day) is var seconds && FixTime(seconds) < record.GetRemindSeconds())
                PushMessage(id, seconds, title, body);
    }

    void Schedule(int id, int seconds, string title, string body, bool report = true)
    {
        if (!Trovano.PushMessage.All.TryGetValue(id, out var kind)) return;
        var notes = GameNotificationManager.Instance;
        notes.RemoveNoti(id);
        // The title of the first reminder is the event's name; that of the later two is the animal's.
        if (id is messagePush_Event_Start_3Day_ID or messagePush_Event_Start_10Day_ID) (title, body) = (body, title);
        string text = kind.Text == "" ? Texts.Get(body) : Texts.Format(kind.Text, body);
        notes.ScheduleNoti(id, Texts.Format(kind.Title, title), text, FixTime(seconds));
        if (report && kind.Sent != "") Report.Event(EventPN.EVENT_ID, (EventPN.Event_KEY_Send, kind.Sent));
    }

    /// <summary>Moves a reminder that would come at night to the morning.</summary>
    public int FixTime(int seconds)
    {
        int timeOfDay = (int)((EventTimer.Instance.GetCurrTimeLocal() + seconds) % PerDaySeconds), morning = mAfterHour * SecondsIn.Hour;
        return timeOfDay < morning ? seconds + morning - timeOfDay : seconds;
    }
}

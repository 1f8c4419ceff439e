/*
 * Keeps the publisher's record of the weekly bonus and the table row that belongs to it. Load sets
 * both together, when the manager is created and whenever another record is given. The home
 * button, the window and the two bonus getters read them anew at each use, so the bonus starts and
 * stops without any event being raised. The reminders are different: they are worked out once,
 * after the start.
 */
using static Trovano.PushMessageManager;

namespace Trovano;

/// <summary>Some weekends have a bonus for everyone. It begins and ends by the player's own clock, even while the game runs.</summary>
public sealed class WeeklyEventManager : Singleton<WeeklyEventManager>
{
    readonly GameWindow weeklyMenUI = new("Weekly/WeeklyMainUI");

    internal WeeklyOnlineData onlineEventData { get; private set; } = new();

    /// <summary>Null if the table does not know this bonus. Then there is no button.</summary>
    internal WeeklyItemData? itemData { get; private set; }

    public override void OnCreate()
    {
        Load(OnlineParameter.Record<WeeklyOnlineData>(OnlineParameConstants.WEEKLY_DATA));
        HomeButtons.Add(new("Buff", HomePlace.Live, 2, "giftGold")
        {
            Picture = () => itemData is { } row ? (Sprite)row.icon : null,
            Shown = () => itemData is not null && onlineEventData.IsEnable(), SecondsLeft = () => onlineEventData.GetRemindSeconds(), Click = weeklyMenUI.Open,
            Activity = ActivityType.WeeklyEvent, Version = () => onlineEventData.startTimeStr,
        });
    }

    internal void Load(WeeklyOnlineData record)
    {
        onlineEventData = record;
        // If several rows have the same buff_id the last one counts; with none, itemData is null.
        itemData = ConfigTable.Rows<WeeklyItemData>(WeeklyItemData.Table).LastOrDefault(row => row.buff_id == record.BuffId);
    }

    public override void OnStart() => Run(Remind());

    /// <summary>Waits for <see cref="PushMessageManager"/>, which is made after this.</summary>
    Steps Remind()
    {
        yield return Until(static () => PushMessageManager.Existing is not null);
        // The last test also gives left its value, so the lines below run only with zero or more
        // seconds remaining.
        if (itemData is not { } row || !onlineEventData.IsOpen || !OnlineDataBase.IsRegionAvailable(onlineEventData.Region)
            || onlineEventData.GetRemindSeconds() is not (>= 0 and var left))
            yield break;
        var messages = PushMessageManager.Instance;
        messages.PushMessage(messagePush_Event_Weekly_Start_ID, onlineEventData.GetSecondsToSpecialDateSeconds(0), "", row.whenItBegins);
        // With 90000 seconds left, this message is due in 86400 seconds and the next one in 3600.
        messages.PushMessage(messagePush_Event_Weekly_OneHourLeft_ID, left - SecondsIn.Hour, "", row.anHourBefore);
        messages.PushMessage(messagePush_Event_Weekly_OneDayLeft_ID, left - SecondsIn.Day, "", row.aDayBefore);
    }

    /// <summary>
    /// A number that the enum does not define, such as 10006, gives None, as does any bonus outside
    /// its time.
    /// </summary>
    public WeeklyBuffEffectType GetEffectBuffType() =>
        (WeeklyBuffEffectType)onlineEventData.BuffId is var bonus && Enum.IsDefined(bonus) && onlineEventData.IsEnable() ? bonus : WeeklyBuffEffectType.None;
    /// <summary>
    /// The number stays as published: 50 is returned as 50, not as 0.5. Outside the bonus's time it
    /// is 0.
    /// </summary>
    public float GetEffectBuffMultiplier() => onlineEventData.IsEnable() ? onlineEventData.Percentage : 0;
}

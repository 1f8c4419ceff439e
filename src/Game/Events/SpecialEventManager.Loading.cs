namespace Trovano;

// Makes the events that the publisher's records ask for. This happens whenever the game starts, and a new day makes it start again.
public sealed partial class SpecialEventManager
{
    const string MonthsPass = "CommonBP";

    public void LoadSpecialEvent()
    {
        events.Clear();
        AddPasses();
        foreach (var record in specialEventData) PushMessageManager.Instance.TellOfEvent(record, record.event_name_key, record.event_animal_name_key);
        var factory = new SpecialEventFactory();
        foreach (var record in specialEventData)
        {
            if (!record.IsEnable() || factory.GetRelevantSpecialEventConfigId(record) is not { } wanted
                || eventConfigs.Find(config => config.eventId == wanted) is not { } config) continue;
            if (CheatOptions.Current.SpecialEventId == "") CheatOptions.Current.SpecialEventId = record.eventId;
            if (factory.CreateSpecialEventBase(config, record, Object, out var made)) events.Add(made);
        }
        // Festivals go first: an empty id means the first event, and callers who leave the id out mean the festival.
        var others = events.FindAll(static special => !special.IsFestival);
        events.RemoveAll(others.Contains);
        events.AddRange(others);
    }

    /// <summary>New players have a short pass of their own. Only after that come the passes of the months.</summary>
    void AddPasses()
    {
        bool isBlocked = false;
        if (!CheatOptions.Current.ForceCommonBP)
        {
            var first = NewPlayerBPOnlineData.CreateLocal();
            specialEventData.Insert(0, first);
            if (!first.IsFinishedForPlayer && !first.IsExpiredForPlayer) eventConfigs.Add(new(first.eventId, "NewBPEvent/BattlePass_NewPlayer"));
            isBlocked = first.IsBlockingCommonBP();
        }
        if (!isBlocked && specialEventData.Find(static record => record.eventId.Contains(MonthsPass, StringComparison.Ordinal)) is { } month)
            eventConfigs.Add(new(month.eventId, "CommonBPEvent/BattlePass_Common"));
    }
}

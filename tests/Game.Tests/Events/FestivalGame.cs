namespace Game.Tests.Events;

/// <summary>A game in which festivals are on, as the publisher would have them on that day.</summary>
public abstract class FestivalGame : Run.RunGame
{
    protected static SpecialEventManager Events => SpecialEventManager.Instance;
    protected static SpecialEventBase Festival => Events.Festival!;

    /// <summary>Puts a record in place of what the publisher sends, and lets the events be made anew.</summary>
    protected static void Load(params string[] records)
    {
        foreach (var old in Events.events) old.Object.DestroyNow();
        Events.specialEventData.Clear();
        Events.specialEventData.AddRange(records.Select(static record => KindReader.Read<OnlineSpecialEventData>(Json.Object(record)!)));
        Events.eventConfigs.Clear();
        Events.eventConfigs.Add(new("GenericSeasonalEvent", ""));
        Events.LoadSpecialEvent();
    }

    /// <summary>On since yesterday, and for nine days more.</summary>
    protected static string Record(string id, EventType type, string more = "") =>
        $$"""{ "$type": "GenericSeasonalOnlineSpecialEventData", "open": "on", "start_time": "20251231", "end_time": "20260110", "eventId": "{{id}}", "EventType": "{{type}}"{{(more == "" ? "" : ", " + more)}} }""";

    protected static string Pass(string id, string open = "on") => $$"""{ "open": "{{open}}", "start_time": "20251231", "end_time": "20260110", "eventId": "{{id}}" }""";
}

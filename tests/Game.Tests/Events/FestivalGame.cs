namespace Game.Tests.Events;

/// <summary>Tests with festivals that the publisher has switched on.</summary>
public abstract class FestivalGame : Run.RunGame
{
    protected static SpecialEventManager Events => SpecialEventManager.Instance;
    protected static SpecialEventBase Festival => Events.Festival!;

    /// <summary>Replaces the publisher's records and creates the events again.</summary>
    protected static void Load(params string[] records)
    {
        foreach (var old in Events.events) old.Object.DestroyNow();
        Events.specialEventData.Clear();
        Events.specialEventData.AddRange(records.Select(static record => KindReader.Read<OnlineSpecialEventData>(Json.Object(record)!)));
        Events.eventConfigs.Clear();
        Events.eventConfigs.Add(new("GenericSeasonalEvent", ""));
        Events.LoadSpecialEvent();
    }

    /// <summary>A festival that began yesterday and lasts for nine more days.</summary>
    protected static string Record(string id, EventType type, string more = "") =>
        $$"""{ "$type": "GenericSeasonalOnlineSpecialEventData", "open": "on", "start_time": "20251231", "end_time": "20260110", "eventId": "{{id}}", "EventType": "{{type}}"{{(more == "" ? "" : ", " + more)}} }""";

    protected static string Pass(string id, string open = "on") =>
        $$"""{ "open": "{{open}}", "start_time": "20251231", "end_time": "20260110", "eventId": "{{id}}" }""";
}

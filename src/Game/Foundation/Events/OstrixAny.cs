namespace Trovano;

/// <summary>Sends a plain value along with an event, and a second one if needed.</summary>
public class OstrixAny<T>(T value, EventData? value2 = null) : EventData
{
    public T Value { get; set; } = value;
    public EventData? Value2 { get; set; } = value2;
}

public static class EventDataUtils
{
    /// <summary>The value that came with an event, if it has exactly this type, else the default.</summary>
    public static T GetValue<T>(EventData? eventData, T defaultValue) =>
        eventData is OstrixAny<T> any ? any.Value : defaultValue;
}

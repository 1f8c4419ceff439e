namespace Trovano;

/// <summary>Carries a plain value with an event, and a second payload behind it if need be.</summary>
public class OstrixAny<T>(T value, EventData? value2 = null) : EventData
{
    public T Value { get; set; } = value;
    public EventData? Value2 { get; set; } = value2;
}

public static class EventDataUtils
{
    /// <summary>The value of the payload if it carries one of exactly this type, else the default.</summary>
    public static T GetValue<T>(EventData? eventData, T defaultValue) =>
        eventData is OstrixAny<T> any ? any.Value : defaultValue;
}

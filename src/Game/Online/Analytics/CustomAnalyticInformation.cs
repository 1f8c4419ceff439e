namespace Trovano;

/// <summary>A report with one property, as it is sent over the event bus.</summary>
public sealed class CustomAnalyticInformation(string? id, string label, string value) : EventData
{
    public const string defaultEventLable = "default";

    public string? EventID { get; set; } = id;
    public string EventLable { get; set; } = label;
    public string EventValue { get; set; } = value;
}

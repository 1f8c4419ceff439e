using System.Text.Json.Serialization;

namespace Trovano;

/// <summary>Which buttons stand in the live column, in their order, and after how many days something counts as new again.</summary>
public sealed class OnlineActivityCollectionData : OnlineDataBase
{
    const int UsualDays = 14;

    [JsonPropertyName("activity")] public string activity = "";
    [JsonPropertyName("interval")] public int interval;

    [JsonIgnore] public IEnumerable<ActivityInfo> activities => activity.Split('|').Select(ActivityInfo.Parse).OfType<ActivityInfo>();
    public int DaysUntilNewAgain => interval < 1 ? UsualDays : interval;
}

using System.Text.Json.Serialization;

namespace Trovano;

public sealed class DailyGiftOnlineData : OnlineDataBase
{
    /// <summary>Days after the first one on which a week may begin.</summary>
    [JsonPropertyName("leaveDays")] public int leaveDays = 5;
    [JsonPropertyName("cooldownVideos"), JsonConverter(typeof(PlainTextJsonConverter))] public string cooldown = "";

    /// <summary>Rides of a day before the gift shows itself, and how often it does.</summary>
    [JsonPropertyName("game_count")] public int gameCount = 1;
    [JsonPropertyName("push_count")] public int pushCount = 1;

    /// <summary>Minutes of waiting after the first film of a day, and after each later one.</summary>
    [JsonIgnore]
    public int[] cooldownVideos => field ??= cooldown.Split('|') is [var first, var later, ..] && int.TryParse(first, out int soon) && int.TryParse(later, out int late) ? [soon, late] : [5, 10];
}

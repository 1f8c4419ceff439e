using System.Text.Json.Serialization;

namespace Trovano;

public sealed class DailyGiftOnlineData : OnlineDataBase
{
    /// <summary>The week may begin on the player's first day, or when this many days have passed since then.</summary>
    [JsonPropertyName("leaveDays")] public int leaveDays = 5;
    [JsonPropertyName("cooldownVideos"), JsonConverter(typeof(PlainTextJsonConverter))] public string cooldown = "";

    /// <summary>How many rides the player needs on a day before the page opens by itself, and how often it does so.</summary>
    [JsonPropertyName("game_count")] public int gameCount = 1;
    [JsonPropertyName("push_count")] public int pushCount = 1;

    /// <summary>Minutes to wait after the first film of a day, and after each later one.</summary>
    [JsonIgnore]
    public int[] cooldownVideos => field ??=
        cooldown.Split('|') is [var first, var later, ..] && int.TryParse(first, out int soon) && int.TryParse(later, out int late) ? [soon, late] : [5, 10];
}

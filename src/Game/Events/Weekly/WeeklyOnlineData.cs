using System.Text.Json.Serialization;

namespace Trovano;

sealed class WeeklyOnlineData : OnlineTimeDataBase
{
    /// <summary>One of <see cref="WeeklyBuffEffectType"/>, and how strong it is.</summary>
    [JsonPropertyName("buff_id")] public int BuffId;
    [JsonPropertyName("percentage")] public float Percentage;

    public WeeklyOnlineData() => useLocalTime = true;
}

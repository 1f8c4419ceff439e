using System.Text.Json.Serialization;

namespace Trovano;

sealed class WeeklyOnlineData : OnlineTimeDataBase
{
    /// <summary>The number of a <see cref="WeeklyBuffEffectType"/>, and how strong the bonus is.</summary>
    [JsonPropertyName("buff_id")] public int BuffId;
    [JsonPropertyName("percentage")] public float Percentage;

    public WeeklyOnlineData() => useLocalTime = true;
}

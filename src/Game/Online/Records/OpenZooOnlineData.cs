using System.Text.Json.Serialization;

namespace Trovano;

/// <summary>How many seconds the offer of a video stands alone before a cruise can be ended without one.</summary>
public sealed class OpenZooOnlineData : OnlineDataBase
{
    [JsonPropertyName("time")] public int Seconds;

    public int GetTime() => IsEnable() ? Seconds : 0;
}

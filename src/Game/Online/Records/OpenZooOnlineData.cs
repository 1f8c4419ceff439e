using System.Text.Json.Serialization;

namespace Trovano;

/// <summary>For how many seconds a video is the only way to end a cruise early. After that the player can end it without one.</summary>
public sealed class OpenZooOnlineData : OnlineDataBase
{
    [JsonPropertyName("time")] public int Seconds;

    public int GetTime() => IsEnable() ? Seconds : 0;
}

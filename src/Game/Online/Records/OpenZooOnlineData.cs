using System.Text.Json.Serialization;

namespace Trovano;

/// <summary>
/// For how many seconds the offer of a video is shown alone when visitors wait at the gates. Only then does the button appear that lets them in
/// without one.
/// </summary>
public sealed class OpenZooOnlineData : OnlineDataBase
{
    [JsonPropertyName("time")] public int Seconds;

    public int GetTime() => IsEnable() ? Seconds : 0;
}

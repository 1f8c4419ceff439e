using System.Text.Json.Serialization;

namespace Trovano;

/// <summary>The page on which the store "4399" gives presents away.</summary>
public sealed class Online4399HandOutData : OnlineDataBase
{
    [JsonPropertyName("hand_url")] public string? handUrl;
}

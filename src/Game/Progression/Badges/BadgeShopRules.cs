using System.Text.Json.Serialization;

namespace Trovano;

/// <summary>How often a day each page can be filled anew: free of charge, for a film, and for coins.</summary>
public sealed class BadgeShopRules : OnlineDataBase
{
    [JsonPropertyName("free")] public int Free;
    [JsonPropertyName("video")] public int Video;
    [JsonPropertyName("coin")] public int Coin;
}

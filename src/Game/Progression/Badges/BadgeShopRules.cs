using System.Text.Json.Serialization;

namespace Trovano;

/// <summary>How many times a day the player can get other goods on each page: for free, for a film, and for coins.</summary>
public sealed class BadgeShopRules : OnlineDataBase
{
    [JsonPropertyName("free")] public int Free;
    [JsonPropertyName("video")] public int Video;
    [JsonPropertyName("coin")] public int Coin;
}

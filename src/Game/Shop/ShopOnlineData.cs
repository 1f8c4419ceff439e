using System.Text.Json.Serialization;

namespace Trovano;

/// <summary>The publisher's settings for the shop.</summary>
public sealed class ShopOnlineData
{
    public MuleExtra missionMuleExtra = new();
    public FreeGiftRule freeGift = new();
    public SaleIcon saleIcon = new();

    public static ShopOnlineData Create()
    {
        if (Json.Read<ShopOnlineData>(OnlineParameter.GetShopConfig()) is { } data) return data;
        Log.Error("Error ShopOnlineData");
        return new();
    }
}

/// <summary>How often the mission mule doubles what a mission pays, in percent, and how many times a day at most.</summary>
public sealed class MuleExtra
{
    [JsonPropertyName("open"), JsonConverter(typeof(CustomBooleanJsonConverter))]
    public bool IsOpen = true;

    [JsonPropertyName("ratio")] public int Ratio = 50;
    [JsonPropertyName("max")] public int Max = 50;
}

/// <summary>The coins for a film when the shop closes: how often a day they are offered and taken, and the minutes between two offers.</summary>
public sealed class FreeGiftRule
{
    public int showTimesPerDay = 3, gotTimesPerDay = 1, interval;
}

using System.Text.Json.Serialization;

namespace Trovano;

public sealed class OnlineMapDiscountData : OnlineDataBase
{
    [JsonPropertyName("discount_duration_hour")] public float discountDurationHour = 24;

    /// <summary>The pause between sales in hours: after one in which the player has bought something, and after one in which he has not.</summary>
    [JsonPropertyName("pay_push_hour")] public float payNextPushDurHour = 168;
    [JsonPropertyName("no_pay_trigger_hour")] public float noPayNextTriggerDurHour = 72;

    /// <summary>While this is open, no sale begins.</summary>
    [JsonPropertyName("map_discount_disable")] public OnlineTimeDataBase? mapDiscountDisable;

    public bool IsMapDiscountDisable => mapDiscountDisable?.IsEnable() == true;
}

using System.Text.Json.Serialization;

namespace Trovano;

public sealed class OnlineMapDiscountData : OnlineDataBase
{
    [JsonPropertyName("discount_duration_hour")] public float discountDurationHour = 24;

    /// <summary>Hours without a sale, after one in which something was bought and after one in which nothing was.</summary>
    [JsonPropertyName("pay_push_hour")] public float payNextPushDurHour = 168;
    [JsonPropertyName("no_pay_trigger_hour")] public float noPayNextTriggerDurHour = 72;

    /// <summary>While it is on, no sale begins.</summary>
    [JsonPropertyName("map_discount_disable")] public OnlineTimeDataBase? mapDiscountDisable;

    public bool IsMapDiscountDisable => mapDiscountDisable?.IsEnable() == true;
}

using System.Text.Json.Serialization;

namespace Trovano;

public sealed class NewUserDailyOfferOnlineData : OnlineDataBase
{
    /// <summary>Which of the deals is on sale.</summary>
    [JsonPropertyName("purchasable_offer_index")] public int purchasableOfferIndex;
}

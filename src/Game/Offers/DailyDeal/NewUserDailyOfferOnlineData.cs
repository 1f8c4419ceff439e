using System.Text.Json.Serialization;

namespace Trovano;

public sealed class NewUserDailyOfferOnlineData : OnlineDataBase
{
    /// <summary>The number of the deal that is on sale.</summary>
    [JsonPropertyName("purchasable_offer_index")] public int purchasableOfferIndex;
}

using System.Text.Json.Nodes;
using System.Text.Json.Serialization;

namespace Trovano;

/// <summary>The publisher's record for the special sale: the times at which it opens, each with products of its own.</summary>
public sealed class OnlineSpecialSaleData : OnlineDataBase
{
    [JsonPropertyName("use_new_title"), JsonConverter(typeof(OnOffJsonConverter))] public bool enableNewTitle;
    [JsonPropertyName("sale_info")] public JsonNode? saleInfo;

    /// <summary>In the order in which they were sent, which need not be that of their times.</summary>
    [JsonIgnore]
    public IReadOnlyList<OnlineSpecialSaleItemData> saleItemDatas =>
        field ??= [.. (saleInfo as JsonArray ?? []).OfType<JsonObject>().Select(static window => new OnlineSpecialSaleItemData(window))];

    public static OnlineSpecialSaleData Create() => OnlineParameter.Record<OnlineSpecialSaleData>(OnlineParameConstants.SPECIAL_SALE_DATA);
}

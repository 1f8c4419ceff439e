using System.Text.Json.Nodes;
using System.Text.Json.Serialization;

namespace Trovano;

/// <summary>The publisher's record for packs that the player fills himself, for a few days by the player's own clock.</summary>
public sealed class CustomPackageOnlineData : OnlineTimeDataBase
{
    [JsonPropertyName("items")] public JsonNode? written;

    public CustomPackageOnlineData() => useLocalTime = true;

    /// <summary>The name of this sale. In another sale, the counts and choices of its packs begin anew.</summary>
    [JsonIgnore] public string id => endTimeStr;

    [JsonIgnore]
    public IReadOnlyList<CustomPackageItemOnlineData> items =>
        field ??= [.. (written as JsonArray ?? []).OfType<JsonObject>().Select(CustomPackageItemOnlineData.Create).OfType<CustomPackageItemOnlineData>()];
}

/// <summary>One of these packs: what it always contains, and what the player can choose from for each of its places.</summary>
public sealed record CustomPackageItemOnlineData(string productId, int purchaseLimit, string fixedReward, List<List<string>> availableRewards)
{
    const int NoLimit = 100;

    public int slotCount => availableRewards.Count;

    /// <summary>Null if there is no product, nothing that it always contains, or nothing to choose.</summary>
    public static CustomPackageItemOnlineData? Create(JsonObject item)
    {
        List<List<string>> slots = [.. item.Text("availables").Split(',')
            .Select(static slot => slot.Split('|', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries).Distinct().ToList())
            .Where(static slot => slot.Count > 0)];
        var (product, sure) = (item.Text("product_id"), item.Text("fixed_reward"));
        return product == "" || sure == "" || slots.Count == 0 ? null : new(product, item.Whole("limit", NoLimit), sure, slots);
    }
}

using System.Text.Json.Nodes;

namespace Publisher;

/// <summary>The sales that are on, from the editable file Offers.json. A package can have another product in the edition for China, under "china".</summary>
public sealed class OfferCalendar(IReadOnlyDictionary<string, JsonNode?> sales, bool isChina, Func<DateTime> now, Func<int> playersDay)
{
    /// <summary>The current sale of this kind. Null between two sales, and in a player's first days.</summary>
    public JsonObject? Running(string kind)
    {
        if (sales.GetValueOrDefault(kind) is not JsonObject sale || !Timetable.Runs(sale, now())) return null;
        if (new Timetable(now(), playersDay(), null).Write(sale) is not JsonObject written || (string?)written["open"] == "off") return null;
        foreach (var package in written["package_list"] is JsonArray packages ? packages.OfType<JsonObject>() : [])
            if (package.Remove("china", out var own) && isChina)
                (package["client_iap_id"], package["item_series_id"]) = (package["item_series_id"]?.DeepClone(), own);
        return written;
    }
}

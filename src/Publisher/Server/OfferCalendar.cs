using System.Text.Json.Nodes;

namespace Publisher;

/// <summary>The sales that run today, by the editable file Offers.json.</summary>
public sealed class OfferCalendar(IReadOnlyDictionary<string, JsonNode?> sales, Func<DateTime> now, Func<int> playersDay)
{
    /// <summary>None between two sales, and in the first days of a player.</summary>
    public JsonObject? Running(string kind) => sales.GetValueOrDefault(kind) is JsonObject sale && Timetable.Runs(sale, now())
        && new Timetable(now(), playersDay(), null).Write(sale) is JsonObject written && (string?)written["open"] != "off" ? written : null;
}

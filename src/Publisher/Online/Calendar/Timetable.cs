using System.Globalization;
using System.Text.Json.Nodes;
using static Publisher.Notation;

namespace Publisher;

/// <summary>
/// Writes an online parameter as the game has to see it at this moment. In the file "@when" are the times, "@from" is the player's day from
/// which on it is open, and "@pick" is a list of editions of which one is sent. {year} and {month} stand for when it begins, {event} for the
/// current festival, and {eventNews} for a festival that begins or ends today. Entries that name a festival are left out while there is none.
/// </summary>
sealed class Timetable(DateTime now, int playersDay, Festival? festival)
{
    readonly (string Mark, string? Id)[] festivals = [("{event}", festival?.Id), ("{eventNews}", festival?.IsNewsOn(now) == true ? festival.Id : null)];

    public JsonNode? Write(JsonNode? value, string key = "") => value switch
    {
        JsonObject record => Record(record, key),
        JsonArray list => new JsonArray([.. list.Where(IsDue).Select(item => Write(item, key))]),
        JsonValue text when text.TryGetValue(out string? words) => Words(words),
        _ => value?.DeepClone(),
    };

    bool IsDue(JsonNode? entry) => !(entry is JsonValue text && text.TryGetValue(out string? words) && IsAboutNoFestival(words));

    JsonNode? Record(JsonObject record, string key)
    {
        bool isEarly = IsEarly(record);
        var times = TimesOf(record);
        if (record.All(static field => field.Key is When or From)) return !isEarly && times?.Contains(now) != false;

        var written = record[Pick] is JsonArray editions ? (JsonObject)Record(Edition(editions), key)! : [];
        foreach (var (name, value) in record)
            if (name is not (When or From or Pick)) written[name] = Write(value, name);
        if (times is { } known)
        {
            // The game reads the times of sales under other names.
            var (first, last) = key == "sale_info" ? ("start", "end") : ("start_time", "end_time");
            (written[first], written[last]) = (Hour(known.From), Hour(known.To));
            Date(written, known.From);
        }
        if (isEarly) written["open"] = "off";
        return written;
    }

    bool IsEarly(JsonObject record) => record[From] is { } from && playersDay < (int)from;

    Times? TimesOf(JsonObject record) => TimesOf(record, now);

    static Times? TimesOf(JsonObject record, DateTime now) =>
        record[When] is JsonArray moments ? Season.Parse([.. moments.Select(static moment => (string)moment!)]).At(now) : null;

    public static bool Runs(JsonObject record, DateTime now) => RunningTimes(record, now) is not null;

    public static Times? RunningTimes(JsonObject record, DateTime now) => TimesOf(record, now) is { } times && times.Contains(now) ? times : null;

    /// <summary>The edition to send: the one whose time it is, or else one that has no times, or else the next.</summary>
    JsonObject Edition(JsonArray editions)
    {
        var all = editions.Select(static edition => (JsonObject)edition!).Where(edition => !IsEarly(edition))
            .Select(edition => (Record: edition, Times: TimesOf(edition))).ToList();
        int running = all.FindIndex(edition => edition.Times?.Contains(now) == true);
        if (running < 0) running = all.FindIndex(static edition => edition.Times is null);
        return running >= 0 ? all[running].Record : all.MinBy(static edition => edition.Times!.Value.From).Record;
    }

    string Words(string words)
    {
        if (IsAboutNoFestival(words)) words = string.Join('|', words.Split('|').Where(part => !IsAboutNoFestival(part)));
        foreach (var (mark, id) in festivals) words = words.Replace(mark, id);
        return words;
    }

    bool IsAboutNoFestival(string words) => festivals.Any(festival => festival.Id is null && words.Contains(festival.Mark));

    static void Date(JsonObject record, DateTime first)
    {
        foreach (var (name, value) in record.ToList())
            if (value is JsonValue text && text.TryGetValue(out string? words) && words.Contains('{'))
                record[name] = words.Replace("{year}", $"{first:yyyy}").Replace("{month}", $"{first:MM}");
    }

    static string Hour(DateTime moment) => moment.ToString("yyyyMMddHH", CultureInfo.InvariantCulture);
}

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
    /// <summary>The list of a sale's openings. The game reads their times under other names than those of all other records.</summary>
    const string Openings = "sale_info";

    readonly (string Mark, string? Id)[] festivals = [("{event}", festival?.Id), ("{eventNews}", festival?.IsNewsOn(now) == true ? festival.Id : null)];

    public JsonNode? Write(JsonNode? value, string key = "") => value switch
    {
        JsonObject record => Record(record, key, TimesOf(record)),
        JsonArray openings when key == Openings => WriteOpenings(openings),
        JsonArray list => new JsonArray([.. list.Where(IsDue).Select(item => Write(item, key))]),
        JsonValue text when text.TryGetValue(out string? words) => Words(words),
        _ => value?.DeepClone(),
    };

    bool IsDue(JsonNode? entry) => !(entry is JsonValue text && text.TryGetValue(out string? words) && IsAboutNoFestival(words));

    /// <summary>
    /// An opening that has ended keeps its times until the last one is over. Otherwise a game that starts between two of them could not know that this
    /// is a pause.
    /// </summary>
    JsonArray WriteOpenings(JsonArray openings)
    {
        var written = new JsonArray();
        Times? next = null;
        foreach (var opening in openings.OfType<JsonObject>().Reverse())
        {
            var times = TimesOf(opening);
            if (next is { } known && times?.From > known.From) times = SeasonOf(opening)!.Before(known.From);
            written.Insert(0, Record(opening, Openings, times));
            next = times;
        }
        return written;
    }

    JsonNode? Record(JsonObject record, string key, Times? times)
    {
        bool isEarly = IsEarly(record);
        if (record.All(static field => field.Key is When or From)) return !isEarly && times?.Contains(now) != false;

        var written = record[Pick] is JsonArray editions ? (JsonObject)Write(Edition(editions), key)! : [];
        foreach (var (name, value) in record)
            if (name is not (When or From or Pick)) written[name] = Write(value, name);
        if (times is { } known)
        {
            var (first, last) = key == Openings ? ("start", "end") : ("start_time", "end_time");
            (written[first], written[last]) = (Hour(known.From), Hour(known.To));
            Date(written, known.From);
        }
        if (isEarly) written["open"] = "off";
        return written;
    }

    bool IsEarly(JsonObject record) => record[From] is { } from && playersDay < (int)from;

    Times? TimesOf(JsonObject record) => TimesOf(record, now);

    static Times? TimesOf(JsonObject record, DateTime now) => SeasonOf(record)?.At(now);

    static Season? SeasonOf(JsonObject record) =>
        record[When] is JsonArray moments ? Season.Parse([.. moments.Select(static moment => (string)moment!)]) : null;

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

/*
 * Checks the calendar that the game receives as parameter texts, from single date rules up to
 * eleven years of events. Season.Parse and At are tested directly with fixed moments; the other
 * tests move the clock of a Computer, read the texts again and look at what they offer at that
 * time. Running and Records do the reading for the long test: Records finds the objects at any
 * depth, and Running keeps those whose dates include the given hour.
 */
using System.Globalization;
using System.Text.Json.Nodes;

namespace Publisher.Tests.Services;

/// <summary>The publisher turns rules such as "every June" into the fixed dates that the game understands.</summary>
public sealed class CalendarTests : IDisposable
{
    /// <summary>
    /// At most one of these may run at a time, apart from CommonBP and the seasons of new players;
    /// together with the others below, up to three may.
    /// </summary>
    static readonly string[] mainEvents = ["Special_Event_Data", "Chessboard_Event_Data"];

    static readonly string[] others =
    [
        "Weekly_Event_Data", "Medium_Events", "LuckyDraw_Data", "BoosterEventSwitch", "Custom_Package_Data", "Special_Sale_Data", "Purchase_Event_Single",
        "Event_Bosschallenge",
    ];

    readonly Computer computer = new();

    public void Dispose() => computer.Dispose();

    /// <summary>
    /// A last day without an hour counts in full, so the end is the midnight after it: "fri1+2" in
    /// May 2026 is Sunday the 3rd and ends at 2026050400, while "moon 20" ends at 20 o'clock sharp.
    /// The end itself is outside, so one hour after 2027-01-02 23 the next winter's dates come.
    /// Months that lack the day are passed over: June 2026 has four Fridays, so "fri5" moves on to
    /// 31 July.
    /// </summary>
    [Theory]
    [InlineData("12-10", "01-02", "2027-01-02 23", "2026121000", "2027010300")]
    [InlineData("12-10", "01-02", "2027-01-03 00", "2027121000", "2028010300")]
    [InlineData("fri1 18", "fri1+2", "2026-05-02 12", "2026050118", "2026050400")]
    [InlineData("fri5 18", "fri5+2", "2026-06-01 00", "2026073118", "2026080300")]
    [InlineData("day29", "day29+1", "2027-02-01 00", "2027032900", "2027033100")]
    [InlineData("cny-7", "cny+9", "2026-01-01 00", "2026021000", "2026022700")]
    [InlineData("easter-10", "easter+4", "2027-01-01 00", "2027031800", "2027040200")]
    [InlineData("moon", "moon 20", "2025-01-01 00", "2025100600", "2025100620")]
    [InlineData("moon", "moon", "2033-01-01 00", "2033090800", "2033090900")]
    public void A_time_that_comes_again_is_the_one_that_runs_or_else_the_next(string first, string last, string now, string from, string to)
    {
        var times = Season.Parse([first, last]).At(DateTime.ParseExact(now, "yyyy-MM-dd HH", CultureInfo.InvariantCulture));
        Assert.Equal((from, to), ($"{times.From:yyyyMMddHH}", $"{times.To:yyyyMMddHH}"));
    }

    /// <summary>A game that starts in the pause has to know what has ended, or it could not tell that this is a pause.</summary>
    [Theory]
    [InlineData("2026-01-30 19"), InlineData("2026-01-31 22"), InlineData("2026-02-01 12"), InlineData("2026-01-12 12")]
    [InlineData("2026-02-02 00", "2026052918-2026053020 2026053110-2026060100")]
    public void The_openings_of_a_sale_stay_together(string now, string openings = "2026013018-2026013120 2026020110-2026020200")
    {
        computer.Wait(DateTime.ParseExact(now, "yyyy-MM-dd HH", CultureInfo.InvariantCulture));
        var sale = JsonNode.Parse(computer.Publisher.Parameters.Text("Special_Sale_Data", ""))!["sale_info"]!.AsArray();
        Assert.Equal(openings, string.Join(' ', sale.Select(static opening => $"{opening!["start"]}-{opening["end"]}")));
    }

    /// <summary>
    /// The refusal has to come from Parse, before At looks for a date. No month has a sixth Friday
    /// or a 32nd day, no year a 30 February, and hours end at 23.
    /// </summary>
    [Theory]
    [InlineData("13-01"), InlineData("02-30"), InlineData("fri6"), InlineData("day32"),
        InlineData("day35"), InlineData("cny 24"), InlineData("tomorrow"), InlineData("")]
    public void A_moment_that_never_comes_is_refused(string moment) => Assert.Throws<FormatException>(() => Season.Parse([moment, moment]));

    [Fact]
    public void For_eleven_years_there_is_always_something_and_never_too_much()
    {
        // The first hour checked is three and a half days after this, more than the three days
        // allowed, so something must already be running then.
        var last = new DateTime(2025, 12, 29);
        computer.Wait(new(2025, 12, 1));
        computer.Restart();
        // Steps of eight hours look at 4, 12 and 20 o'clock of the days from 2026 to 2036. An
        // event that fits between two of these hours goes unnoticed.
        for (var hour = new DateTime(2026, 1, 1, 12, 0, 0); hour.Year < 2037; hour = hour.AddHours(8))
        {
            computer.Wait(hour);
            // The four seasons belong to a player's first weeks and not to the calendar.
            var festivals = mainEvents.SelectMany(key => Running(key, hour)).Where(static what => !what.Contains("NewUserSeasonEvent")).ToList();
            var all = festivals.Concat(others.SelectMany(key => Running(key, hour))).ToList();
            // CommonBP may run beside a festival, so it is left out here, but it still counts
            // towards the three below.
            Assert.True(festivals.Count(static what => !what.Contains("CommonBP")) <= 1,
                $"{hour}: festivals and the chessboard take turns; give one of these other days in \"@when\": {string.Join(", ", festivals)}");
            Assert.True(all.Count <= 3, $"{hour}: more than three at a time; give one of these other days in \"@when\": {string.Join(", ", all)}");
            bool confetti = (bool)JsonNode.Parse(computer.Publisher.Parameters.Text("theme_config", ""))!["ship_ribbon_effect"]!;
            // The comparison works both ways: confetti without a festival fails just as a festival
            // without confetti does. The chessboard alone brings none.
            Assert.True(confetti == festivals.Any(static what => what.StartsWith("Special_Event_Data") && !what.Contains("CommonBP")),
                $"{hour}: confetti flies in the zoo during festivals and at no other time; give \"theme_config\" their days");
            if (all.Count > 0) last = hour;
            Assert.True(hour - last <= TimeSpan.FromDays(3), $"nothing happens before {hour}");
        }
        Assert.Empty(computer.Complaints);
    }

    [Fact]
    public void A_new_player_meets_one_thing_after_another()
    {
        // The clock starts on 26 December 2026, within the Christmas event, so what is missing on
        // day one is held back because the player is new and not because of the date.
        using var fresh = new Computer();
        var dayOne = fresh.Publisher.Now;
        Assert.Equal(("off", "off"), (Open("daily_check_in"), Open("LuckyDraw_Data")));
        Assert.DoesNotContain("Christmas", fresh.Publisher.Parameters.Text("activity_menu", ""));
        // Snow belongs to the festival, and would need an explanation without it.
        Assert.DoesNotContain("Snow", fresh.Publisher.Parameters.Text("theme_config", ""));
        fresh.Wait(dayOne.AddDays(1));
        fresh.Restart();
        Assert.Equal(("on", "off"), (Open("daily_check_in"), Open("LuckyDraw_Data")));
        fresh.Wait(dayOne.AddDays(3));
        Assert.Contains("SpecialEvent_Christmas2026|", fresh.Publisher.Parameters.Text("activity_menu", ""));
        Assert.Contains("Snow", fresh.Publisher.Parameters.Text("theme_config", ""));
        // The event is in the menu by now, but its push comes later; it is looked for again on 2
        // January.
        Assert.DoesNotContain("SpecialEventPush", fresh.Publisher.Parameters.Text("UIPushData", ""));
        fresh.Wait(new(2027, 1, 2, 12, 0, 0));
        Assert.Contains("SpecialEventPush,PlayGameCount,2,Christmas2026", fresh.Publisher.Parameters.Text("UIPushData", ""));

        string? Open(string key) => (string?)JsonNode.Parse(fresh.Publisher.Parameters.Text(key, ""))!["open"];
    }

    /// <summary>
    /// Gives one text for each thing that runs at the hour, made of the key and the eventId, so
    /// that callers can filter by either. A parameter that is just "true" or "false" has no dates
    /// and counts as a whole.
    /// </summary>
    IEnumerable<string> Running(string key, DateTime now)
    {
        string text = computer.Publisher.Parameters.Text(key, "");
        if (text is "true" or "false") return text == "true" ? [key] : [];
        return Records(JsonNode.Parse(text)).Where(record => Runs(record, "start_time", "end_time") || Runs(record, "start", "end"))
            .Select(record => $"{key} {record["eventId"]}");

        // The start belongs to the span and the end does not. Comparing texts is enough because
        // yyyyMMddHH has a fixed width with the largest unit first: "2026013120" comes before
        // "2026020110". A record without "open" counts as open.
        bool Runs(JsonObject record, string first, string last) =>
            record[first] is { } from && record[last] is { } to && (string?)record["open"] != "off" &&
            string.CompareOrdinal((string)from!, $"{now:yyyyMMddHH}") <= 0 && string.CompareOrdinal($"{now:yyyyMMddHH}", (string)to!) < 0;
    }

    /// <summary>
    /// Walks through the whole tree and gives a record before those inside it, so dates are found
    /// however deep they lie. Null and plain values give nothing.
    /// </summary>
    static IEnumerable<JsonObject> Records(JsonNode? node) => node switch
    {
        JsonObject record => record.SelectMany(static field => Records(field.Value)).Prepend(record),
        JsonArray list => list.SelectMany(Records),
        _ => [],
    };
}

/*
 * Asks the server for the calendar of daily gifts, through signed requests that Ask builds, and
 * moves the clock between them. Calendar shortens the answer to one line, such as "3: 1 3" for the
 * third day with the gifts of days 1 and 3 taken. The tests cover which gifts can be taken, where
 * a day ends, dates after 2038, and a clock that is put back.
 */
using System.Text.Json.Nodes;

namespace Publisher.Tests.Server;

public sealed class CheckInTests : IDisposable
{
    readonly Computer computer = new();
    readonly DateTime first;

    public CheckInTests() => first = computer.Publisher.Now;
    public void Dispose() => computer.Dispose();

    /// <summary>
    /// The hours are sent as seconds, so -8 becomes -28800. The signature is made from the same
    /// text that is sent.
    /// </summary>
    JsonNode Ask(string action, int id = 0, int hoursAhead = 0)
    {
        string body = new JsonObject { ["action"] = action, ["deviceId"] = "one",
            ["data"] = new JsonObject { ["id"] = id, ["ahead"] = hoursAhead * 3600 } }.ToJsonString();
        return JsonNode.Parse(computer.Publisher.Server.Answer(body, computer.Publisher.Server.Sign(body)))!;
    }

    /// <summary>Today's number, and the days whose gifts have been taken.</summary>
    string Calendar()
    {
        var data = Ask("getCheckinInfo")["data"]!;
        return $"{data["curDay"]}: {string.Join(' ', data["checkinList"]!.AsArray().Where(static day => (bool)day!["isClaimed"]!).Select(static day => day!["day"]))}";
    }

    [Fact]
    public void A_gift_is_taken_once_on_its_day_or_later_and_never_before()
    {
        computer.Wait(first.AddDays(40));
        // The calendar begins when it is first asked for, not on the first day of the computer, so
        // day 40 is day 1 and day 42 is day 3.
        Assert.Equal("1: ", Calendar());
        computer.Wait(first.AddDays(42));
        // A 1 stands for a refusal. On day 3, gift 2 is not today's, 3 can be taken once, 1 was
        // missed and is given, and 4 is still to come.
        Assert.Equal([1, 0, 1, 0, 1],
            new[] { ("checkinToday", 2), ("checkinToday", 3), ("checkinToday", 3), ("checkinMissedDay", 1), ("checkinMissedDay", 4) }.Select(
                t => (int)Ask(t.Item1, t.Item2)["code"]! > 0 ? 1 : 0));
        computer.Restart();
        Assert.Equal("3: 1 3", Calendar());
    }

    /// <summary>
    /// It is 12:00 UTC. Eight hours behind it is 04:00, and midnight is 20 hours away, at 08:00
    /// UTC. No place is 30 hours ahead: that counts as 14, which gives 10:00, while a full 30 would
    /// give 18:00.
    /// </summary>
    [Theory, InlineData(-8, 8), InlineData(0, 0), InlineData(9, 15), InlineData(30, 10)]
    public void A_day_ends_at_the_players_own_midnight(int hoursAhead, int endsAt)
    {
        var data = Ask("getCheckinInfo", hoursAhead: hoursAhead)["data"]!;
        var end = computer.Publisher.Now.AddSeconds((int)data["secToTomorrow"]!);
        Assert.Equal((endsAt, 0, 28 * 86400 + 1), (end.Hour, end.Minute, (int)data["endTimestamp"]! - (int)data["startTimestamp"]!));
    }

    /// <summary>On that day the seconds since 1970 become too large for an int.</summary>
    [Fact]
    public void It_goes_on_after_January_2038()
    {
        computer.Wait(new(2040, 5, 3, 22, 0, 0, DateTimeKind.Utc));
        long now = (long)(computer.Publisher.Now - DateTime.UnixEpoch).TotalSeconds;
        var calendar = Ask("getCheckinInfo")["data"]!;
        var season = computer.Get("", "getSeasonConfig");
        Assert.Equal((2 * 3600, 204005), ((int)calendar["secToTomorrow"]!, (int)season["id"]!));
        Assert.All((JsonNode[])[calendar, season], answer => Assert.InRange(now, (long)answer["startTimestamp"]!, (long)answer["endTimestamp"]!));
    }

    [Fact]
    public void Who_comes_back_after_it_ended_begins_a_new_one_and_a_clock_put_right_brings_the_old_one_back()
    {
        Ask("checkinToday", 1);
        computer.Wait(first.AddDays(27));
        Assert.Equal("28: 1", Calendar());
        computer.Wait(first.AddDays(28));
        Assert.Equal("1: ", Calendar());
        // The clock goes back to the first day. The new calendar must not have overwritten the old
        // one, whose first gift is still marked as taken.
        computer.Wait(first);
        Assert.Equal("1: 1", Calendar());
    }
}

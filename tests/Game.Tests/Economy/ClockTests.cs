/*
 * Checks how EventTimer counts days, cool-downs and starts when the calendar jumps, the time zone
 * changes or the game restarts. The constructor sets the clock to FirstDay in a zone two hours
 * ahead and starts a timer. Pass and GoTo let time go by within one run, while Restart ends the
 * run, so Begin has to make a new timer before the next question.
 */
namespace Game.Tests.Economy;

public class ClockTests : FreshGame
{
    static readonly TimeSpan Zone = TimeSpan.FromHours(2);

    EventTimer clock;

    public ClockTests()
    {
        Loop.Reset(FirstDay, Zone);
        clock = Begin();
    }

    /// <summary>
    /// Adds a timer as a start of the game would. The frame lets it begin before it is asked
    /// anything.
    /// </summary>
    static EventTimer Begin()
    {
        var clock = Scene.Add<EventTimer>("EventTimer");
        Loop.Frame();
        return clock;
    }

    /// <summary>
    /// Takes the player's local time, subtracts the zone to get UTC and passes what is missing from
    /// now. Day 1 at 05:01 is 03:01 UTC.
    /// </summary>
    static void GoTo(int day, string time) => Pass(FirstDay.Date.AddDays(day) + TimeSpan.Parse(time) - Zone - Time.Calendar);

    [Fact]
    public void A_day_begins_at_its_hour_of_the_players_own_time()
    {
        GoTo(day: 1, "05:01");
        Assert.True(clock.DailyCheck("gift", 5));
        Assert.False(clock.DailyCheck("gift", 5));
        // One minute before five still belongs to the day that was already counted.
        GoTo(day: 2, "04:59");
        Assert.False(clock.DailyCheck("gift", 5));
        GoTo(day: 2, "05:00");
        Assert.True(clock.DailyCheck("gift", 5));
        GoTo(day: 2, "23:00");
        // One hour is left until local midnight. Counted in UTC, where it is 21:00, it would be
        // three.
        Assert.Equal(3_600, clock.GetSecondsTillNextDay("nothing", 0));
    }

    [Fact]
    public void A_cool_down_lasts_over_a_restart_but_not_longer_when_the_clock_is_turned_back()
    {
        clock.StartEventTimer("egg");
        Restart(daysLater: 1);
        clock = Begin();
        Assert.Equal(86_400, clock.TimeSinceEvent("egg"));
        Restart(daysLater: -10);
        clock = Begin();
        // The start now lies in the future, so the time since is held at zero. It then counts from
        // the turned-back clock, as the 300 seconds below show, instead of standing still for
        // days.
        Assert.Equal(0, clock.TimeSinceEvent("egg"));
        Pass(TimeSpan.FromMinutes(5));
        Assert.Equal(300, clock.TimeSinceEvent("egg"));
    }

    [Fact]
    public void A_clock_that_was_turned_back_brings_no_day_twice_and_holds_none_up()
    {
        GoTo(day: 3, "12:00");
        Assert.True(clock.DailyCheck("challenges"));
        // A player who travels to the west lives through the last evening again.
        EventTimer.TimeZoneOffset -= 20 * 3_600;
        Assert.False(clock.DailyCheck("challenges"));
        EventTimer.TimeZoneOffset += 20 * 3_600;
        Assert.False(clock.DailyCheck("challenges"));

        Restart(daysLater: -3);
        clock = Begin();
        Assert.False(clock.DailyCheck("challenges"));
        // The wait must stay within a day, although the day last counted lies three days ahead.
        Assert.InRange(clock.GetSecondsTillNextDay("challenges"), 1, 86_400);
        Pass(TimeSpan.FromDays(1));
        Assert.True(clock.DailyCheck("challenges"));
    }

    /// <summary>From then on the seconds since 1970 don't fit into 32 bits. Times that were saved before still have to count.</summary>
    [Fact]
    public void It_goes_on_after_January_2038()
    {
        // Days cuts off the part of a day, so the egg is started shortly before the limit and
        // asked about after it.
        Restart(daysLater: (new DateTime(2038, 1, 19) - FirstDay).Days);
        Begin().StartEventTimer("egg");
        Restart(daysLater: 2);
        clock = Begin();
        // An event that was never started counts as endlessly long ago.
        Assert.Equal((2 * 86_400, int.MaxValue), (clock.TimeSinceEvent("egg"), clock.TimeSinceEvent("never")));
        Assert.True(clock.DailyCheck("gift"));
        Assert.False(clock.DailyCheck("gift"));
        Assert.Equal((1, 24_856), (clock.GetCurrentMonth(), clock.GetCurrentDays()));
        Assert.Equal(4_402, clock.GetDaysSinceFirstAppStart());
    }

    [Fact]
    public void The_servers_time_is_learned_and_asked_for_again_after_an_absence()
    {
        Frames(120);
        Assert.Equal(2, EventTimer.SyncTimeStatus);
        // Set by hand to show that it is added to the time. The sync after the pause has to
        // replace it with zero again.
        EventTimer.NetworkTimeOffset = 3_600;
        Assert.Equal(FirstDay.AddHours(1), DateTime.UnixEpoch.AddSeconds(clock.GetCurrTime()), TimeSpan.FromSeconds(5));

        Loop.Pause();
        Assert.Equal(0, EventTimer.SyncTimeStatus);
        Loop.Resume();
        Frames(120);
        Assert.Equal((2, 0), (EventTimer.SyncTimeStatus, EventTimer.NetworkTimeOffset));
    }

    [Fact]
    public void Starts_are_counted_on_the_first_day_only()
    {
        Assert.Equal(1, clock.cloudAppDayStartCount);
        Restart();
        Assert.Equal(2, Begin().cloudAppDayStartCount);
        Restart(daysLater: 1);
        clock = Begin();
        // The start on the second day is not added, so the count stays at two.
        Assert.Equal((2, 1), (clock.cloudAppDayStartCount, clock.GetDaysSinceFirstAppStart()));
        // On the first day the clock was a year ahead.
        Restart(daysLater: -365);
        Assert.Equal(0, Begin().GetDaysSinceFirstAppStart());
    }
}

/*
 * Checks when a new day begins and from which moment its hours are counted.
 */
namespace Game.Tests.Road;

public class DailyTests : RoadGame
{
    /// <summary>
    /// 30 hours away leave 30 - 24 = 6. After 75 the old rhythm would give 3, but counting from
    /// midnight gives 15. Exactly 24 is not yet a new day.
    /// </summary>
    [Theory]
    [InlineData(24, false, 24)]
    [InlineData(30, true, 6)]
    [InlineData(47, true, 23)]
    [InlineData(75, true, 15)]
    public void A_new_day_begins_where_the_last_one_ended_or_at_midnight_after_a_long_absence(int hoursAway, bool isNew, int hoursInto)
    {
        OpenTheZoo();
        EventTimer.Instance.StartEventTimer("dailyEventTimer");
        Pass(TimeSpan.FromHours(hoursAway));
        Assert.Equal(isNew, DailyEventManager.Instance.HasDayElapsed());
        DailyEventManager.Instance.OnZooTransition();
        Assert.Equal(hoursInto, EventTimer.Instance.TimeSinceEvent("dailyEventTimer") / 3600.0, 0.1);
    }
}

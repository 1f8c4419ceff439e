/*
 * Tests TimeManager's control of Time.Scale, and the texts that helpers make from a number of
 * seconds. Factors are added and removed by handle, and the lowest one applies. The expected texts
 * show which helpers round up, which cut off, and that the units follow Texts.Language.
 */
namespace Game.Tests.Foundation;

public class TimeTests : FreshGame
{
    [Fact]
    public void The_slowest_factor_wins_and_a_pause_stops_all()
    {
        var time = Scene.Add<TimeManager>("TimeManager");
        var half = time.AddScale(0.5f);
        var quarter = time.AddScale(0.25f);
        Assert.Equal(0.25f, Time.Scale);
        CheatOptions.Current.TimeScale = 3;
        time.AddScale(2);
        // The cheat multiplies the winning factor, 0.25 * 3 = 0.75, and the added 2 has no effect
        // because it is not the lowest.
        Assert.Equal(0.75f, Time.Scale);
        CheatOptions.Current.TimeScale = 1;
        time.RemoveScale(quarter);
        Assert.Equal(0.5f, Time.Scale);

        time.Pause();
        time.Pause();
        Assert.Equal((0, true), (Time.Scale, time.Paused));
        // Pauses are not counted: one Resume ends both.
        time.Resume();
        Assert.Equal((0.5f, false), (Time.Scale, time.Paused));
        time.ResetScales();
        Assert.Equal((1, 1), (Time.Scale, half.Scale));
    }

    [Fact]
    public void Lengths_of_time_read_well()
    {
        Texts.Language = "en";
        // 90,061 seconds are 1 day, 1 hour, 1 minute and 1 second. This helper rounds minutes up
        // to 2, while OstrixGameUtils.GetDHM below cuts off after its two largest units.
        Assert.Equal("1d 1h 2m ", Helper2D.GetDHM(90_061));
        Assert.Equal("0h 1m ", Helper2D.GetHM(30));
        Assert.Equal("1h0s", Helper2D.GetHMSTruncated(3_600));
        Assert.Equal("01:15:50", Helper2D.GetStopwatchFormat(75.5f));
        Assert.Equal(["", "59s", "2m 0s", "1h 0m", "1d 1h"], new[] { 0, 59, 120, 3_600, 90_061 }.Select(s => OstrixGameUtils.GetDHM(s, 2)));
        // 3,635 / 3,600 is 1.0097, which gives "1" and not "1.01", so the hours are cut to two
        // decimals and not rounded.
        Assert.Equal(["1", "1.01", "1.5"], new[] { 3_635, 3_636, 5_400 }.Select(OstrixGameUtils.ConvertSecondsToHourStr));
        Assert.Equal(["61:40", "23:59:59", "Days left: 1"],
            new[] { OstrixGameUtils.GetMS(3_700), OstrixGameUtils.GetLeftTimeStr(86_399), OstrixGameUtils.GetLeftTimeStr(86_400) });

        Texts.Language = "ar";
        Assert.Equal(("1س 5د ", "1س 5د"), (Helper2D.GetHM(3_900), OstrixGameUtils.GetDHM(3_900, 2)));
    }

    [Fact]
    public void A_countdown_that_shows_the_same_costs_nothing()
    {
        // The first call may allocate the text, so it comes before the measurement. After that the
        // same string object must come back each time.
        string shown = Helper2D.GetHMS(5_000);
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < 100; i++) Assert.Same(shown, Helper2D.GetHMS(5_000));
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }
}

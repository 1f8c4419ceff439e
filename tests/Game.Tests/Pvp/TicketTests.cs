/*
 * Checks how race tickets come back with time and how a pass makes races free. The tests move
 * either the game's time with Pass or the offset of the network clock with SetClock, and then read
 * the tickets or let UpdatePlayTime reckon them. Have sets a known number first where the expected
 * count builds on it.
 */
namespace Game.Tests.Pvp;

public class TicketTests : FreshGame
{
    const int Day = 86400;

    static PVPDataController Tickets => PVPManager.Instance.data;

    static void Have(int tickets)
    {
        Tickets.UpdatePlayTime(tickets - Tickets.PlayTimesLeft, save: false);
        Assert.Equal(tickets, Tickets.PlayTimesLeft);
    }

    /// <summary>
    /// 4000 seconds are two half hours of 1800 and 400 more, so two come back and the next is 1400
    /// away. At five the count stops and the wait stands at a full 1800; seven are kept, not cut to
    /// five.
    /// </summary>
    [Theory]
    [InlineData(2, 4000, 4, 1400)]
    [InlineData(4, 4000, 5, 1800)]
    [InlineData(7, 4000, 7, 1800)]
    [InlineData(0, 1799, 0, 1)]
    public void One_comes_back_every_half_hour_up_to_five(int before, int seconds, int after, int untilTheNext)
    {
        EnterTheZoo();
        Have(before);
        Pass(TimeSpan.FromSeconds(seconds));
        Tickets.UpdatePlayTime(0, save: false);
        Assert.Equal(after, Tickets.PlayTimesLeft);
        Assert.InRange(Tickets.GetPlayNextUpdateTime(), untilTheNext - 1, untilTheNext + 1);
    }

    /// <summary>The first pass of a new player gives some from its second day on.</summary>
    [Fact]
    public void Tickets_that_were_won_before_the_first_race_stay()
    {
        EnterTheZoo();
        Tickets.UpdatePlayTime(5, save: true);
        ComeBack(daysLater: 0);
        Assert.Equal(10, Tickets.PlayTimesLeft);
    }

    [Fact]
    public void A_pass_makes_races_free_and_a_second_one_lengthens_it()
    {
        EnterTheZoo();
        Have(0);
        Tickets.ActiveUnlimitTime(1);
        Assert.Equal(5, Tickets.PlayTimesLeft);
        Tickets.UpdatePlayTime(-1, save: false);
        Assert.Equal(5, Tickets.PlayTimesLeft);
        Tickets.ActiveUnlimitTime(3);
        Assert.InRange(Tickets.PlayUnlimitTime, 4 * Day - 2, 4 * Day);
        // Longer than the passes of one and three days together; the next race then costs one of
        // the five again.
        Pass(TimeSpan.FromDays(4.1));
        Frames(1);
        Tickets.UpdatePlayTime(-1, save: false);
        Assert.Equal((4, false), (Tickets.PlayTimesLeft, Tickets.HasPass));
    }

    [Fact]
    public void A_clock_that_was_set_back_lengthens_no_pass_and_keeps_no_ticket_away()
    {
        EnterTheZoo();
        Have(5);
        Tickets.ActiveUnlimitTime(3);
        int ends = Tickets.PlayUnlimitTime;
        Have(5);
        SetClock(-600);
        Tickets.UpdatePlayTime(0, save: false);
        Assert.InRange(Tickets.PlayUnlimitTime, ends - 2, ends);

        SetClock(-365 * Day);
        Tickets.DebugResetData();
        Tickets.UpdatePlayTime(-1, save: false);
        SetClock(0);
        SetClock(-365 * Day);
        Tickets.UpdatePlayTime(0, save: false);
        Assert.InRange(Tickets.GetPlayNextUpdateTime(), 0, 1800);
    }

    [Fact]
    public void A_clock_that_is_wrong_for_a_while_brings_no_ticket_and_takes_none()
    {
        EnterTheZoo();
        Have(2);
        foreach (int wrong in (int[])[-365 * Day, -Day, -3600, 3600, Day, 365 * Day])
        {
            SetClock(wrong);
            Frames(2);
            // An hour ahead brings two, 2 + 2 = 4; a day fills up to five; a clock set back
            // changes nothing.
            Assert.Equal(wrong < 0 ? 2 : wrong > 3600 ? 5 : 4, Tickets.PlayTimesLeft);
            SetClock(0);
            Assert.Equal(2, Tickets.PlayTimesLeft);
        }
    }

    static void SetClock(int ahead) => EventTimer.NetworkTimeOffset = ahead;
}

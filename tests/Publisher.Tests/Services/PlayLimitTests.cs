/*
 * Checks when minors may play, when the game is told to stop, and how much they may pay. Most
 * tests set the clock with GoTo, let the player in with Enter, which also answers the windows, and
 * call Behave so that the publisher watches the hour from then on. What the game hears afterwards
 * is read from Notices. The Computer is shared by the methods of one test, and its clock moves
 * only when they move it.
 */
using System.Globalization;
using System.Text.Json.Nodes;

namespace Publisher.Tests.Services;

/// <summary>In the edition for China, minors may play for one hour on some days. All times here are those of Beijing.</summary>
public sealed class PlayLimitTests : IDisposable
{
    /// <summary>
    /// The first two are values of "event_action", the last one of "result_type". Resume has two
    /// uses: as an answer to Certify it lets the player in, and as a notice it announces the coming
    /// end.
    /// </summary>
    const int Resume = 0, End = 1, TimeLimit = 8002;

    readonly Computer computer = new();

    /// <summary>
    /// Looked up at each use, because a test may restart the publisher in between.
    /// </summary>
    PlayLimits Limits => computer.Publisher.Limits;

    public void Dispose() => computer.Dispose();

    /// <summary>
    /// The computer's clock runs in UTC, eight hours behind Beijing: 20:00 there is set as 12:00.
    /// </summary>
    void GoTo(string beijing) => computer.Wait(DateTime.ParseExact(beijing, "yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture).AddHours(-8));

    /// <summary>Whether the player may play now.</summary>
    bool Enter(int age = 12)
    {
        Limits.Begin(computer.Game);
        computer.Pass(0.2);
        // Forgets what Begin and earlier steps have sent, so that the single answer expected below
        // is the one to Certify.
        computer.Heard.Clear();
        Limits.Certify("player", computer.Game);
        // Each window can bring up the next, so the top one is read anew and the order has to
        // stay. A player whose age is known gets no question, and then the age passed in has no
        // effect.
        if (computer.Publisher.Windows.Top is AgeWindow question) question.Tell(age);
        if (computer.Publisher.Windows.Top is YoungWindow doubt) doubt.Agree();
        if (computer.Publisher.Windows.Top is AlertWindow refusal) refusal.Press(0);
        computer.Pass(0.2);
        return (int)Assert.Single(computer.Heard)["event_action"]! == Resume;
    }

    int[] Notices => [.. computer.Heard.Where(static text => (int)text["result_type"]! == TimeLimit).Select(static text => (int)text["event_action"]!)];

    /// <summary>
    /// The hour includes 20:00:00 and excludes 21:00:00. Friday to Sunday are free, and so are
    /// holidays on other weekdays, such as Thursday, 1 January 2026, or the Mid-Autumn Festival on
    /// Wednesday, 15 September 2027. The day is that of Beijing: 00:30 on Monday, 8 June, is still
    /// Sunday in UTC.
    /// </summary>
    [Theory]
    [InlineData("2026-06-05 19:59:59", false), InlineData("2026-06-05 20:00:00", true),
        InlineData("2026-06-05 20:59:58", true), InlineData("2026-06-05 21:00:00", false)]
    [InlineData("2026-06-04 20:30:00", false), InlineData("2026-06-07 20:30:00", true),
        InlineData("2026-06-08 00:30:00", false), InlineData("2026-06-08 20:30:00", false)]
    [InlineData("2026-01-01 20:30:00", true), InlineData("2026-02-16 20:30:00", true),
        InlineData("2026-02-19 20:30:00", true), InlineData("2026-02-23 20:30:00", false)]
    [InlineData("2027-04-05 20:30:00", true), InlineData("2028-04-04 20:30:00", true),
        InlineData("2028-05-02 20:30:00", true), InlineData("2028-05-03 20:30:00", false)]
    [InlineData("2027-06-09 20:30:00", true), InlineData("2027-09-15 20:30:00", true),
        InlineData("2026-10-01 20:30:00", true), InlineData("2026-10-01 21:30:00", false)]
    public void A_minor_plays_in_the_twenty_first_hour_of_free_days(string beijing, bool mayPlay)
    {
        GoTo(beijing);
        Assert.Equal(mayPlay, Enter());
    }

    [Fact]
    public void Who_is_grown_up_plays_at_any_hour_and_is_asked_once()
    {
        GoTo("2026-06-08 03:00:00");
        Assert.True(Enter(age: 18));
        Limits.Behave(isOnline: true, computer.Game);
        GoTo("2026-06-09 21:00:00");
        computer.Pass(1);
        Assert.Empty(Notices);
        computer.Restart();
        Limits.Certify("player", computer.Game);
        // No window means that the age was kept over the restart.
        Assert.Null(computer.Publisher.Windows.Top);
    }

    /// <summary>A grown-up who typed 1 in place of 30 used to be locked out for thirty days.</summary>
    [Fact]
    public void A_slip_is_mended_before_it_counts_and_a_refusal_is_not()
    {
        GoTo("2026-06-08 03:00:00");
        Limits.Certify("player", computer.Game);
        computer.Window<AgeWindow>().Tell(1);
        computer.Window<YoungWindow>().Correct();
        computer.Window<AgeWindow>().Tell(30);
        // At three on a Monday morning no minor gets in, so this holds only if the age of 30 has
        // replaced the 1.
        Assert.True(Enter());

        Limits.Certify("child", computer.Game);
        computer.Window<AgeWindow>().Tell(12);
        computer.Window<YoungWindow>().Agree();
        // Once the young age is agreed to, asking again leads straight to the refusal and gives no
        // second chance to type another age.
        for (int i = 0; i < 3; i++)
        {
            computer.Window<AlertWindow>().Press(0);
            Limits.Certify("child", computer.Game);
        }
    }

    [Fact]
    public void The_hour_is_announced_and_ended_once()
    {
        GoTo("2026-06-05 20:49:00");
        Assert.True(Enter());
        Limits.Behave(isOnline: true, computer.Game);
        // This ends shortly before 20:50 and the next step shortly after it, so the announcement
        // comes ten minutes before the end.
        computer.Pass(50);
        Assert.Empty(Notices);
        computer.Pass(20);
        Assert.Equal([Resume], Notices);
        GoTo("2026-06-05 20:59:59");
        computer.Pass(60);
        Assert.Equal([Resume, End], Notices);
    }

    /// <summary>The computer went to sleep at half past eight and woke up the next morning.</summary>
    [Fact]
    public void A_computer_that_slept_past_the_hour_ends_it_at_once()
    {
        GoTo("2026-06-05 20:30:00");
        Assert.True(Enter());
        Limits.Behave(isOnline: true, computer.Game);
        GoTo("2026-06-06 10:00:00");
        computer.Pass(0.2);
        // The announcement is left out, since the hour is long over.
        Assert.Equal([End], Notices);
    }

    /// <summary>The game stays open, and the player presses the start button again on another evening.</summary>
    [Fact]
    public void Each_hour_ends_by_itself_and_who_is_not_let_in_is_not_sent_away()
    {
        GoTo("2026-06-06 20:30:00");
        Assert.True(Enter());
        Limits.Behave(isOnline: true, computer.Game);
        // Behave is called only once, before the loop, so the second evening must end without it.
        // After the second round the clock goes back to 20:30 of the same day, and whether Enter
        // succeeds there is left open.
        foreach (string end in (string[])["2026-06-06 21:00:00", "2026-06-07 21:00:00"])
        {
            computer.Heard.Clear();
            GoTo(end);
            computer.Pass(5);
            Assert.Equal([End], Notices);
            GoTo("2026-06-07 20:30:00");
            Enter();
        }
        GoTo("2026-06-08 20:30:00");
        Assert.False(Enter());
        computer.Pass(5);
        Assert.Empty(Notices);
    }

    [Fact]
    public void A_clock_that_was_set_back_brings_no_second_hour_and_closes_no_later_one()
    {
        GoTo("2026-06-05 20:55:00");
        Assert.True(Enter());
        Limits.Behave(isOnline: true, computer.Game);
        // 301 seconds from 20:55 lead just past 21:00, so the hour is used up.
        computer.Pass(301);
        // The first is earlier on the same evening, the second on a free Saturday six days before.
        // The restart comes first, so the refusal has to rest on what was kept on disk.
        foreach (string back in (string[])["2026-06-05 20:05:00", "2026-05-30 20:05:00"])
        {
            computer.Restart();
            GoTo(back);
            Assert.False(Enter());
        }
        // The hour of the day on which he really played is used up, too. That of the next day is not.
        GoTo("2026-06-05 20:30:00");
        Assert.False(Enter());
        GoTo("2026-06-06 20:00:00");
        Assert.True(Enter());
    }

    /// <summary>
    /// Below 8 even one cent is too much. From 8 to 15 a payment may reach 5000 cents and at 16 and
    /// 17 it may reach 10000, both limits included; from 18 on the age sets no limit here.
    /// </summary>
    [Theory]
    [InlineData(7, 1, false), InlineData(8, 5000, true), InlineData(8, 5001, false), InlineData(15, 4999.9999, true),
        InlineData(16, 10000, true), InlineData(17, 10001, false), InlineData(18, 100_000, true)]
    public void Payments_are_limited_by_age(int age, double cents, bool isAllowed)
    {
        GoTo("2026-06-05 20:30:00");
        // Only needed to make the age known; whether the player gets in does not matter.
        Enter(age);
        Assert.Equal(isAllowed, (bool)computer.Answer(publisher => publisher.Limits.Check(cents, computer.Game))["state"]!);
    }

    [Fact]
    public void Nothing_about_the_person_is_kept_but_his_age()
    {
        GoTo("2026-06-05 20:30:00");
        Enter();
        computer.Publisher.Disk.Flush();
        var kept = JsonNode.Parse(computer.Publisher.Disk.Read("players.json")!)!["players"]!["player"]!.AsObject();
        // Comparing the full list of keys makes the test fail as soon as any other field is stored
        // for a player.
        Assert.Equal(["age", "asked"], kept.Select(static field => field.Key));
    }
}

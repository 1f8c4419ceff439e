/*
 * Tests the tournament's reckoning without a server: Enter builds a Contest with one clan of
 * players among the old ones, and Standing is asked for the order at a chosen moment. The results
 * must follow from the week's number, so many weeks stand in for chance.
 */
namespace Publisher.Tests.Clans;

public class ContestTests
{
    const int Evening = 40_000, MinutesOfAnEvening = 20, Clan = 1001, OldClans = 96, Weeks = 100;

    /// <summary>
    /// The same amount for each round: 10 minutes a day give 40,000 * 10 / 20 = 20,000.
    /// </summary>
    static Contest Enter(int week, int fellows, double minutesADay) => new()
    {
        Number = week, OldClans = OldClans, Evening = Evening,
        Entries = { [Clan] = new() { Fellows = fellows, Ridden = [.. Enumerable.Repeat((int)(Evening * minutesADay / MinutesOfAnEvening), Week.Rounds)] } },
    };

    /// <summary>0 if the clan was out before the final.</summary>
    static int PlaceInTheEnd(int week, int fellows, double minutesADay) =>
        Enter(week, fellows, minutesADay).Standing(Week.Rounds, Week.End(week, Week.Rounds)).FindIndex(static entry => entry.Clan == Clan) + 1;

    [Theory]
    [InlineData(1), InlineData(8), InlineData(15)]
    public void The_final_belongs_to_those_who_ride(int fellows)
    {
        int[] Places(double minutes) => [.. Enumerable.Range(1, Weeks).Select(week => PlaceInTheEnd(week, fellows, minutes))];
        Assert.All(Places(0), static place => Assert.Equal(0, place));
        Assert.All(Places(40), static place => Assert.Equal(1, place));
        // An ordinary evening reaches each final, but must sometimes win and sometimes come
        // fourth.
        var often = Places(20);
        Assert.All(often, static place => Assert.InRange(place, 1, 5));
        Assert.Contains(1, often);
        Assert.Contains(4, often);
    }

    [Fact]
    public void Nobody_loses_what_was_ridden()
    {
        var contest = Enter(7, 12, 10);
        // As the round opens, only the players' clan has points, because its rides are given in
        // advance.
        var before = contest.Standing(2, Week.Begin(7, 2)).ToDictionary();
        Assert.All(before, static entry => Assert.True(entry.Key == Clan || entry.Value == 0));
        for (var now = Week.Begin(7, 2); now <= Week.End(7, 2); now = now.AddMinutes(20))
        {
            var after = contest.Standing(2, now).ToDictionary();
            Assert.All(after, entry => Assert.True(entry.Value >= before[entry.Key]));
            before = after;
        }
        Assert.All(before, static entry => Assert.True(entry.Value > 0));
    }

    /// <summary>
    /// A round lasts until the next begins at 13:30; the fourth ends on Monday at 13:00, and 0
    /// means that none is running.
    /// </summary>
    [Theory]
    [InlineData("2026-12-24T13:29:59", 0), InlineData("2026-12-24T13:30:00", 1), InlineData("2026-12-25T13:00:00", 1), InlineData("2026-12-27T13:30:00", 4)]
    [InlineData("2026-12-28T12:59:59", 4), InlineData("2026-12-28T13:00:00", 0)]
    public void Rounds_begin_when_the_game_begins_to_count(string now, int round) =>
        Assert.Equal(round, Week.RoundAt(DateTime.Parse(now, System.Globalization.CultureInfo.InvariantCulture)));
}

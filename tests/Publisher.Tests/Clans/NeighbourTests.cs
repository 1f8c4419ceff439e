/*
 * Checks the invented clans and their members directly, without sending requests. One test looks
 * at the length and uniqueness of names, the other at the metres ridden and the time away during
 * one week.
 */
namespace Publisher.Tests.Clans;

public class NeighbourTests
{
    const int MostLetters = 16;

    [Fact]
    public void Everybody_has_a_name_that_fits_and_nobody_shares_it_in_his_clan()
    {
        using var computer = new Computer();
        var neighbours = computer.Publisher.Server.Neighbours;
        Assert.All(neighbours.Clans, clan =>
        {
            string[] names = [.. clan.Members.Select(member => neighbours.NameOf(member, clan.Language))];
            Assert.Equal(names.Length, names.Distinct().Count());
            // A language mark such as "[en]" is cut off before counting: in "[en]Rider ben" the
            // bracket is at 3 and 9 letters remain. Without a bracket IndexOf gives -1, and the
            // whole name counts.
            Assert.All(names.Append(clan.Name), name => Assert.InRange(name[(name.IndexOf(']') + 1)..].Length, 2, MostLetters));
        });
        Assert.Equal(neighbours.Clans.Count, neighbours.Clans.Select(static clan => Words.Fold(clan.Name)).Distinct().Count());
    }

    [Fact]
    public void What_somebody_rode_adds_up_and_a_clan_is_never_dead()
    {
        using var computer = new Computer();
        // The week is split at an uneven moment, Thursday 19:18, so the sum has to hold within an
        // hour too.
        DateTime monday = new(2026, 12, 21), middle = monday.AddHours(91.3), sunday = monday.AddDays(7);
        Assert.All(computer.Publisher.Server.Neighbours.Clans, clan =>
        {
            Assert.All(clan.Members,
                member => Assert.Equal(member.Rode(monday, sunday), member.Rode(monday, middle) + member.Rode(middle, sunday), tolerance: 0.001));
            for (var now = monday; now < sunday; now = now.AddHours(6))
                Assert.True(clan.Members.Min(member => member.Away(now)) < TimeSpan.FromDays(2));
        });
    }
}

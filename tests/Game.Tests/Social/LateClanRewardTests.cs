/*
 * Covers clan prizes that were won but not taken before the week ended or the player left.
 * FinishTheMissions and WinTheTournament earn them through Ask, Pass and GoTo move the calendar,
 * and Goodbye refreshes the clan, then reads and closes the windows that follow. Payment shows as
 * a difference in badges or coins, so the balance has to be read before the prize is told.
 */
namespace Game.Tests.Social;

/// <summary>What a player has won with his clan and can't take on its page any more.</summary>
public class LateClanRewardTests : ClanGame
{
    static int Coins => EconomyManager.Instance.CurrentMoney;

    static void FinishTheMissions()
    {
        foreach (var mission in Pvp.clanMissionController.missionData!.list)
            for (int part = 0; part < 8; part++) Ask("updateClanMissionProgress", "missionId", mission.missionId, "progress", mission.goal);
    }

    /// <summary>Rides for two hours on each day of the first tournament.</summary>
    static void WinTheTournament()
    {
        var monday = new DateTime(2026, 1, 5, 0, 0, 0, DateTimeKind.Utc);
        GoTo(monday.AddHours(14));
        Ask("getTournamentInfo");
        // Days 3 to 6 are Thursday to Sunday, with two reports of an hour on each, eight in all.
        for (int day = 3; day < 7; day++)
        {
            GoTo(monday.AddDays(day).AddHours(20));
            for (int hour = 0; hour < 2; hour++)
            {
                var info = Ask("getTournamentInfo");
                Ask("updateTournamentProgress", "tournamentId", (int)info["tournamentId"]!,
                    "progress", (int)info["type"]! == 1 ? 72_000 : 400, "lastSec", 3600, "startTimestamp", 100, "endTimestamp", 3700);
            }
        }
        // 7.2 days after Monday midnight is 04:48 on the next Monday, past the last day of riding.
        GoTo(monday.AddDays(7.2));
    }

    /// <summary>
    /// Stops a minute before the moment and then goes the rest. The second step is reckoned anew
    /// from Time.Calendar, so time that ran meanwhile is not added twice.
    /// </summary>
    static void GoTo(DateTime moment)
    {
        Pass(moment - Time.Calendar - TimeSpan.FromMinutes(1));
        Pass(moment - Time.Calendar);
    }

    /// <summary>Returns what the windows say that come when the server has told about the player's clan.</summary>
    static string Goodbye()
    {
        RefreshClan();
        string told = "";
        for (int frame = 0; frame < 300; frame++)
        {
            Loop.Frame();
            // A window that is closing can still be found for some frames; skipping it keeps its
            // text from being added twice.
            if (Scene.First<EventEndsScreen>() is not { IsClosing: false } screen) continue;
            told += screen.Object.FindDescendant("Names")!.Get<Text>()!.Value;
            screen.Close();
        }
        return told;
    }

    /// <summary>
    /// With 0 days, leaving alone must bring the reward; with 400 days, a long wait must not lose
    /// it.
    /// </summary>
    [Theory]
    [InlineData(12, false), InlineData(400, false), InlineData(0, true), InlineData(400, true)]
    public void The_missions_reward_comes_by_itself_once(int days, bool leaves)
    {
        LogInWithAPet();
        JoinAClan();
        FinishTheMissions();
        if (leaves) Ask("leaveClan");
        Pass(TimeSpan.FromDays(days));
        int badges = BadgeManager.Instance.Badges;
        Assert.Contains("Your week of clan missions is over.", Goodbye());
        Assert.Equal("", Goodbye());
        // Read after two calls of Goodbye, so a second payment would show as 20.
        Assert.Equal(badges + 10, BadgeManager.Instance.Badges);
        NothingWentWrong();
    }

    /// <summary>He has never taken any.</summary>
    [Fact]
    public void Prizes_of_several_weeks_are_told_in_one_line()
    {
        LogInWithAPet();
        int badges = BadgeManager.Instance.Badges;
        // Four prizes of five badges make the 20 expected below.
        for (int week = 0; week < 4; week++) EventEnds.Instance.Owe($"week{week}", "clanTournament", "badgex5");
        Assert.Equal("The clan tournament is over.", Goodbye());
        Assert.Equal(badges + 20, BadgeManager.Instance.Badges);
    }

    /// <summary>The clan's button used to count a prize for ever that no page offered.</summary>
    [Fact]
    public void Whoever_leaves_his_clan_gets_the_tournaments_prize_at_once()
    {
        LogInWithAPet();
        JoinAClan();
        WinTheTournament();
        AnswerGreetings();
        Pvp.RequrestTourNamentData();
        PlayUntil(static () => ToTake() == 1, atMost: 5);
        int before = Coins;
        Ask("leaveClan");
        UIZoo.ShowClan();
        Frames(60);
        Pvp.ui.HideClanUI();
        PlayUntil(static () => Scene.First<EventEndsScreen>() is not null, atMost: 10);
        Assert.True(Coins > before);
        PlayUntil(static () => ToTake() == 0, atMost: 5);
        NothingWentWrong();

        static int ToTake() => UIZoo.ClanButton.ToTake!();
    }
}

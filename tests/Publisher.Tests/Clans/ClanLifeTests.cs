
/*
 * Plays the clan side of the game's server from outside: the tests start a Computer, log riders
 * in, send requests as the game does and set the clock by hand with Wait or Later. Joining,
 * missions, tournaments and prizes all hang on that clock, so the order of waits and requests
 * matters. Get fails the test when the server refuses, while Code hands back the number for the
 * test to compare. Win and Join bring a rider to a common starting point. After a Restart, the
 * answers must come from what was saved.
 */
namespace Publisher.Tests.Clans;

/// <summary>From the first look at the clans to a prize that is taken late.</summary>
public class ClanLifeTests
{
    /// <summary>
    /// Midnight UTC at the start of a week. Tests add days to it, so 3 is Thursday, 6 is Sunday and
    /// 8 is Tuesday of the week after.
    /// </summary>
    static readonly DateTime monday = new(2026, 12, 28, 0, 0, 0, DateTimeKind.Utc);

    [Fact]
    public void Who_asks_a_clan_is_in_it_within_two_minutes_and_hears_so_once()
    {
        using var computer = new Computer();
        string ada = computer.LogIn("ada");
        var clans = computer.Get(ada, "getPlayerClanInfo");
        Assert.Equal(10, (int)clans["count"]!);
        int first = (int)clans["list"]![0]!["clanId"]!;
        computer.Get(ada, "requestToJoinClan", $$"""{"clanId":{{first}}}""");
        // A second request to the same clan is refused with 6008 while the first is still open.
        Assert.Equal(6008, computer.Code(ada, "requestToJoinClan", $$"""{"clanId":{{first}}}"""));
        // The page may have been closed since.
        Assert.Equal(first, (int)Assert.Single(computer.Get(ada, "getPlayerClanInfo")["list"]!.AsArray(), static one => (bool)one!["hasAsked"]!)!["clanId"]!);
        // The answer needs time. Before the clock moves there must be no card, or the wait below
        // would prove nothing.
        Assert.Equal(0, (int)computer.Get(ada, "getClanNotificationList")["count"]!);
        computer.Wait(new(2026, 12, 26, 12, 1, 21, DateTimeKind.Utc));
        var card = Assert.Single(computer.Get(ada, "getClanNotificationList")["list"]!.AsArray())!;
        Assert.Equal((6, clans["list"]![0]!["clanName"]!.ToString()), ((int)card["type"]!, card["clanName"]!.ToString()));
        // Reading the list uses it up: the card of type 6 came with the call before, and the same
        // call now brings nothing.
        Assert.Empty(computer.Get(ada, "getClanNotificationList")["list"]!.AsArray());
        var clan = computer.Get(ada, "getPlayerClanInfo");
        Assert.Equal((1, first, 0), ((int)clan["isHaveClan"]!, (int)clan["clanId"]!, (int)clan["isLeader"]!));
        Assert.InRange((int)clan["memberCount"]!, 10, 20);
        Assert.Equal(4, (int)computer.Get(ada, "getClanMissionList")["count"]!);
    }

    [Fact]
    public void Riders_knock_at_a_new_clan_and_its_missions_open()
    {
        using var computer = new Computer();
        string ada = computer.LogIn("ada");
        computer.Found(ada, "River Giants");
        // A founder alone has no missions. They open further down, once the second member is in.
        Assert.False((bool)computer.Get(ada, "getClanMissionList")["isHaveMission"]!);
        computer.Wait(new(2026, 12, 26, 12, 2, 0, DateTimeKind.Utc));
        var asking = Assert.Single(computer.Get(ada, "getMessageList")["requestJoinList"]!.AsArray())!;
        Assert.NotEmpty((string)asking["name"]!);
        computer.Get(ada, "agreeRequestToJoinClan", $$"""{"requestId":{{asking["requestId"]}}}""");
        // The request was used up by the first consent, so the same id now gives 6007 and the clan
        // stays at two members.
        Assert.Equal(6007, computer.Code(ada, "agreeRequestToJoinClan", $$"""{"requestId":{{asking["requestId"]}}}"""));
        Assert.Equal(2, (int)computer.Get(ada, "getPlayerClanInfo")["memberCount"]!);
        var missions = computer.Get(ada, "getClanMissionList");
        Assert.True((bool)missions["isHaveMission"]!);
        // Nobody has ridden for the new clan yet.
        Assert.All(missions["list"]!.AsArray(), static mission => Assert.Equal(0, (int)mission!["progress"]!));
        // When its last player leaves, the invented members go too, and the clan is gone. A second request changes nothing.
        computer.Get(ada, "leaveClan");
        computer.Get(ada, "leaveClan");
        Assert.Equal(0, (int)computer.Get(ada, "searchClan", """{"searchStr":"River Giants"}""")["count"]!);
    }

    /// <summary>Two people on one computer, each with a saved game of their own.</summary>
    [Fact]
    public void Two_saved_games_share_a_clan_and_what_they_ride()
    {
        // Both computers get this directory as their server's, and that is all they share.
        string town = Directory.CreateTempSubdirectory("publisher-town").FullName;
        // A block and not a plain using declaration, because both computers must be disposed
        // before the directory is deleted at the end.
        using (Computer one = new(server: town), other = new(server: town))
        {
            string ada = one.LogIn("ada"), ben = other.LogIn("ben");
            one.Found(ada, "River Giants");
            // Written in small letters on purpose: the search must find "River Giants" whatever
            // the case.
            string id = $"{other.Get(ben, "searchClan", """{"searchStr":"river giants"}""")["list"]![0]!["clanId"]}";
            other.Get(ben, "requestToJoinClan", $$"""{"clanId":{{id}}}""");
            var asking = one.Get(ada, "getMessageList")["requestJoinList"]![0]!;
            Assert.Equal("[en]Rider ben", (string)asking["name"]!);
            one.Get(ada, "agreeRequestToJoinClan", $$"""{"requestId":{{asking["requestId"]}}}""");
            Assert.Equal(6, (int)other.Get(ben, "getClanNotificationList")["list"]![0]!["type"]!);

            int mission = (int)one.Get(ada, "getClanMissionList")["list"]![0]!["missionId"]!;
            Ride(one, ada, 700);
            Ride(other, ben, 300);
            // The first pass reads 700 + 300 = 1000 from two running games. The second restarts
            // only ada's, so her sum must come from what was saved, while ben's game runs on.
            foreach (bool restarted in (bool[])[false, true])
            {
                if (restarted) one.Restart();
                Assert.Equal(1000, (int)one.Get(ada, "getClanMissionList")["list"]![0]!["progress"]!);
                Assert.Equal(1000, (int)other.Get(ben, "getClanMissionList")["list"]![0]!["progress"]!);
            }
            // Ben does not lead the clan yet, so he may not remove ada. This must come before she
            // leaves, since the next lines make him the leader.
            Assert.Equal(6007, other.Code(ben, "removeClanMember", $$"""{"targetGameUserId":"{{ada}}"}"""));
            one.Get(ada, "leaveClan");
            Assert.Equal(1, (int)other.Get(ben, "getPlayerClanInfo")["isLeader"]!);

            void Ride(Computer computer, string player, int metres) =>
                computer.Get(player, "updateClanMissionProgress", $$"""{"missionId":{{mission}},"progress":{{metres}}}""");
        }
        Directory.Delete(town, recursive: true);
    }

    [Fact]
    public void After_a_year_away_all_is_there_and_few_wait_at_the_door()
    {
        using var computer = new Computer();
        string ada = computer.LogIn("ada");
        computer.Found(ada, "River Giants");
        computer.Get(ada, "getPlayerClanInfo");
        computer.Wait(new(2026, 12, 26, 12, 2, 0, DateTimeKind.Utc));
        computer.Get(ada, "agreeRequestToJoinClan", $$"""{"requestId":{{computer.Get(ada, "getMessageList")["requestJoinList"]![0]!["requestId"]}}}""");
        // Almost 52 weeks later, on a Thursday evening, so that a tournament round is running when
        // the player looks again.
        computer.Wait(new(2027, 12, 23, 18, 0, 0, DateTimeKind.Utc));
        // Counts what this thread allocates, so tests on other threads do not disturb it. Ask
        // calls the server directly, which brings the server's work on this thread into the count.
        // The first request after the long gap must lie between the two readings, because that is
        // where catching up would cost most.
        long before = GC.GetAllocatedBytesForCurrentThread();
        Assert.Equal(2, (int)computer.Get(ada, "getPlayerClanInfo")["memberCount"]!);
        // The server must not replay a year of rides for all members. Memory is measured, because seconds differ between machines.
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 3_000_000);
        // Exactly three riders wait, however long the player was away; the number must not grow
        // with the weeks.
        Assert.Equal(3, computer.Get(ada, "getMessageList")["requestJoinList"]!.AsArray().Count);
        Assert.InRange((int)computer.Get(ada, "getClanMissionList")["timeToEnd"]!, 1, 7 * 86400);
        // Round 1 is running, but nobody has entered this clan: ada leads it herself and has sent
        // no enrollInTournament.
        Assert.Equal((1, 0), ((int)computer.Get(ada, "getTournamentInfo")["round"]!, (int)computer.Get(ada, "getTournamentInfo")["enrollInStatus"]!));
    }

    /// <summary>Joins a clan, and rides so much that the missions are done and the tournament is won. Returns the ids of both.</summary>
    static (int Missions, int Tournament) Win(Computer computer, string player)
    {
        computer.Get(player, "requestToJoinClan", $$"""{"clanId":{{computer.Get(player, "getPlayerClanInfo")["list"]![0]!["clanId"]}}}""");
        // By Monday 14:00 the clan has let the rider in, and the last tournament is over, since
        // its final ends at 13:00. The id read below is therefore that of the coming one, which
        // the rides from Thursday on must name.
        computer.Wait(monday.AddHours(14));
        computer.Get(player, "getPlayerClanInfo");
        int tournament = (int)computer.Get(player, "getTournamentInfo")["tournamentId"]!;
        computer.Get(player, "enrollInTournament", $$"""{"tournamentId":{{tournament}}}""");
        // Taken once and used to the end of the method: the ids and goals stay good because the
        // clock does not leave this week.
        var missions = computer.Get(player, "getClanMissionList");
        // 6100 means that the set is not finished yet; 6101, further down, that it was paid
        // before.
        Assert.Equal(6100, computer.Code(player, "claimClanMissionReward", $$"""{"eventId":{{missions["eventId"]}}}"""));
        // Two hours on each of the four days.
        for (int day = 3; day < 7; day++)
        {
            computer.Wait(monday.AddDays(day).AddHours(20));
            // Each report is one ride of 3600 seconds. In a tournament of type 1 it carries 72,000
            // metres, which is 20 metres a second and still accepted; in the others it carries
            // 400.
            for (int hour = 0; hour < 2; hour++)
                computer.Get(player, "updateTournamentProgress", $$"""{"tournamentId":{{tournament}},"progress":{{(int)computer.Get(player, "getTournamentInfo")["type"]! switch { 1 => 72_000, _ => 400 }}},"lastSec":3600,"startTimestamp":100,"endTimestamp":3700}""");
        }
        // The clock still stands on Sunday at 20:00. Each mission gets five reports of its whole
        // goal, so it is full whatever the other members did.
        foreach (var mission in missions["list"]!.AsArray())
            for (int part = 0; part < 5; part++)
                computer.Get(player, "updateClanMissionProgress", $$"""{"missionId":{{mission!["missionId"]}},"progress":{{mission["goal"]}}}""");
        return ((int)missions["eventId"]!, tournament);
    }

    [Fact]
    public void What_was_finished_or_won_on_the_last_evening_is_paid_on_Tuesday_once()
    {
        using var computer = new Computer();
        string ada = computer.LogIn("ada");
        var (missions, tournament) = Win(computer, ada);
        string set = $$"""{"eventId":{{missions}}}""";
        // Tuesday evening of the next week. New missions are running by now, so the claim below
        // names a set that is no longer the current one.
        computer.Wait(monday.AddDays(8).AddHours(18));
        computer.Restart();
        var prize = computer.Get(ada, "getTournamentInfo");
        // Status 1 says that a prize is waiting. After it has been claimed, the last line of the
        // test expects 0.
        Assert.Equal((1, "first"), ((int)prize["rewardsInfo"]!["claimStatus"]!, (string)prize["rewardsInfo"]!["rank"]!));
        Assert.Equal(0, computer.Code(ada, "claimClanMissionReward", set));
        Assert.Equal(6101, computer.Code(ada, "claimClanMissionReward", set));
        Assert.NotEqual(missions, (int)computer.Get(ada, "getClanMissionList")["eventId"]!);
        // A player keeps his prize even if he has left the clan since.
        computer.Get(ada, "leaveClan");
        // The claim goes by the tournament's id and the player, not by the clan he is in now.
        Assert.Equal(0, computer.Code(ada, "claimTournamentRewards", $$"""{"tournamentId":{{tournament}}}"""));
        Assert.Equal(6101, computer.Code(ada, "claimTournamentRewards", $$"""{"tournamentId":{{tournament}}}"""));
        Assert.Equal(0, (int)computer.Get(ada, "getTournamentInfo")["rewardsInfo"]!["claimStatus"]!);
    }

    /// <summary>The clan's page has forgotten it after some days, or the player has left. Then the game fetches it for him.</summary>
    [Theory]
    [InlineData(7, true), InlineData(15, false), InlineData(45, false), InlineData(400, false), InlineData(400, true)]
    public void What_was_won_waits_for_its_winner(int days, bool leaves)
    {
        using var computer = new Computer();
        string ada = computer.LogIn("ada");
        var (missions, tournament) = Win(computer, ada);
        // Leaving comes before the wait, so the week ends without the winner in the clan, and the
        // prizes must still be found for him.
        if (leaves) computer.Get(ada, "leaveClan");
        computer.Wait(monday.AddDays(days).AddHours(18));
        computer.Restart();
        computer.Get(ada, "getTournamentInfo");
        // Missions stand before tournaments because Unclaimed joins the two lists in that order.
        Assert.Equal([missions, tournament], Unclaimed());
        // The first pass is paid with 0 and the second refused with 6101. Nothing may be left on
        // the list after either, so a refused claim must not bring a prize back.
        foreach (int code in (int[])[0, 6101])
        {
            Assert.Equal(code, computer.Code(ada, "claimClanMissionReward", $$"""{"eventId":{{missions}}}"""));
            Assert.Equal(code, computer.Code(ada, "claimTournamentRewards", $$"""{"tournamentId":{{tournament}}}"""));
            Assert.Empty(Unclaimed());
        }

        int[] Unclaimed()
        {
            var won = computer.Get(ada, "getPlayerClanInfo")["unclaimed"]!;
            return [.. won["missions"]!.AsArray().Concat(won["tournaments"]!.AsArray()).Select(static one => (int)one!["id"]!)];
        }
    }

    /// <summary>
    /// An hour allows 72,000 metres but not 73,000,000. A ride of no seconds may still have 12,000
    /// metres, and one metre more is refused with 9997.
    /// </summary>
    [Theory]
    [InlineData(72_000, 3600, 0), InlineData(73_000_000, 3600, 9997), InlineData(12_000, 0, 0), InlineData(12_001, 0, 9997)]
    public void A_ride_counts_if_somebody_can_have_ridden_it(int metres, int seconds, int code)
    {
        using var computer = new Computer();
        string ada = computer.LogIn("ada");
        DateTime thursday = new(2027, 1, 7, 18, 0, 0, DateTimeKind.Utc);
        // The limits above are in metres, and only a tournament of type 1 counts those. The kind
        // changes with the weeks, so the loop goes from Thursday to Thursday until one comes.
        while (true)
        {
            computer.Wait(thursday);
            if ((int)computer.Get(ada, "getTournamentInfo")["type"]! == 1) break;
            thursday = thursday.AddDays(7);
        }
        // The time comes from the two stamps, for example 5000 to 8600 for an hour; lastSec stays
        // 0 and must not spoil an honest ride.
        string Ride(int tournament) =>
            $$"""{"tournamentId":{{tournament}},"progress":{{metres}},"lastSec":0,"startTimestamp":5000,"endTimestamp":{{5000 + seconds}}}""";
        int running = (int)computer.Get(ada, "getTournamentInfo")["tournamentId"]!;
        Assert.Equal(code, computer.Code(ada, "updateTournamentProgress", Ride(running)));
        // The rides that are too long for their time also get 9998 here, so a wrong tournament is
        // noticed before the distance is judged.
        Assert.Equal(9998, computer.Code(ada, "updateTournamentProgress", Ride(running - 1)));
    }

    /// <summary>Each single ride would be possible.</summary>
    [Fact]
    public void Nobody_rides_for_longer_than_a_round_lasts()
    {
        using var computer = new Computer();
        string ada = computer.LogIn("ada");
        Join(computer, ada);
        // Thursday at 15:00, an hour and a half into the first round.
        computer.Wait(monday.AddDays(3).AddHours(15));
        var tournament = computer.Get(ada, "getTournamentInfo");
        int amount = (int)tournament["type"]! == 1 ? 72_000 : 400;
        // The stamps tell of one hour, which is possible, while lastSec claims two billion seconds
        // and must not win the rider more time.
        string ride = $$"""{"tournamentId":{{tournament["tournamentId"]}},"progress":{{amount}},"lastSec":2000000000,"startTimestamp":0,"endTimestamp":3600}""";
        // Sent one after another, twenty hours in all. Only the first and the last answer are
        // checked, so the test leaves open at which ride the server begins to refuse.
        int[] answers = [.. Enumerable.Range(0, 20).Select(_ => computer.Code(ada, "updateTournamentProgress", ride))];
        Assert.Equal((0, 9997), (answers[0], answers[^1]));
    }

    /// <summary>
    /// Asks the first clan on the list and lets 120 seconds pass. The check at the end makes a
    /// failed entry show up here and not as a puzzling number later in the test.
    /// </summary>
    static void Join(Computer computer, string player)
    {
        computer.Get(player, "requestToJoinClan", $$"""{"clanId":{{computer.Get(player, "getPlayerClanInfo")["list"]![0]!["clanId"]}}}""");
        computer.Later(120);
        Assert.Equal(1, (int)computer.Get(player, "getPlayerClanInfo")["isHaveClan"]!);
    }

    /// <summary>The clan's leader enters the tournament on the evening before, whether or not a player asks.</summary>
    [Theory]
    [InlineData(3), InlineData(4), InlineData(5), InlineData(6)]
    public void A_clan_of_old_is_in_the_tournament_on_whichever_day_one_looks(int day)
    {
        using var computer = new Computer();
        string ada = computer.LogIn("ada");
        Join(computer, ada);
        // No line here sends enrollInTournament. With day 6 the first look of each week falls on
        // Sunday, three days after the first round began, and the clan must be found entered all
        // the same.
        for (int week = 0; week < 10; week++)
        {
            computer.Wait(monday.AddDays(7 * week + day).AddHours(19));
            Assert.Equal(1, (int)computer.Get(ada, "getTournamentInfo")["enrollInStatus"]!);
        }
    }

    [Fact]
    public void The_reward_of_each_week_is_paid_once_however_often_a_clock_is_wrong()
    {
        using var computer = new Computer();
        string ada = computer.LogIn("ada");
        Join(computer, ada);
        // Remembers which days were claimed. Each number of days used here lies in a week of its
        // own, so it can stand for the week.
        var paid = new HashSet<int>();
        // The clock jumps 13 weeks ahead, back to the first week, on to the second, and then
        // visits all three again. A server that kept only the latest paid week would wrongly
        // refuse day 2 after day 93.
        foreach (int days in (int[])[93, 2, 9, 2, 9, 93])
        {
            computer.Wait(monday.AddDays(days).AddHours(12));
            var set = computer.Get(ada, "getClanMissionList");
            foreach (var mission in set["list"]!.AsArray())
                for (int part = 0; part < 10; part++)
                    computer.Get(ada, "updateClanMissionProgress", $$"""{"missionId":{{mission!["missionId"]}},"progress":{{mission["goal"]}}}""");
            string claim = $$"""{"eventId":{{set["eventId"]}}}""";
            // Add is true only on the first visit, so that visit expects 0 and then 6101, and a
            // later one expects 6101 twice.
            Assert.Equal([paid.Add(days) ? 0 : 6101, 6101], [computer.Code(ada, "claimClanMissionReward", claim), computer.Code(ada, "claimClanMissionReward", claim)]);
            Assert.Empty(computer.Get(ada, "getPlayerClanInfo")["unclaimed"]!["missions"]!.AsArray());
        }
    }

    [Fact]
    public void Older_copies_of_the_game_save_only_the_last_week_that_was_paid()
    {
        var book = Json.Read<ClanBook>("""{"paid":{"ada":53}}""")!;
        // The old form holds one number. It is read as that week and the one before, so 53 becomes
        // 52 and 53.
        Assert.Equal([52, 53], book.PaidWeeks["ada"]);
        // Only PaidWeeks is set. Saving must fill in Paid for the older copies, and reading back
        // must not add week 52 to a list that was saved in full.
        book.PaidWeeks["ben"] = [53];
        var again = Json.Read<ClanBook>(Json.WriteForPeople(book))!;
        Assert.Equal((53, 1), (again.Paid["ben"], again.PaidWeeks["ben"].Count));
    }

    [Theory, InlineData(1), InlineData(14), InlineData(-52)]
    public void What_was_ridden_for_the_clan_stays_if_a_clock_is_wrong_for_a_moment(int weeks)
    {
        using var computer = new Computer();
        string ada = computer.LogIn("ada");
        Join(computer, ada);
        // On this day the clan enters the tournament by itself.
        var thursday = monday.AddDays(3).AddHours(15);
        computer.Wait(thursday);
        var first = computer.Get(ada, "getClanMissionList")["list"]![0]!;
        computer.Get(ada, "updateClanMissionProgress", $$"""{"missionId":{{first["missionId"]}},"progress":9000}""");
        computer.Get(ada, "updateTournamentProgress",
            $$"""{"tournamentId":{{computer.Get(ada, "getTournamentInfo")["tournamentId"]}},"progress":200,"lastSec":600,"startTimestamp":0,"endTimestamp":600}""");
        // Kept as whole JSON text, so that any change in the missions or the leaderboard shows,
        // not only in ada's own part.
        var before = Ridden();
        computer.Wait(thursday.AddDays(7 * weeks));
        var then = Ridden();
        // Proves that the clock really led to another week; otherwise the comparison at the end
        // would hold for nothing.
        Assert.True(then.Missions != before.Missions && then.Tournament != before.Tournament);
        computer.Wait(thursday);
        // Back at the very same moment the text must be the same to the letter, including what the
        // other members and clans have ridden.
        Assert.Equal(before, Ridden());

        (string Missions, string Tournament) Ridden() =>
            (computer.Get(ada, "getClanMissionList")["list"]!.ToJsonString(), computer.Get(ada, "getTournamentInfo")["leaderboardInfo"]!.ToJsonString());
    }

    [Fact]
    public void A_new_clan_asks_its_founder_for_as_long_a_ride_as_his_old_one_did()
    {
        using var computer = new Computer();
        string ada = computer.LogIn("ada");
        Join(computer, ada);
        // Not each week has a mission of type 2, so the loop moves on until one does. The clock
        // then stays there, and the new clan is asked about the same week.
        for (var week = monday; ; week = week.AddDays(7))
        {
            computer.Wait(week.AddHours(12));
            var missions = computer.Get(ada, "getClanMissionList")["list"]!.AsArray();
            if (missions.FirstOrDefault(static mission => (int)mission!["typeValue"]! == 2) is not { } best) continue;
            computer.Get(ada, "updateClanMissionProgress", $$"""{"missionId":{{best["missionId"]}},"progress":20000}""");
            break;
        }
        computer.Get(ada, "leaveClan");
        computer.Found(ada, "River Giants");
        computer.Get(ada, "getPlayerClanInfo");
        computer.Later(600);
        // Without a second member the new clan would have no missions to look at.
        computer.Get(ada, "agreeRequestToJoinClan", $$"""{"requestId":{{computer.Get(ada, "getMessageList")["requestJoinList"]![0]!["requestId"]}}}""");
        // 16,000 is four fifths of the 20,000 metres reported in the old clan, so the record must
        // follow the player and not the clan.
        Assert.Equal(16_000, (int)computer.Get(ada, "getClanMissionList")["list"]!.AsArray().Single(static mission => (int)mission!["typeValue"]! == 2)!["goal"]!);
    }

    /// <summary>The minutes that a player rides each day, and between which days the last mission is completed.</summary>
    [Theory]
    [InlineData(0, 8, 8), InlineData(10, 4, 8), InlineData(20, 3, 6), InlineData(40, 1, 4)]
    public void Missions_get_full_with_those_who_ride(int minutes, int earliest, int latest)
    {
        using var computer = new Computer();
        computer.Wait(monday.AddHours(1));
        var days = new List<int>();
        // Riders go to clans 1, 5, 9 and so on up to 93, one to each, so that none helps another.
        for (int i = 0; i < 24; i++)
        {
            string rider = computer.LogIn($"r{i}");
            computer.Get(rider, "requestToJoinClan", $$"""{"clanId":{{4 * i + 1}}}""");
        }
        computer.Wait(monday.AddHours(2));
        var evening = computer.Publisher.Server.Neighbours.File.Evening;
        for (int i = 0; i < 24; i++)
        {
            // Each rider lives through the same week alone, so the clock goes back to Monday for
            // him. The server must keep what the riders before him did.
            computer.Wait(monday.AddHours(2));
            string rider = computer.LogIn($"r{i}");
            int day = 0;
            // Day 1 is Monday. If the missions are not full by Sunday, the loop ends with 8, which
            // is why 8 stands for "not this week" in the cases above.
            while (++day <= 7)
            {
                computer.Wait(monday.AddDays(day - 1).AddHours(20));
                var missions = computer.Get(rider, "getClanMissionList");
                foreach (var mission in missions["list"]!.AsArray())
                {
                    // The evening's amounts are taken as those of 20 minutes, so 10 minutes bring
                    // half and 40 the double. For type 2 only it matters whether the result is
                    // above 0, since a single ride of 700 is reported however long the evening
                    // was.
                    int amount = (int)mission!["typeValue"]! switch { 1 => 1000 * evening.Kilometres, 2 => 20 * 700, 3 => evening.Jumps, _ => evening.Points }
                        * minutes / 20;
                    if (amount > 0 && (int)mission["typeValue"]! != 2)
                        computer.Get(rider, "updateClanMissionProgress", $$"""{"missionId":{{mission["missionId"]}},"progress":{{amount}}}""");
                    if (amount > 0 && (int)mission["typeValue"]! == 2)
                        computer.Get(rider, "updateClanMissionProgress", $$"""{"missionId":{{mission["missionId"]}},"progress":700}""");
                }
                // Asks again, because the list from before the reports still shows the old
                // progress.
                if (computer.Get(rider, "getClanMissionList")["list"]!.AsArray().All(static mission => (int)mission!["progress"]! >= (int)mission["goal"]!))
                    break;
            }
            days.Add(day);
        }
        days.Sort();
        // With 24 sorted values, index 12 is the upper of the two in the middle. Single clans may
        // be faster or slower than the range; the typical one may not.
        Assert.True(days[12] >= earliest && days[12] <= latest, $"{minutes} minutes a day: {string.Join(' ', days)}");
    }
}

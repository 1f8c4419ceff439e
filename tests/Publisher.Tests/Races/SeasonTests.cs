/*
 * Plays whole seasons against the server, with months as numbers such as 202612, and checks
 * points, prizes that are still owed, and rivals. A race takes two steps: Rivals asks for
 * opponents, which begins it on the server, and Finish moves the clock by the length of the ride
 * and uploads the result. Earn repeats both until a score is reached. When a month is over, Owed
 * logs in again and reads what the server still offers for it. Two tests leave the server out and
 * look at a Racer and its debts alone.
 */
using System.IO.Compression;
using System.Text.Json.Nodes;

namespace Publisher.Tests.Races;

public sealed class SeasonTests : IDisposable
{
    const int December = 202612, January = 202701;

    /// <summary>
    /// The name of the scene is "savannah1-" and the first line of the ride file, read when the
    /// tests run, so it follows the content.
    /// </summary>
    static readonly string track = "savannah1-" + File.ReadLines(Path.Combine(Computer.Content("Races/Rides"), "savannah1.txt")).First();

    readonly Computer computer = new();

    public void Dispose() => computer.Dispose();

    JsonArray Rivals(string player, int lane = 0) =>
        computer.Get(player, "getRaceRivals", $$"""{"sceneName":"{{track}}","selfIndex":{{lane}}}""")["rivalList"]!.AsArray();

    static string Result(int season, int rank, int metres) =>
        $$"""{"raceDataFile":"","seasonId":{{season}},"sceneName":"{{track}}","trackIndex":0,"raceRank":{{rank}},"distance":{{metres}},"bonusScore":0}""";

    /// <summary>
    /// Moves the clock before it reports, because the server refuses a ride that is too long for
    /// the time passed: 2600 metres at 20 a second take 130 seconds. Returns the score of the whole
    /// season so far, not the points of this race.
    /// </summary>
    int Finish(string player, int season, int rank, int metres)
    {
        const double metresASecond = 20;
        computer.Later(metres / metresASecond);
        return (int)computer.Get(player, "uploadRaceResult", Result(season, rank, metres))["curScore"]!;
    }

    /// <summary>
    /// Begins and finishes races until the season's score is at least the wanted one, and may go
    /// beyond it. It counts from 0, so it rides once even if the player already has the points.
    /// </summary>
    void Earn(string player, int season, int points)
    {
        for (int has = 0; has < points; has = Finish(player, season, rank: 1, metres: 2600)) Rivals(player);
    }

    /// <summary>
    /// Logs in under the account "Hanna", so it tells something only in tests whose player has that
    /// name. Null means that nothing is owed.
    /// </summary>
    JsonNode? Owed() => computer.Get("", "login", """{"channel":"GooglePlay","tokenId":"Hanna"}""")["previousSeasonUnclaimedRewards"];

    [Fact]
    public void The_month_ends_and_what_was_not_taken_is_owed_once()
    {
        string player = computer.LogIn("Hanna");
        Earn(player, December, 250);
        // The prize for 100 points is taken in time. Of the two that 250 points have earned, only
        // the one for 250 may still be owed in January.
        computer.Get(player, "claimScoreReward", $$"""{"seasonId":{{December}},"needScore":[100]}""");

        computer.Wait(new(2027, 1, 2, 0, 0, 0, DateTimeKind.Utc));
        computer.Restart();
        var owed = Owed()!;
        Assert.Equal((December, 250), ((int)owed["seasonId"]!, (int)Assert.Single(owed["scoreRewards"]!.AsArray())!["needScore"]!));
        Assert.InRange((int)owed["finalRewards"]!["userFinalRank"]!, 1, 2000);

        // The final prize is claimed by the first rank of its group, as the server named it, and
        // not by the player's own rank.
        string place = $$"""{"seasonId":{{December}},"rewardStartRank":{{owed["finalRewards"]!["startRank"]}}}""",
            rank = $$"""{"seasonId":{{December}},"needScore":[250]}""";
        Assert.Equal([0, 0], [computer.Code(player, "claimFinalReward", place), computer.Code(player, "claimPreviousSeasonScoreRewards", rank)]);
        // The restart makes the server read from its files that both prizes are paid, before they
        // are claimed a second time.
        computer.Restart();
        Assert.NotEqual(0, computer.Code(player, "claimFinalReward", place));
        Assert.NotEqual(0, computer.Code(player, "claimPreviousSeasonScoreRewards", rank));
        Rivals(player);
        // At most 20 points after the first race show that January began at zero and not on top of
        // December's 250.
        Assert.InRange(Finish(player, January, rank: 1, metres: 500), 1, 20);
    }

    /// <summary>He rides over the end of December, goes home, and comes back in February.</summary>
    [Fact]
    public void What_two_months_owe_is_paid_for_both()
    {
        string player = computer.LogIn("Hanna");
        Earn(player, December, 100);
        // One second into January, so the next race already counts for the new month while
        // December is still unpaid.
        computer.Wait(new(2027, 1, 1, 0, 0, 1, DateTimeKind.Utc));
        Rivals(player);
        Finish(player, January, rank: 1, metres: 2600);
        var paid = new List<int>();
        computer.Wait(new(2027, 2, 10, 0, 0, 0, DateTimeKind.Utc));
        // The limit of three ends the loop if a claim does not remove its debt; the comparison
        // below then fails instead of the test hanging.
        while (Owed() is { } owed && paid.Count < 3)
        {
            int season = (int)owed["seasonId"]!;
            paid.Add(season);
            computer.Get(player, "claimFinalReward", $$"""{"seasonId":{{season}},"rewardStartRank":{{owed["finalRewards"]!["startRank"]}}}""");
            // A month may owe a place but no prize for points, and then the list is empty.
            if (owed["scoreRewards"]!.AsArray() is { Count: > 0 } ranks)
                computer.Get(player, "claimPreviousSeasonScoreRewards", $$"""{"seasonId":{{season}},"needScore":[{{ranks[0]!["needScore"]}}]}""");
        }
        // The order counts as well: the older month is offered first.
        Assert.Equal([December, January], paid);
    }

    /// <summary>He looks at the next Halloween and races there, looks at the Christmas after it, and comes back to today.</summary>
    [Fact]
    public void A_month_that_ended_while_the_clock_was_ahead_does_not_hold_up_the_prizes_of_others()
    {
        const int later = 202710;
        string player = computer.LogIn("Hanna");
        // A season of 0 means that he only looks at that month and does not race.
        foreach (var (year, month, season) in ((int, int, int)[])[(2027, 10, later), (2027, 12, 0), (2026, 12, December)])
        {
            computer.Wait(new(year, month, 20, 0, 0, 0, DateTimeKind.Utc));
            if (season > 0) Earn(player, season, 100);
            computer.LogIn("Hanna");
        }
        computer.Wait(new(2027, 1, 2, 0, 0, 0, DateTimeKind.Utc));
        // October 2027 has been raced in and left, but seen from January 2027 it lies ahead.
        // December must be offered in spite of it.
        Assert.Equal(December, (int?)Owed()?["seasonId"]);
    }

    /// <summary>The battery of his computer's clock is empty, and it shows the right time only after a minute.</summary>
    [Fact]
    public void A_clock_that_is_years_behind_for_a_moment_costs_no_prize()
    {
        string player = computer.LogIn("Hanna");
        // No rivals are asked for here. The ride still brings points, because enough time has
        // passed since the login.
        Finish(player, December, rank: 1, metres: 2600);
        // Logging in while the clock shows 2002 must not make the server drop or close the
        // December score.
        computer.Wait(new(2002, 1, 1, 0, 0, 0, DateTimeKind.Utc));
        computer.LogIn("Hanna");
        computer.Wait(new(2027, 1, 2, 0, 0, 0, DateTimeKind.Utc));
        Assert.Equal(December, (int?)Owed()?["seasonId"]);
    }

    [Fact]
    public void A_prize_that_has_left_the_table_does_not_hold_up_those_of_later_months()
    {
        // Both places are paid, so each debt rests on its points alone. The table below has a
        // prize for 250 but none for 300, which leaves December with nothing to pay out.
        Debt left = new() { Season = December, RankIsPaid = true, Scores = [300] }, valid = new() { Season = January, RankIsPaid = true, Scores = [250] };
        var racer = new Racer { Season = 202702, Debts = [left, valid] };
        Assert.Equal(January, racer.Due(new() { Ranks = [new(250, "badgex1")] })?.Season);
    }

    [Fact]
    public void Older_copies_of_the_game_save_only_one_season_that_is_owed()
    {
        // Begins with the older form, a single "owed". It has to end up in Debts, or there would
        // be one debt and not two after January is added. Writing and reading again must keep
        // both, with December still under Owed.
        var racer = Json.Read<Racer>("""{"owed":{"season":202612,"scores":[100]}}""")!;
        racer.Debts.Add(new() { Season = January });
        var again = Json.Read<Racer>(Json.WriteForPeople(racer))!;
        Assert.Equal((2, December), (again.Debts.Count, again.Owed?.Season));
    }

    /// <summary>The answer to a prize of the last evening was lost, and the game asks again in the next month.</summary>
    [Fact]
    public void A_prize_that_was_taken_is_called_taken_also_after_its_month()
    {
        const int taken = 7002;
        string player = computer.LogIn("Hanna"), prize = $$"""{"seasonId":{{December}},"needScore":[100]}""";
        Earn(player, December, 100);
        Assert.Equal([0, taken], [computer.Code(player, "claimScoreReward", prize), computer.Code(player, "claimScoreReward", prize)]);
        computer.Wait(new(2027, 1, 2, 0, 0, 0, DateTimeKind.Utc));
        // The late claim is a different action from the one that took the prize, and must give the
        // same 7002, so that the game can tell "already taken" from a failure.
        Assert.Equal(taken, computer.Code(player, "claimPreviousSeasonScoreRewards", prize));
    }

    /// <summary>One of his computers still shows December and the other January, and they send their requests in turn.</summary>
    [Fact]
    public void Two_computers_a_day_apart_keep_the_points_of_both_months_and_pay_each_prize_once()
    {
        // The two clocks are exactly one day apart, on either side of the new year.
        DateTime old = new(2026, 12, 31, 15, 0, 0, DateTimeKind.Utc), young = old.AddDays(1);
        string player = computer.LogIn("Hanna");
        JsonObject Look(DateTime now)
        {
            computer.Wait(now);
            return computer.Get("", "login", """{"channel":"GooglePlay","tokenId":"Hanna"}""");
        }
        // Puts the clock back to the given moment before each race, so every December race starts
        // at 15:00 on the 31st, however often January was visited in between.
        int Race(DateTime now, int season)
        {
            computer.Wait(now);
            Rivals(player);
            return Finish(player, season, rank: 1, metres: 2400);
        }
        int december = 0, january = 0;
        while (december < 130) december = Race(old, December);
        // Each turn checks that the score of one month is unchanged after a race in the other.
        // While the clock shows December, that month is still running and nothing may be owed for
        // it.
        for (int turn = 0; turn < 3; turn++)
        {
            Assert.Equal(january, (int)Look(young)["curScore"]!);
            january = Race(young, January);
            Assert.Equal(december, (int)Look(old)["curScore"]!);
            Assert.Null(Look(old)["previousSeasonUnclaimedRewards"]);
            Assert.True(Race(old, December) > december);
            december = (int)Look(old)["curScore"]!;
        }
        var owed = Look(young)["previousSeasonUnclaimedRewards"]!;
        string place = $$"""{"seasonId":{{December}},"rewardStartRank":{{owed["finalRewards"]!["startRank"]}}}""",
            rank = $$"""{"seasonId":{{December}},"needScore":[100]}""";
        Assert.Equal([0, 0], [computer.Code(player, "claimFinalReward", place), computer.Code(player, "claimPreviousSeasonScoreRewards", rank)]);
        Look(old);
        // The prize was paid through the January action. The December action must know that, or
        // switching clocks would pay it twice.
        Assert.NotEqual(0, computer.Code(player, "claimScoreReward", rank));
        Assert.Null(Look(young)["previousSeasonUnclaimedRewards"]);
        Assert.Equal(january, (int)Look(young)["curScore"]!);
    }

    [Fact]
    public void Only_a_race_that_was_ridden_brings_points()
    {
        string player = computer.LogIn("Hanna");
        // Reported in the same moment as the login, with no race begun, so no time has passed in
        // which it could have been ridden.
        Assert.NotEqual(0, computer.Code(player, "uploadRaceResult", Result(December, rank: 1, metres: 2500)));
        Rivals(player);
        // The server must refuse a ride of half an hour that is reported after a second.
        computer.Later(1);
        Assert.NotEqual(0, computer.Code(player, "uploadRaceResult", Result(December, rank: 1, metres: 40_000)));
        // His rivals rode farther, whatever place he reports.
        Assert.Equal(2, Finish(player, December, rank: 1, metres: 20));
        Assert.NotEqual(0, computer.Code(player, "uploadRaceResult", Result(December, rank: 1, metres: 20)));
    }

    /// <summary>
    /// The server could not be reached when the race began, and can be when it ends. A race that is reported at once or twice brings nothing.
    /// </summary>
    [Fact]
    public void A_race_whose_beginning_the_server_missed_brings_points_for_its_metres()
    {
        string player = computer.LogIn("Hanna"), result = Result(December, rank: 1, metres: 2500);
        // Finish lets 125 seconds go by after the login, enough for 2500 metres at 20 a second,
        // and 10 points are given.
        Assert.Equal(10, Finish(player, December, rank: 1, metres: 2500));
        Assert.NotEqual(0, computer.Code(player, "uploadRaceResult", result));
        computer.Later(10);
        // 2500 metres in ten seconds would be 250 a second. After the 125 seconds of the next
        // Finish the same distance counts, and the score goes from 10 to 20.
        Assert.NotEqual(0, computer.Code(player, "uploadRaceResult", result));
        Assert.Equal(20, Finish(player, December, rank: 1, metres: 2500));
    }

    [Fact]
    public void The_leaderboard_moves_by_itself()
    {
        string player = computer.LogIn("Hanna");
        string Leaders() => computer.Get(player, "getLeaderboardList", $$"""{"seasonId":{{December}}}""")["list"]!.ToJsonString();
        string before = Leaders();
        // Nobody races during this day, so a change in the list can only come from the invented
        // riders.
        computer.Wait(new(2026, 12, 27, 12, 0, 0, DateTimeKind.Utc));
        Assert.NotEqual(before, Leaders());
    }

    [Fact]
    public void Others_see_what_he_has_won_and_now_and_then_a_rival_wants_to_be_his_friend()
    {
        const int races = 5;
        string player = computer.LogIn("Hanna"), other = computer.LogIn("Ida");
        int points = 0;
        for (int race = 0; race < races; race++)
        {
            // Looked at before each of the five races, so after none to four of them there is no
            // request yet. The one below has to come with the fifth.
            Assert.Empty(computer.Get(player, "getApplyFriendList")["list"]!.AsArray());
            Rivals(player);
            points = Finish(player, December, rank: 2, metres: 600);
        }
        Assert.Single(computer.Get(player, "getApplyFriendList")["list"]!.AsArray());
        Assert.Equal(points, (int)Meet(player)["score"]!);

        // The best rider has the same face everywhere.
        var best = computer.Get(player, "getLeaderboardList", $$"""{"seasonId":{{December}}}""")["list"]![0]!;
        Assert.Equal((string)best["avatar"]!, (string)Meet((string)best["gameUserId"]!)["avatar"]!);

        JsonObject Meet(string id) => computer.Get(other, "searchPlayerByGameUserId", $$"""{"searchGameUserId":"{{id}}"}""");
    }

    [Fact]
    public void A_racer_is_seen_with_his_clan()
    {
        string player = computer.LogIn("Hanna");
        computer.Get(player, "createClan", """{"clanName":"River Giants","avatar":"clanavatar0003","description":""}""");
        Rivals(player);
        Finish(player, December, rank: 1, metres: 2400);
        var own = computer.Get(player, "getLeaderboardList", $$"""{"seasonId":{{December}}}""")["selfRank"]!;
        Assert.Equal(("River Giants", "clanavatar0003"), ((string)own["clanName"]!, (string)own["clanAvatar"]!));
    }

    /// <summary>A player who overlooks a tenth of all obstacles may fall at any metre, and rides 330 metres on average.</summary>
    [Fact]
    public void Everybody_comes_first_sometimes_and_last_sometimes()
    {
        const int races = 200, average = 330, least = races / 10;
        // The fixed seed gives the same rides in every run, so a failure can be repeated.
        var chance = new Random(1);
        string player = computer.LogIn("Hanna");
        int[] places = new int[4];
        for (int race = 0; race < races; race++)
        {
            // Turns an even random number into a distance that is often short and seldom long. For
            // 0.5 it gives 20 + 228 = 248 metres. NextDouble stays below 1, so the logarithm never
            // gets a zero.
            int metres = 20 + (int)(-average * Math.Log(1 - chance.NextDouble()));
            // The rank is one more than the number of rivals who rode at least as far, so a tie
            // goes to the rival. The lane changes from race to race, 0 to 3.
            int rank = 1 + Rivals(player, race % 4).Count(rival => MetresOf((string)rival!) >= metres);
            places[rank - 1]++;
            Finish(player, December, rank, metres);
        }
        Assert.True(places.Min() >= least, string.Join(", ", places));
    }

    /// <summary>
    /// Fetches a rival's file from the server by the part of the address that begins with
    /// "/files/". The file is text: Base64 around gzip around JSON, undone in that order.
    /// </summary>
    int MetresOf(string address)
    {
        byte[] file = computer.Publisher.Server.Files.Get(address[address.IndexOf("/files/", StringComparison.Ordinal)..])!;
        using var race = new GZipStream(new MemoryStream(Convert.FromBase64String(System.Text.Encoding.UTF8.GetString(file))), CompressionMode.Decompress);
        return (int)JsonNode.Parse(race)!["rd"]!;
    }
}

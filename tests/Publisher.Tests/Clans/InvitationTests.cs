/*
 * Lets Ada look for news on ninety evenings in a row and checks how often invented people invite
 * her or propose a rider, and who they are. Evenings moves the clock, calls the question that a
 * test passes in, and restarts the computer, so whatever spans the days has to survive in the
 * files. Each question also answers what it finds, which leaves the next evening's list free for
 * something new. A separate test follows one invitation between two real players.
 */
namespace Publisher.Tests.Clans;

/// <summary>Invented players only invite people whom they know, and rarely.</summary>
public sealed class InvitationTests : IDisposable
{
    const int Days = 90;

    readonly Computer computer = new();
    readonly string ada;

    public InvitationTests() => ada = computer.LogIn("ada");

    public void Dispose() => computer.Dispose();

    /// <summary>The player looks for news once every evening. Returns the days on which there was some, and from whom.</summary>
    List<(int Day, string Who)> Evenings(Func<string?> who)
    {
        // An evening on which the question returns null adds no entry, so the length of the list
        // is the number of evenings with news.
        List<(int, string)> came = [];
        for (int day = 0; day < Days; day++)
        {
            computer.Wait(new DateTime(2026, 12, 26, 18, 0, 0, DateTimeKind.Utc).AddDays(day));
            if (who() is { } name) came.Add((day, name));
            computer.Restart();
        }
        return came;
    }

    /// <summary>
    /// The case "nobody" expects exactly no invitation: without friends and races the set of known
    /// people stays empty.
    /// </summary>
    [Theory, InlineData("friends", 3, 5), InlineData("rivals", 2, 5), InlineData("nobody", 0, 0)]
    public void Who_has_no_clan_is_now_and_then_invited_by_people_he_has_met(string whom, int atLeast, int atMost)
    {
        var clans = computer.Publisher.Server.Neighbours.Clans;
        // One friend is taken from each of the first 18 clans, the second member each time.
        string[] friends = whom == "friends" ? [.. Enumerable.Range(0, 18).Select(i => Neighbours.IdOf(clans[i].Members[1]))] : [];
        foreach (string friend in friends) computer.Get(ada, "applyForFriend", $$"""{"friendGameUserId":"{{friend}}"}""");
        HashSet<string> met = [.. friends];
        var came = Evenings(() =>
        {
            // The rivals of this evening join the set before the invitation is read, so one who
            // asked for friendship today may already invite.
            if (whom == "rivals") met.UnionWith(Race());
            if (computer.Get(ada, "getClanNotificationList")["list"]!.AsArray().SingleOrDefault() is not { } card) return null;
            Assert.Equal(5, (int)card["type"]!);
            // Denying takes the card off the list. If it stayed, a second card would make
            // SingleOrDefault throw on a later evening.
            computer.Get(ada, "denyInvitation", $$"""{"inviteId":{{card["inviteId"]}}}""");
            return (string)card["sendGameUserId"]!;
        });
        Assert.InRange(came.Count, atLeast, atMost);
        Assert.All(came, one => Assert.Contains(one.Who, met));
        Assert.Distinct(came.Select(static one => one.Who));
    }

    /// <summary>Plays a race, after which one of the rivals may ask for the player's friendship.</summary>
    IEnumerable<string> Race()
    {
        string track = "savannah1-" + File.ReadLines(Path.Combine(Computer.Content("Races/Rides"), "savannah1.txt")).First();
        computer.Get(ada, "getRaceRivals", $$"""{"sceneName":"{{track}}","selfIndex":0}""");
        // The 900 metres reported below need time on the server's clock; 60 seconds make 15 metres
        // a second.
        computer.Later(60);
        // The season is asked for anew with every race, because the ninety evenings run from
        // December into March.
        computer.Get(ada, "uploadRaceResult", $$"""
            {"raceDataFile":"","seasonId":{{computer.Get(ada, "getSeasonConfig")["id"]}},"sceneName":"{{track}}","trackIndex":0,"raceRank":2,"distance":900,"bonusScore":0}
            """);
        return computer.Get(ada, "getApplyFriendList")["list"]!.AsArray().Select(static rival => (string)rival!["applyGameUserId"]!);
    }

    /// <summary>When he accepts, the game asks him whether he wants to leave his clan.</summary>
    [Fact]
    public void An_invitation_waits_for_who_has_joined_another_clan_meanwhile()
    {
        string ben = computer.LogIn("ben");
        computer.Found(ben, "River Giants");
        computer.Get(ben, "inviteToClan", $$"""{"inviteGameUserId":"{{ada}}"}""");
        // The id is noted before Ada founds her own clan. The same request is then sent twice:
        // 6003 while she is in that clan, 0 after she has left it, so the refusal must not use up
        // the invitation.
        string invitation = $$"""{"inviteId":{{computer.Get(ada, "getClanNotificationList")["list"]![0]!["inviteId"]}}}""";
        computer.Found(ada, "Lake Dwarfs");
        Assert.Equal(6003, computer.Code(ada, "acceptInvitation", invitation));
        computer.Get(ada, "leaveClan");
        Assert.Equal(0, computer.Code(ada, "acceptInvitation", invitation));
        Assert.Equal(2, (int)computer.Get(ben, "getPlayerClanInfo")["memberCount"]!);
    }

    [Fact]
    public void Members_now_and_then_propose_a_rider_to_their_leader()
    {
        computer.Found(ada, "River Giants");
        var came = Evenings(() =>
        {
            var messages = computer.Get(ada, "getMessageList");
            // A new clan has only its founder. Letting in whoever asks gives Ada members who can
            // make proposals.
            foreach (var asking in messages["requestJoinList"]!.AsArray())
                computer.Get(ada, "agreeRequestToJoinClan", $$"""{"requestId":{{asking!["requestId"]}}}""");
            if (messages["applySendInvitationList"]!.AsArray().SingleOrDefault() is not { } proposal) return null;
            computer.Get(ada, "agreeSendInvitation", $$"""{"applyId":{{proposal["applyId"]}}}""");
            return (string)proposal["targetUserName"]!;
        });
        Assert.InRange(came.Count, 2, 5);
        Assert.Distinct(came.Select(static one => one.Who));
    }
}

/*
 * Sends the friend and clan requests of the game to the publisher's server, on a Computer whose
 * clock moves only when a test moves it. One test takes a friendship between two logged-in players
 * from the search to its removal and checks it from both sides. The other asks invented clan
 * members for friendship, founds a clan and invites them into it. It moves the clock after each
 * round of requests and reads the outcome only then.
 */
namespace Publisher.Tests.Clans;

public class FriendTests
{
    static string Friend(string id) => $$"""{"friendGameUserId":"{{id}}"}""";
    static string Asker(string id) => $$"""{"applyGameUserId":"{{id}}"}""";

    [Fact]
    public void Friends_are_found_by_their_id_and_known_to_both()
    {
        using var computer = new Computer();
        string ada = computer.LogIn("ada"), ben = computer.LogIn("ben");
        Assert.Equal("", (string)computer.Get(ada, "searchPlayerByGameUserId", """{"searchGameUserId":"nobody"}""")["gameUserid"]!);
        // The id goes out with a space on either side, so the server has to trim it before it
        // searches.
        Assert.Equal("[en]Rider ben", (string)computer.Get(ada, "searchPlayerByGameUserId", $$"""{"searchGameUserId":" {{ben}} "}""")["name"]!);
        Assert.Equal(5005, computer.Code(ada, "applyForFriend", Friend(ada)));
        Assert.Equal(0, computer.Code(ada, "applyForFriend", Friend(ben)));
        // Asking again while the first request is unanswered gives 5004. Once they are friends the
        // code is 5001, even though Ben now asks and not Ada.
        Assert.Equal(5004, computer.Code(ada, "applyForFriend", Friend(ben)));
        Assert.Equal(ada, (string)computer.Get(ben, "getApplyFriendList")["list"]![0]!["applyGameUserId"]!);
        computer.Get(ben, "agreeApplyFriend", Asker(ada));
        Assert.Equal(5001, computer.Code(ben, "applyForFriend", Friend(ada)));
        foreach (var (one, other) in ((string, string)[])[(ada, ben), (ben, ada)])
            Assert.Equal(other, (string)computer.Get(one, "getFriendList")["list"]![0]!["friendGameUserId"]!);
        // Ben's game asks for news half an hour later, which counts as being there.
        computer.Later(1800);
        computer.Get(ben, "getClanNotificationList");
        // Ben logged in 1800 seconds earlier, so the 0 has to come from his request for
        // notifications.
        Assert.Equal(0, (double)computer.Get(ada, "getFriendList")["list"]![0]!["secPastSinceLastLogin"]!);
        computer.Get(ada, "removeFriend", Friend(ben));
        Assert.Equal(0, (int)computer.Get(ben, "getFriendList")["total"]!);
    }

    [Fact]
    public void A_fellow_says_yes_within_ten_minutes_and_may_follow_into_the_clan()
    {
        using var computer = new Computer();
        string ada = computer.LogIn("ada");
        var home = computer.Publisher.Server.Neighbours.Clans[3];
        string[] fellows = [.. home.Members.Skip(1).Take(8).Select(Neighbours.IdOf)];
        foreach (string fellow in fellows) computer.Get(ada, "applyForFriend", Friend(fellow));
        computer.Wait(new(2026, 12, 26, 12, 10, 0, DateTimeKind.Utc));
        Assert.Equal(fellows.Length, (int)computer.Get(ada, "getFriendList")["total"]!);
        computer.Found(ada, "River Giants");
        foreach (string fellow in fellows) computer.Get(ada, "inviteToClan", $$"""{"inviteGameUserId":"{{fellow}}"}""");
        Assert.Equal(6006, computer.Code(ada, "inviteToClan", $$"""{"inviteGameUserId":"{{fellows[0]}}"}"""));
        computer.Wait(new(2026, 12, 26, 12, 11, 30, DateTimeKind.Utc));
        // Ada counts as well: 4 means that three of the eight fellows came, 9 that all of them
        // did.
        Assert.InRange((int)computer.Get(ada, "getPlayerClanInfo")["memberCount"]!, 4, 9);
        Assert.Equal(fellows.Length, computer.Get(ada, "getMessageList")["normalMessageList"]!
            .AsArray().Count(static message => (int)message!["type"]! is 103 or 104));
    }
}

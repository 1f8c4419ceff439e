/*
 * Tests what the server does with requests, stored records and uploaded files when something is
 * wrong with them. Some tests call Answer with hand-made bodies and signatures. Others damage or
 * replace files in the server's folder, restart the computer and check that nobody loses an
 * identity or gets that of somebody else. The last ones upload files by the one-time way that
 * Await hands out, and try paths that lead out of the folder.
 */
using System.Text.Json.Nodes;

namespace Publisher.Tests.Server;

public class GameServerTests
{
    const string Request = """{"action":"getUnixTimestamp","data":{}}""";

    /// <summary>
    /// Each row holds the body that is sent, the text that is signed, and the reply. The time in
    /// the first is the computer's start, 12:00 UTC on 26 December 2026. In the second a single
    /// space after the signed text makes the signature wrong. In the last, a field that occurs
    /// twice makes the request unreadable.
    /// </summary>
    public static readonly TheoryData<string, string, string> Requests = new()
    {
        { Request, Request, """{"code":0,"data":{"unixTimestamp":1798286400}}""" },
        { Request + " ", Request, """{"code":2,"data":"The signature is wrong"}""" },
        { "{", "{", """{"code":1,"data":"The request cannot be read"}""" },
        { """{"action":"fly"}""", """{"action":"fly"}""", """{"code":3,"data":"There is no action \"fly\""}""" },
        { """{"action":"fly","action":"run"}""", """{"action":"fly","action":"run"}""", """{"code":1,"data":"The request cannot be read"}""" },
    };

    [Theory, MemberData(nameof(Requests))]
    public void Every_request_gets_a_reply(string body, string signed, string reply)
    {
        using var computer = new Computer();
        Assert.Equal(reply, computer.Publisher.Server.Answer(body, computer.Publisher.Server.Sign(signed)));
    }

    /// <summary>The server stores these fields and reads them again with every request, so long ones would slow it down for everybody.</summary>
    [Theory]
    [InlineData("deviceId"), InlineData("gameUserId"), InlineData("lang"), InlineData("action")]
    public void Nothing_that_names_somebody_is_longer_than_a_name(string field)
    {
        using var computer = new Computer();
        // When "action" is the tested field, the fixed action is removed. Otherwise the name would
        // occur twice, and the request would be refused for that and not for its length. For other
        // fields the replacement finds nothing.
        string Body(string text) =>
            $$"""{"action":"login","data":{"tokenId":"ada"},"{{field}}":"{{text}}"}""".Replace(field == "action" ? "\"action\":\"login\"," : "nothing", "");
        foreach (string text in (string[])[new('x', 101), new('x', 2_000_000)])
            Assert.StartsWith("""{"code":1,""", computer.Publisher.Server.Answer(Body(text), computer.Publisher.Server.Sign(Body(text))));
        Assert.Equal(1, (int)computer.Ask("", "login", """{"tokenId":"ada"}""", language: "]<b>")["code"]!);
        // Writes out whatever is waiting, so the missing folder proves that the refused requests
        // stored nothing.
        computer.Publisher.Disk.Flush();
        Assert.False(Directory.Exists(computer.Publisher.Disk.Path("server")));
    }

    sealed class Herd
    {
        public int Heads;
    }

    [Fact]
    public void Features_that_name_the_same_record_share_it()
    {
        using var computer = new Computer();
        var server = computer.Publisher.Server;
        // Both must lead to one object. With a copy each, both would count to 1 and the second
        // save would overwrite the first, giving 1 after the restart and not 2.
        Kept<Herd> one = server.Keep<Herd>("herd"), other = server.Keep<Herd>("herd");
        foreach (var kept in (Kept<Herd>[])[one, other])
        {
            kept.Value.Heads++;
            kept.Save();
        }
        computer.Restart();
        Assert.Equal(2, computer.Publisher.Server.Keep<Herd>("herd").Value.Heads);
        // The name already belongs to a Herd, and asking for it as another type has to throw
        // rather than hand out a record that does not fit.
        Assert.Throws<ArgumentException>(() => computer.Publisher.Server.Keep<List<int>>("herd"));
    }

    /// <summary>Older servers kept all players in one file. It is split up, and a crash in the middle of that must lose nobody.</summary>
    [Theory, InlineData(false), InlineData(true)]
    public void Players_of_an_older_server_keep_their_names_and_their_points(bool isInterrupted)
    {
        using var computer = new Computer();
        string[] ids = [computer.LogIn("ada"), computer.LogIn("ben")];
        // The cards and racers are read from their files below, so they have to be written first.
        computer.Publisher.Disk.Flush();
        string players = computer.Publisher.Disk.Path("server/players.json"), races = computer.Publisher.Disk.Path("server/races.json");
        JsonObject Read(string folder, string id) => JsonNode.Parse(File.ReadAllText(computer.Publisher.Disk.Path($"server/{folder}/{id}.json")))!.AsObject();
        JsonObject Racer(string id)
        {
            var racer = Read("races", id);
            racer["score"] = 700;
            return racer;
        }
        // Puts the older form together from the present files: cards listed by account, racers by
        // player id, with 700 points as a mark to look for.
        File.WriteAllText(players, new JsonObject { ["given"] = 2,
            ["cards"] = new JsonObject { ["ada"] = Read("players", ids[0]), ["ben"] = Read("players", ids[1]) } }.ToJsonString());
        File.WriteAllText(races, new JsonObject { ["racers"] = new JsonObject { [ids[0]] = Racer(ids[0]), [ids[1]] = Racer(ids[1]) } }.ToJsonString());
        foreach (string folder in (string[])["players", "races"])
        {
            Directory.Delete(computer.Publisher.Disk.Path("server/" + folder), recursive: true);
            // Imitates a split that stopped after Ada's file was begun. The empty record must not
            // win over her data in the old file.
            if (isInterrupted) computer.Publisher.Disk.Write($"server/{folder}/{ids[0]}.json", "{}");
        }
        computer.Restart();
        // Ada comes a second time, after a restart, to show that her data also lasts once the
        // split is done.
        foreach (string account in (string[])["ada", "ben", "ada"])
        {
            var card = computer.Get("", "login", $$"""{"tokenId":"{{account}}"}""");
            Assert.Equal((ids[account == "ada" ? 0 : 1], "[en]Rider " + account, 700),
                ((string)card["gameUserId"]!, (string)card["name"]!, (int)card["curScore"]!));
            computer.Restart();
        }
        Assert.NotEqual(ids[1], computer.LogIn("cleo"));
        // Every name here contains "Rider", so its absence shows that the cards have left the
        // common file.
        Assert.DoesNotContain("Rider", File.ReadAllText(players));
    }

    /// <summary>
    /// Numbers used to begin anew without the register, and whoever came first got the name and the clan of somebody else. Ben plays on Ada's phone.
    /// </summary>
    [Theory, InlineData(""), InlineData("{"), InlineData("""{"given":1,"ids":{}}""")]
    public void Without_the_register_nobody_becomes_somebody_else(string left)
    {
        using var computer = new Computer();
        string[] people = ["ada", "ben", "cleo"];
        string[] ids = [.. people.Select(LogIn)];
        Lose(computer, "players", left);
        // Dora comes first after the loss, when a count that began anew would give her Ada's id.
        Assert.DoesNotContain(LogIn("dora"), ids);
        // They return in reverse order, so ids handed out by order of arrival would be noticed.
        Assert.Equal([ids[2], ids[1], ids[0]], [LogIn("cleo"), LogIn("ben"), LogIn("ada")]);

        // Ben uses Ada's phone, so the device alone cannot tell who somebody is; the account has
        // to decide.
        string LogIn(string who) => (string)computer
            .Ask("", "login", $$"""{"tokenId":"{{who}}"}""", device: (who == "ben" ? "ada" : who) + "'s phone")["data"]!["gameUserId"]!;
    }

    [Fact]
    public void Without_the_book_of_clans_a_new_clan_gets_no_place_that_another_has_ridden_for()
    {
        using var computer = new Computer();
        computer.Wait(new(2026, 12, 30, 12, 0, 0, DateTimeKind.Utc));
        string ada = computer.LogIn("ada"), lost = computer.Found(ada, "Early Hooves");
        int week = (int)computer.Get(ada, "getTournamentInfo")["tournamentId"]!;
        // The enrolment is stored apart from the book of clans and outlives its loss. A new clan
        // with the old id would take over the place of the lost one.
        computer.Get(ada, "enrollInTournament", $$"""{"tournamentId":{{week}}}""");
        Lose(computer, "clans", "");
        Assert.NotEqual(lost, computer.Found(computer.LogIn("ben"), "Late Hooves"));
    }

    static void Lose(Computer computer, string record, string left)
    {
        // Has to come before the file is overwritten. Restart flushes as well, and a record still
        // waiting then would replace the damaged text.
        computer.Publisher.Disk.Flush();
        File.WriteAllText(computer.Publisher.Disk.Path($"server/{record}.json"), left);
        computer.Restart();
    }

    /// <summary>
    /// The sizes test both ends: an empty file is refused, and so is one byte more than
    /// LargestFile. The names with a folder in them or the ending "exe" are refused although their
    /// size is fine.
    /// </summary>
    [Theory]
    [InlineData("rival-1.dat", 3, true)]
    [InlineData("rival-1.dat", 0, false)]
    [InlineData("rival-1.dat", ServerFiles.LargestFile + 1, false)]
    [InlineData("../clans.dat", 3, false)]
    [InlineData("a/b.dat", 3, false)]
    [InlineData("rival.exe", 3, false)]
    public void Files_are_kept_under_plain_names_up_to_a_size(string name, int size, bool kept)
    {
        using var computer = new Computer();
        byte[] bytes = new byte[size];
        Assert.Equal(kept, computer.Publisher.Server.Files.Receive(WayTo(computer, name), bytes));
        // After the restart the bytes can come only from the disk. Get gives null for a file that
        // was refused.
        computer.Restart();
        Assert.Equal(kept ? bytes : null, computer.Publisher.Server.Files.Get("/files/" + name));
    }

    /// <summary>
    /// Await returns a whole address, while Receive takes the part from "/files/" on, including the
    /// key behind the question mark.
    /// </summary>
    static string WayTo(Computer computer, string name)
    {
        string way = computer.Publisher.Server.Files.Await(name);
        return way[way.IndexOf("/files/", StringComparison.Ordinal)..];
    }

    [Fact]
    public void Only_who_was_given_the_way_to_a_file_writes_it_and_once()
    {
        using var computer = new Computer();
        var files = computer.Publisher.Server.Files;
        byte[] own = [1, 2, 3], strange = [4];
        // Asking again for the same file makes the earlier way invalid; only the latest one opens
        // it.
        string earlier = WayTo(computer, "race-1.dat"), way = WayTo(computer, "race-1.dat");
        Assert.All((string[])["/files/race-1.dat", "/files/race-1.dat?", "/files/race-2.dat?", earlier],
            path => Assert.False(files.Receive(path, strange), path));
        // The four refused attempts must not use up the right way. It works once, and the second
        // try leaves the first bytes in place.
        Assert.True(files.Receive(way, own));
        Assert.False(files.Receive(way, strange));
        Assert.Equal(own, files.Get("/files/race-1.dat"));
    }

    [Fact]
    public void A_file_that_the_disk_refuses_is_not_called_kept()
    {
        using var computer = new Computer();
        // A folder stands where the file would be written, so writing fails, and Receive has to
        // report that instead of claiming success.
        Directory.CreateDirectory(computer.Publisher.Disk.Path("server/files/rival.dat.txt"));
        Assert.False(computer.Publisher.Server.Files.Receive(WayTo(computer, "rival.dat"), [1, 2, 3]));
    }

    [Fact]
    public void No_name_leads_out_of_the_folder()
    {
        using var computer = new Computer();
        Assert.Throws<UnauthorizedAccessException>(() => computer.Publisher.Disk.Write("../escaped.json", "{}"));
        Assert.Throws<UnauthorizedAccessException>(() => computer.Publisher.Disk.Read("../escaped.json"));
    }
}

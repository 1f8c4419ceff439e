/*
 * Checks who may found a clan, under which names, and on whose behalf. Most tests go through a
 * Computer and compare the code in the server's reply, where 0 is success; the test of cleaned
 * names calls Words.Clean directly. Restarts show what was saved, and the last test lets two
 * servers write to one directory at once.
 */
namespace Publisher.Tests.Clans;

public class ClanTests
{
    /// <summary>
    /// River Giants exists already, so "river  GIANTS!" is taken (6002): case, extra spaces and the
    /// exclamation mark make no difference. A name of 21 letters, one of stars alone, or a path as
    /// avatar gives 6007. A missing name, a number as name or a list as data gives 1.
    /// </summary>
    [Theory]
    [InlineData("""{"clanName":"Dusty Shoes","avatar":"clanavatar0002","description":""}""", 0)]
    [InlineData("""{"clanName":"river  GIANTS!","avatar":"","description":""}""", 6002)]
    [InlineData("""{"clanName":" <b> ","avatar":"","description":""}""", 0)]
    [InlineData("""{"clanName":"***","avatar":"","description":""}""", 6007)]
    [InlineData("""{"clanName":"ABCDEFGHIJKLMNOPQRSTU","avatar":"","description":""}""", 6007)]
    [InlineData("""{"clanName":7,"avatar":"","description":""}""", 1)]
    [InlineData("""{"avatar":"","description":""}""", 1)]
    [InlineData("""{"clanName":"Night Riders","avatar":"../../save","description":""}""", 6007)]
    [InlineData("[]", 1)]
    public void A_clan_is_founded_or_the_player_hears_why_not(string data, int code)
    {
        using var computer = new Computer();
        string ada = computer.LogIn("ada"), ben = computer.LogIn("ben");
        Assert.Equal(0, (int)computer.Ask(ada, "createClan", """{"clanName":"River Giants","avatar":"clanavatar0001","description":"We ride"}""")["code"]!);
        Assert.Equal(code, (int)computer.Ask(ben, "createClan", data)["code"]!);
        // A refusal is an ordinary answer and must leave no complaint behind.
        Assert.Empty(computer.Complaints);
        computer.Restart();
        Assert.Equal("""{"code":0,"data":{"count":1,"list":[{"clanId":1001,"clanName":"River Giants","clanAvatar":"clanavatar0001","memberCount":1,"limit":20,"score":0,"hasAsked":false}]}}""",
            computer.Ask(ben, "searchClan", """{"searchStr":"giants"}""").ToJsonString());
    }

    [Fact]
    public void Nobody_speaks_in_anothers_name()
    {
        const string clan = """{"clanName":"Giants","avatar":"","description":""}""";
        const int unknown = 4;
        using var computer = new Computer();
        string ada = computer.LogIn("ada");
        Assert.Equal(unknown, (int)computer.Ask("20000099", "createClan", clan)["code"]!);
        // The id is right, but ada logged in on "phone", so another device counts as unknown too.
        Assert.Equal(unknown, (int)computer.Ask(ada, "createClan", clan, device: "another phone")["code"]!);
        computer.Restart();
        Assert.Equal(ada, computer.LogIn("ada"));
        Assert.Equal(0, (int)computer.Ask(ada, "createClan", clan)["code"]!);
    }

    [Theory]
    [InlineData("[en]Krümel", "[en]Krümel"), InlineData("<b>Ada", "[en]‹b›Ada"), InlineData("[en][en]A", "[en](en)A")]
    [InlineData("[en]Ada", "[en]Rider ada"), InlineData("[en]*****", "[en]Rider ada"), InlineData("[en]Seventeen letters", "[en]Rider ada")]
    public void A_rider_is_called_as_he_wrote_or_keeps_his_name(string written, string called)
    {
        using var computer = new Computer();
        string ada = computer.LogIn("ada");
        // LogIn has already named her "[en]Rider ada", so finding that name expected means that
        // the new one was refused with 1.
        Assert.Equal(called == "[en]Rider ada" ? 1 : 0,
            (int)computer.Ask(ada, "updateProfile", $$"""{"name":"{{written}}","nickname":"","avatar":"avatar0002"}""")["code"]!);
        // Sends a bare login, because the helper LogIn would set the profile anew and hide the
        // result.
        Assert.Equal(called, (string)computer.Ask(ada, "login", """{"tokenId":"ada"}""")["data"]!["name"]!);
    }

    /// <summary>
    /// Runs of white space become one space, and brackets that could be markup are exchanged for
    /// harmless ones. Invisible marks, control characters, emoji and half surrogates go, and of
    /// five accents on one letter two stay.
    /// </summary>
    [Theory]
    [InlineData("  Dusty \n\t Hooves ", "Dusty Hooves")]
    [InlineData("<size=400>Big", "‹size=400›Big")]
    [InlineData("[PRO]Riders", "(PRO)Riders")]
    [InlineData("a\u202Eevil\u200B\u0007", "aevil")]
    [InlineData("Z\u0351\u0351\u0351\u0351\u0351algo", "Z\u0351\u0351algo")]
    [InlineData("Zoë \ud83e\udd93 & Co", "Zoë & Co")]
    [InlineData("\ud800abc", "abc")]
    [InlineData("しまうま飛行隊", "しまうま飛行隊")]
    [InlineData("قطيع السعادة", "قطيع السعادة")]
    public void Names_keep_what_can_be_read_and_nothing_else(string written, string kept) => Assert.Equal(kept, Words.Clean(written));

    /// <summary>Both games send their requests at the same time, as fast as they can.</summary>
    [Fact]
    public async Task Two_saved_games_that_share_a_server_lose_nothing_of_each_other()
    {
        string town = Directory.CreateTempSubdirectory("publisher-town").FullName;
        using (Computer ada = new(server: town), ben = new(server: town))
        {
            const int clans = 40;
            // Each player has a task of his own, so both servers write to the shared directory at
            // the same time.
            await Task.WhenAll(new[] { (ada, "ada"), (ben, "ben") }.Select(player => Task.Run(() =>
            {
                for (int i = 0; i < clans; i++)
                    Assert.Equal(0, (int)player.Item1.Ask(player.Item1.LogIn($"{player.Item2}{i}"), "createClan",
                        $$"""{"clanName":"Riders of {{player.Item2}} {{i}}","avatar":"","description":""}""")["code"]!);
            })));
            for (int i = 0; i < clans; i++)
            {
                // Each game looks for the other's clans. "Riders of ben 1" must give one clan,
                // although 10 to 19 begin with the same letters.
                Assert.Equal(1, (int)ada.Ask("ada", "searchClan", $$"""{"searchStr":"Riders of ben {{i}}"}""")["data"]!["count"]!);
                Assert.Equal(1, (int)ben.Ask("ben", "searchClan", $$"""{"searchStr":"Riders of ada {{i}}"}""")["data"]!["count"]!);
            }
            Assert.Empty(ada.Complaints.Concat(ben.Complaints));
        }
        Directory.Delete(town, recursive: true);
    }
}

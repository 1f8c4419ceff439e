/*
 * Plays rewarded video adverts on a simulated computer and checks which codes the game hears, and
 * in which order. The tests set the day's rules through the Computer constructor and leave the
 * playing to Watch, which loads, shows and perhaps skips one film and returns the codes. Codes
 * from before the load are cleared, so a list holds one film only.
 */
using System.Text.Json.Nodes;

namespace Publisher.Tests.Services;

public class AdvertTests
{
    const int Opened = 1001, Closed = 1002, Loaded = 1003, LoadFailed = 1004, OpenFailed = 1005, Rewarded = 2001, Revenue = 2002;

    [Fact]
    public void Only_a_video_that_is_watched_to_the_end_earns_the_reward()
    {
        using var computer = new Computer();
        Assert.Equal([Loaded, Opened, Revenue, Rewarded, Closed], Watch(computer, skipAfter: null));
        Assert.Equal([Loaded, Opened, Revenue, Closed], Watch(computer, skipAfter: 2));
    }

    [Fact]
    public void On_a_day_without_adverts_none_is_to_be_had()
    {
        using var computer = new Computer(rules => rules.Videos = false);
        Assert.Equal([LoadFailed, OpenFailed], Watch(computer, skipAfter: null));
    }

    [Fact]
    public void A_day_has_so_many_films_and_the_next_day_new_ones()
    {
        using var computer = new Computer(rules => rules.FilmsADay = 2);
        for (int i = 0; i < 2; i++) Assert.Contains(Rewarded, Watch(computer, skipAfter: null));
        Assert.Equal([LoadFailed, OpenFailed], Watch(computer, skipAfter: null));
        computer.Pass(TimeSpan.FromDays(1).TotalSeconds);
        Assert.Contains(Rewarded, Watch(computer, skipAfter: null));
    }

    static int[] Watch(Computer computer, double? skipAfter)
    {
        var adverts = computer.Publisher.Adverts;
        adverts.Begin("key", computer.Game);
        computer.Pass(1);
        computer.Heard.Clear();

        // Loading takes time: right after Load nothing is ready, and the film can be shown only
        // once the clock has moved on.
        adverts.Load(AdKind.Rewarded);
        Assert.False(adverts.IsLoaded(AdKind.Rewarded));
        computer.Pass(1);
        adverts.Show(AdKind.Rewarded, """{"adPlacement":"revive"}""");
        if (skipAfter is { } seconds)
        {
            computer.Pass(seconds);
            computer.Window<VideoWindow>().Skip();
        }
        computer.Pass(computer.Publisher.Rules.VideoSeconds + 1);
        Assert.Null(computer.Publisher.Windows.Top);
        // The game gets "data" as a string that itself holds JSON, so it is parsed a second time
        // to reach the code.
        return [.. computer.Heard.Select(answer => (int)JsonNode.Parse(answer["data"]!.ToString())!["code"]!)];
    }
}

/*
 * Follows a player through signing in, refusing and signing out, and checks which leaderboards a
 * score goes to. The publisher's login rule decides how a request ends, and the answer comes some
 * frames later, so the tests run Frames between a request and its check. Refusals are counted
 * across restarts, which is why the first test plays five starts in a row on the same data.
 */
using Publisher;

namespace Game.Tests.Online;

public class LoginTests : PublisherSdk.SdkGame
{
    /// <summary>Opens the game scene for long enough to start the managers.</summary>
    static int SignInsAskedAtStart(LoginRule answer)
    {
        Publisher.Rules.Login = answer;
        int asked = 0;
        // The handler has to be in place before StartSdk, because the request to count is made
        // during the start.
        Publisher.Answered += (_, text) => asked += text.Contains("\"resulType\":3001") ? 1 : 0;
        Scene.Add<LoginManager>("LoginManager");
        StartSdk();
        return asked;
    }

    [Fact]
    public void Whoever_cancelled_four_times_is_not_asked_again_but_may_ask()
    {
        for (int start = 1; start <= 5; start++)
        {
            // The number of the start stands on both sides only so that a failure names it.
            Assert.Equal((start, start <= 4 ? 1 : 0), (start, SignInsAskedAtStart(LoginRule.Cancel)));
            if (start < 5) Restart(daysLater: 1);
        }
        Assert.Equal((4, false), (LoginManager.RefuseLoginNum, LoginManager.Instance.IsNeedLogin()));

        var answers = new List<OstrixPackage.ResultCode>();
        // An automatic login is refused at once, without a frame and without asking the publisher.
        // The one the player asks for himself does reach the publisher, whose rule still says
        // cancel.
        LoginManager.Instance.Login((result, _) => answers.Add(result), autoLogin: true);
        Assert.Equal([OstrixPackage.ResultCode.Fail], answers);
        LoginManager.Instance.Login((result, _) => answers.Add(result));
        Frames(10);
        Assert.Equal([OstrixPackage.ResultCode.Fail, OstrixPackage.ResultCode.Cancel], answers);
    }

    [Fact]
    public void Signing_in_tells_boards_and_level_and_a_later_no_does_not_count()
    {
        EnterTheZoo();
        Assert.Equal((true, $"player-{Publisher.Device.Id}"), (LoginManager.Instance.IsLogin(), LoginManager.UserId));
        Assert.Equal((1, true), (Publisher.Accounts.Level, ZooAirshipUpgradeManager.Instance.GetActiveUpgradeController()!.IsOpenUpgradeTimeAnalytic));

        LevelSpawner.Instance.bestDistances[(int)Area.jungle].Value = 1234;
        var heard = new List<int>();
        // The second request comes before the first is answered and takes its place, so only its
        // callback is heard.
        LoginManager.Instance.Login((_, _) => heard.Add(1));
        LoginManager.Instance.Login((_, _) => heard.Add(2));
        Frames(10);
        Assert.Equal([2], heard);
        Assert.Equal(1234, Publisher.Leaderboards.Best("jungle"));

        // This player has signed in before, so his cancelling leaves the count of refusals at 0.
        Publisher.Rules.Login = LoginRule.Cancel;
        LoginManager.Instance.Login(null);
        Frames(10);
        Assert.Equal(0, LoginManager.RefuseLoginNum);

        LoginManager.Instance.Logout(null);
        Frames(10);
        Assert.Equal(("", false), (LoginManager.UserId, LoginManager.HasLogined));
        NothingWentWrong();
    }

    [Fact]
    public void Whoever_signs_in_from_a_grey_tile_of_the_menu_finds_it_in_colour()
    {
        EnterTheZoo();
        LoginManager.Instance.Logout(null);
        UIController.Instance.ShowMenu();
        Frames(10);
        var tile = Scene.First<MenuScreen>()!.mainRoot.Find("Achievements")!;
        Assert.True(Grey() > 0);
        tile.Get<HomeUI>()!.OnButtonClick();
        Frames(10);
        Assert.Equal(0, Grey());

        // Looks the picture up at each call, so the value is the present one: above 0 is grey, 0
        // is in colour.
        float Grey() => tile.Find("Picture/Icon")!.Get<Image>()!.Greyed;
    }

    /// <summary>
    /// In a line with both platforms the fourth field is the Android board and the fifth the IOS
    /// one. The world may be in any case and a trailing carriage return does no harm. An unknown
    /// platform leaves a board without an id; an unknown world or a first field that is no number
    /// gives no model.
    /// </summary>
    [Theory]
    [InlineData("3,jungle,IOS|Android,A,B", "jungle IOS=B GooglePay=A")]
    [InlineData("3,JUNGLE,Phone,A,B\r", "jungle None=")]
    [InlineData("3,moon,Android,A,B", null)]
    [InlineData("x,jungle,Android,A,B", null)]
    public void A_line_names_the_boards_of_one_world(string line, string? expected)
    {
        var model = LeaderboardModel.Create(line);
        Assert.Equal(expected, model is null ? null : $"{model.mapID} {string.Join(' ', model.submitList.Select(static b => $"{b.platform}={b.submitId}"))}");

        var boards = new LeaderboardManager();
        // The model is null for the bad lines, which UpdateScore must bear. Scores of 0 and below
        // are not sent.
        boards.UpdateScore(model, 0);
        boards.UpdateScore(model, -5);
        Assert.Equal(0, Publisher.Leaderboards.Best("A"));
        boards.UpdateScore(model, 7);
        Assert.Equal((expected?.Contains("=A") == true ? 7 : 0, 0), (Publisher.Leaderboards.Best("A"), Publisher.Leaderboards.Best("B")));
    }
}

/*
 * Checks sharing through ShareManager and the answers of social networks. Open puts the manager
 * into the scene and starts the SDK, Share asks for a share window, and leaving that window ends
 * the share and sends the outcome to heard. The authorisation test skips the manager's part and
 * feeds JSON to the receiver.
 */
using Publisher;
using static Trovano.OstrixDravSocialBaseResult;

namespace Game.Tests.PublisherSdk;

public class ShareTests : SdkGame
{
    readonly List<bool> heard = [];

    void Share() => ShareManager.Instance.Share("Look", "I ride a zebra", ShareManager.ShareType.catchAnimal, heard.Add);

    static void Wait(float seconds)
    {
        // Measures Time.Real while stepping the loop by 0.05, so it may run slightly past the end.
        for (double end = Time.Real + seconds; Time.Real < end;) Loop.Frame(0.05f);
    }

    void Open()
    {
        Scene.Add<ShareManager>("ShareManager");
        StartSdk();
    }

    int Windows()
    {
        int count = 0;
        // Counting closes the windows, so a second call would start from none; it stops at the
        // first that is no ShareWindow.
        for (; Publisher.Windows.Top is ShareWindow window; count++) window.Leave();
        return count;
    }

    /// <summary>
    /// After 0.1 seconds the second tap is dropped, after 0.5 it opens another window. Either way
    /// the callback is heard once.
    /// </summary>
    [Theory]
    [InlineData(0.1f, 1), InlineData(0.5f, 2)]
    public void A_second_tap_is_ignored_for_a_moment(float later, int shared)
    {
        Open();
        Share();
        Wait(later);
        Share();
        Assert.Equal(shared, Windows());
        Frames(10);
        Assert.Equal([true], heard);
    }

    [Theory]
    [InlineData("en", 16, "gameLogo_en.png"), InlineData("zh-CN", 5, "gameLogo.png")]
    public void Each_language_has_its_networks(string language, int networks, string logo)
    {
        Open();
        Texts.Language = language;
        var content = OstrixPackageImplement.ShareContentOf("", "");
        Assert.Equal((networks, logo, ""), (content.shareType, content.gameLogo, content.contentImage));
    }

    [Fact]
    public void The_picture_is_kept_the_words_are_copied_and_a_failure_is_told_as_one()
    {
        EnterTheZoo();
        // Puts three known bytes where the manager looks for its picture, so that the window's
        // copy can be compared with them.
        Files.Write(AnimalCaptureController.SELFIE_PATH + ShareManager.mHighScoreImg, [1, 2, 3]);
        Share();
        var window = Window<ShareWindow>();
        Assert.Equal([1, 2, 3], Files.Read(window.Picture)!);
        Assert.Equal("I ride a zebra", Application.Clipboard);
        window.Leave();
        // Long enough for the next Share not to be dropped as a second tap.
        Wait(0.5f);

        // The file does not exist, so the share is answered with false and a dialog, and
        // share_success stays at one report.
        ShareManager.Instance.SetSharePictureFile("Selfies/gone.jpg");
        Share();
        Wait(0.5f);
        Assert.Equal([true, false], heard);
        Assert.True(OstrixDialogUI.HasAnyDialog());
        Assert.Single(Reported(), static report => report.Contains("share_success"));
    }

    [Fact]
    public void Without_a_network_nothing_is_shared()
    {
        Open();
        Application.NetworkReachable = false;
        Share();
        Assert.Empty(heard);
        Assert.Null(Publisher.Windows.Top);
    }

    /// <summary>
    /// Success counts as 0 only when user_info says follow, otherwise as 1. Cancel gives 2, error
    /// 1001 gives 3, and a failure with another error or none gives 4.
    /// </summary>
    [Theory]
    [InlineData((int)SocialStatus.Success, "\"user_info\":{\"follow\":true}", 0), InlineData((int)SocialStatus.Success, "\"type\":1", 1)]
    [InlineData((int)SocialStatus.Cancel, "\"type\":1", 2), InlineData((int)SocialStatus.Failed, "\"error\":{\"code\":1001}", 3)]
    [InlineData((int)SocialStatus.Failed, "\"error\":{\"code\":1003}", 4), InlineData((int)SocialStatus.Failed, "\"type\":1", 4)]
    public void A_network_says_whether_the_player_may_be_known(int status, string more, int expected)
    {
        Open();
        var answers = new List<int>();
        OstrixPackage.SetAuthorizeCallBack(answers.Add);
        var receiver = Scene.Add<OstrixDravSocialSDK>("social");
        // Another event comes first and must not reach the callback, so a single answer is
        // expected.
        receiver.OstrixDravSocialCallbackResult("""{"event_name":"event_other","event_data":{"status":1}}""");
        receiver.OstrixDravSocialCallbackResult($$$"""{"event_name":"event_authorize_result","event_data":{"status":{{{status}}},{{{more}}}}}""");
        Assert.Equal([expected], answers);
    }
}

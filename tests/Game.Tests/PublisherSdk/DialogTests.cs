/*
 * Checks that answers from the publisher's dialogs reach the right caller: alerts by the index of
 * the pressed button, activation codes by a JSON answer that is turned into a ResponseCode and
 * rewards.
 */
using Publisher;
using static Trovano.OstrixPackage.ActivationCodeRewards;

namespace Game.Tests.PublisherSdk;

public class DialogTests : SdkGame
{
    [Fact]
    public void Every_alert_answers_its_own_caller()
    {
        var heard = new List<string>();
        OstrixPackage.ShowAlert("first", "?", button => heard.Add("first " + button), "a", "b", "c");
        OstrixPackage.ShowAlert("second", "?", button => heard.Add("second " + button), "a", "b");
        OstrixPackage.ShowAlert("third", "!", button => heard.Add("third " + button));
        // The alerts show one after another in the order of their calls, and Frames gives the next
        // one time to appear. The third has no labels of its own but still answers to button 0.
        foreach (int button in (int[])[2, 1, 0])
        {
            Window<AlertWindow>().Press(button);
            Frames(10);
        }
        Assert.Equal(["first 2", "second 1", "third 0"], heard);
        Assert.Null(Publisher.Windows.Top);
    }

    /// <summary>
    /// Error 2 means Used, while 0 and the unknown 77 both end as InvalidCode. The JSON holds 100
    /// coins in every case, yet a failed code hands out none.
    /// </summary>
    [Theory]
    [InlineData(1, 0, ResponseCode.Success, "100")]
    [InlineData(0, 2, ResponseCode.Used, null)]
    [InlineData(0, 0, ResponseCode.InvalidCode, null)]
    [InlineData(0, 77, ResponseCode.InvalidCode, null)]
    public void Only_a_good_code_succeeds(int code, int error, ResponseCode expected, string? coins)
    {
        OstrixPackage.ActivationCodeRewards? heard = null;
        StartSdk();
        OstrixPackage.VerifyActivationCode("code", rewards => heard = rewards);
        OstrixDravSDK.Instance!.OstrixDravSDKCallBackResult($$$"""{"resulType":7001,"code":{{{code}}},"errorCode":{{{error}}},"reward":{"coin":100}}""");
        Assert.Equal((expected, coins), (heard!.Code, heard.Rewards?["coin"]));
    }
}

/*
 * Checks what changes with a Chinese channel: where recordings are shared, and how the
 * anti-addiction register decides on play and payment. Channel and online parameters are set
 * before StartSdk, so that the SDK starts with them in place.
 */
using static Trovano.OstrixDravReplay;

namespace Game.Tests.PublisherSdk;

public class ChinaTests : SdkGame
{
    /// <summary>
    /// Douyin needs both a Chinese channel and the parameter "true": GooglePlay keeps Apple despite
    /// "true", and OPPO keeps it with "false". An empty tag falls back to DefaultHashTag.
    /// </summary>
    [Theory]
    [InlineData("GooglePlay", "true", "#ride", OstrixReplayPlatform.OstrixReplayPlatformApple, "#ride")]
    [InlineData("OPPO", "false", "", OstrixReplayPlatform.OstrixReplayPlatformApple, DefaultHashTag)]
    [InlineData("OPPO", "true", "", OstrixReplayPlatform.OstrixReplayPlatformDouyin, DefaultHashTag)]
    public void Recordings_go_to_the_network_of_the_edition(string channel, string douyin, string tag, OstrixReplayPlatform platform, string expected)
    {
        PublisherLink.Channel = channel;
        Publisher.Parameters.Change(OnlineParameConstants.IsDouYinShare, douyin);
        Publisher.Parameters.Change(OnlineParameConstants.DouYinHashLinkUrl, tag);
        StartSdk();
        Assert.Equal((platform, expected), (OstrixPackageImplement.ReplayConfig.replayPlatform, OstrixPackageImplement.ReplayConfig.douyinConfig.hashTag));
        Assert.False(OstrixPackage.IsCaptureSupported());
    }

    [Fact]
    public void The_register_is_asked_who_may_play_and_pay_and_hears_of_purchases_in_cents()
    {
        PublisherLink.Channel = "OPPO";
        StartSdk();
        var heard = new List<string>();
        AntiAddictionManager.Instance.IndentifyUser("player", allowed => heard.Add($"plays {allowed}"), isOfflineLogin: false);
        AntiAddictionManager.Instance.VerifyPaymentAmount(6, "CNY", (allowed, _) => heard.Add($"pays {allowed}"));
        // Both questions stay open until the player's age is told; the answer on payment then
        // arrives before the one on play.
        Assert.Empty(heard);
        Frames(10);
        Window<Publisher.AgeWindow>().Tell(30);
        Frames(20);
        Assert.Equal(["pays True", "plays True"], heard);
        OstrixDravAntiAddiction.ReportProductReceiptYuan("coins", OstrixDravProductType.Consumables, 6, "CNY", "1");
        // The amount is passed in yuan and stored in cents: 6 becomes 600.
        Assert.Contains("600", Publisher.Disk.Read("receipts.json"));
    }
}

/*
 * Feeds JSON answers to the SDK as the native side would and checks what reaches the game's
 * delegates, the log and the analytics. Hear passes the raw text to OstrixDravSDKCallBackResult,
 * where resulType decides who is told. StartSdk must come first, because Hear relies on
 * OstrixDravSDK.Instance being there.
 */
namespace Game.Tests.PublisherSdk;

public class AnswerTests : SdkGame
{
    static void Hear(string text) => OstrixDravSDK.Instance!.OstrixDravSDKCallBackResult(text);

    [Fact]
    public void Consent_is_told_in_its_four_parts()
    {
        (bool, int, bool, bool) heard = default;
        StartSdk();
        OstrixDravSDK.setShowUserConsentDelegate((accepted, age, gdprChild, coppaChild) => heard = (accepted, age, gdprChild, coppaChild));
        // The text carries no GDPR field, and the third part is then told as false.
        Hear("""{"resulType":8001,"code":1,"age":12,"isCoppaChild":true,"accept":false}""");
        Assert.Equal((false, 12, false, true), heard);
    }

    /// <summary>
    /// An expected null means that the delegate is not called at all. A null entry in the list is
    /// passed over and a missing price becomes 0, but an entry of the wrong type discards the whole
    /// list.
    /// </summary>
    [Theory]
    [InlineData("""{"resulType":2003,"code":0}""", "failed")]
    [InlineData("""{"resulType":2003,"code":1,"data":[{"productId":"a","price":"0.99"},null,{"productId":"b","coin":"x"}]}""", "a 0.99, b 0")]
    [InlineData("""{"resulType":2003,"code":1}""", null)]
    [InlineData("""{"resulType":2003,"code":1,"data":["a"]}""", null)]
    [InlineData("""{"resulType":"many","code":1,"data":[]}""", null)]
    [InlineData("""[1]""", null)]
    [InlineData("", null)]
    public void A_list_of_products_arrives_whole_or_not_at_all(string text, string? expected)
    {
        string? heard = null;
        StartSdk();
        OstrixDravPaymentDelegate.SetRequestProductsInfoDelegate((success, products) =>
            heard = success ? string.Join(", ", products!.Select(p => FormattableString.Invariant($"{p.ProductId} {p.Price}"))) : "failed");
        Hear(text);
        Assert.Equal(expected, heard);
    }

    [Fact]
    public void The_log_holds_nothing_to_log_in_with()
    {
        var log = new List<string>();
        StartSdk();
        Log.Written += log.Add;
        OstrixPackage.Login(null);
        // The first token holds an escaped quote, so masking that stopped at the first quote
        // character would leave "cret" in the log.
        Hear("""{"resulType":3001,"code":1,"data":{"userId":"zoe","opsToken":"se\"cret","thirdpartyToken":"secret too"}}""");
        Log.Written -= log.Add;
        Assert.Contains(log, line => line.Contains("zoe"));
        Assert.DoesNotContain(log, line => line.Contains("cret"));
    }

    [Fact]
    public void A_cloud_that_is_known_to_be_empty_counts_as_read()
    {
        StartSdk();
        Hear("""{"resulType":6001,"code":0,"saveName":"GameData.dat","error":{"code":1005,"message":"none"}}""");
        Assert.DoesNotContain(Reported(), IsTrouble);
        string longMessage = new('x', 121);
        // The same failure is heard twice but reported once, and its message of 121 characters is
        // cut to 120.
        for (int i = 0; i < 2; i++)
            Hear($$$"""{"resulType":6001,"code":0,"saveName":"GameData.dat","error":{"code":1006,"message":"{{{longMessage}}}"}}""");
        Assert.Equal([$$"""cloud_load_failed {"error_code":"1006","error_msg":"{{longMessage[1..]}}"}"""], Reported().Where(IsTrouble));

        static bool IsTrouble(string report) => report.StartsWith("cloud");
    }
}

using Publisher;

namespace Trovano;

public static partial class OstrixPackage
{
    static PublisherRules Links => PublisherLink.Publisher.Rules;

    public static string GetDeviceId() => OstrixDravUtils.getDeviceId();
    public static string GetVersionName() => OstrixDravUtils.getVersionName();

    /// <summary>The build number; empty if the build has none.</summary>
    public static string GetVersionExt() => OstrixDravUtils.getVersionCode();

    public static string GetCountryCode() => OstrixDravUtils.getCountryCode();
    public static string GetFullRegionCode() => "";

    public static string GetNativeValue(string key) => OstrixDravUtils.GetNativeRuntime(key);
    public static void SaveNativeValue(string key, string value) => OstrixDravUtils.SaveToNativeRuntime(key, value);

    public static string GetPolicyLink() => OstrixDravUtils.getPolicyLink();
    public static string GetTermsServiceLink() => OstrixDravUtils.getTermsLink();
    public static string GetchildLink() => OstrixDravUtils.getChildPrivacyLink();

    public static string GetTermsUserLink() =>
        $"{Links.TermsHost}/terms-of-use/android/{Links.Package}/{(Application.SystemLanguage == "zh-CN" ? "zh" : "en")}";

    /// <summary>The link to the register of Chinese apps, which the edition for China has to show.</summary>
    public static string GetGongXinBuLink() => Links.AppRegistryLink;

    /// <summary>The address of the page on which a store in China gives presents to its players.</summary>
    public static string GetWelfareHost() => Links.WelfareHost;

    /// <summary>The address of one of the publisher's other pages; empty if he has none.</summary>
    internal static string GetPageLink(string page) => Links.GameLinks.GetValueOrDefault(page, "");

    /// <summary>The code that brings a present in a partner's game.</summary>
    internal static string GetPartnerCode() => Links.PartnerCode;

    /// <summary>The address of one of the publisher's channels in China; empty if he has none.</summary>
    internal static string GetChannelLink(string channel) => Links.ChannelLinks.GetValueOrDefault(channel, "");

    /// <summary>The address of the game's own account in a Chinese network.</summary>
    internal static string GetChannelAccount() => Links.ChannelAccount;

    /// <summary>The server from which the packages of the worlds are downloaded.</summary>
    internal static string GetContentServer() => Links.ContentServer;

    public static void OpenReviewPage() => OstrixDravUtils.openReviewPage();
    public static void OpenWebPage(string url) => OstrixDravUtils.openWebPage(url);
    public static void OpenCommunity() => OstrixDravPublish.OpenCommunity();
    public static bool SwitchMoreGame() => OstrixDravPublish.SwitchMoreGame();
    public static void ShowMoreGame() => OstrixDravPublish.ShowMoreGame();
}

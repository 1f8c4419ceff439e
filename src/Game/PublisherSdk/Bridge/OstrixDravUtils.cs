using Publisher;

namespace Trovano;

/// <summary>What the SDK knows about the device, its links and its dialogs.</summary>
public static class OstrixDravUtils
{
    const string ownPage = "page:";

    static Device Device => PublisherLink.Publisher.Device;
    static PublisherRules Rules => PublisherLink.Publisher.Rules;

    public static string getDeviceId() => Device.Id;
    public static string GetPublishChannelCode() => Device.Channel;
    public static string getCountryCode() => Device.Country;
    public static string getVersionName() => Device.Version;
    public static string getVersionCode() => Device.VersionCode;

    public static string getPolicyLink() => Rules.PolicyLink;
    public static string getTermsLink() => Rules.TermsLink;
    public static string getChildPrivacyLink() => Rules.ChildPrivacyLink;

    /// <summary>Opens the game's page in its store. One store has a game centre instead, which restarts the game.</summary>
    public static void openReviewPage()
    {
        if (Device.Channel != OstrixLocalization.CHANNEL_VIVO) openWebPage(Rules.ReviewLink);
        else PublisherLink.Publisher.Dialogs.ShowGameCentre();
    }

    /// <summary>Whether the link shows a page of the game itself, so that it needs neither a browser nor another app.</summary>
    internal static bool IsOwnPage(string url) => url.StartsWith(ownPage, StringComparison.Ordinal);

    public static void openWebPage(string url)
    {
        if (IsOwnPage(url)) PublisherLink.Publisher.Dialogs.ShowPage(url[ownPage.Length..]);
        else if (url.Length > 0) Application.OpenLink(url);
    }

    /// <summary>Opens the list of the partners whose software is part of the game.</summary>
    public static void ShowPersonalInfoList(string url = "")
    {
        Log.Info("[ostrix-games-sdk] ShowPersonalInfoList...");
        openWebPage(url.Length > 0 ? url : Rules.PartnersLink);
    }

    /// <summary>Shows an alert. The number of the pressed button is sent as a text to the named method of the component.</summary>
    public static void ShowAlert(string title, string message, string positive, string negative, string neutral,
        Component component, string callback) =>
        PublisherLink.Publisher.Dialogs.ShowAlert(title, message, positive, negative, neutral, new(component.Object.Name, callback));

    public static void exit() => PublisherLink.Publisher.Dialogs.AskToExit(OstrixDravSDK.Receiver);

    public static void VerifyActivationCode(string code) => PublisherLink.Publisher.Codes.Verify(code, OstrixDravSDK.Receiver);

    /// <summary>Tells the publisher that the player has received what the code holds.</summary>
    public static void ActivationCodeUsed(string code) => PublisherLink.Publisher.Codes.Use(code);

    public static void SaveToNativeRuntime(string key, string value) => Device.Remember(key, value);
    public static string GetNativeRuntime(string key) => Device.Recall(key);

    public static string StringParams(string key, string defaultValue) => PublisherLink.Publisher.Parameters.Text(key, defaultValue);
    public static bool BoolParams(string key, bool defaultValue) => PublisherLink.Publisher.Parameters.Flag(key, defaultValue);

    public static void SetTagForUnderAgeOfConsent(bool value) => PublisherLink.Publisher.Device.Consent("underAge", value);
    public static void SetUserConsent(bool value) => PublisherLink.Publisher.Device.Consent("userConsent", value);
    public static void SetDoNotSell(bool value) => PublisherLink.Publisher.Device.Consent("doNotSell", value);
}

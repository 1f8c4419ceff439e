/*
 * Configures and starts ad mediation, passes on the player's consent choices and gives log lines a
 * common prefix. InitializeQorSdk makes sure a configuration was sent, creates the receiver, reads
 * the app key and begins mediation with the receiver's address. The result arrives later at
 * OstrixDravQorCallback, whose Initialized flag then stops further starts.
 */
namespace Trovano;

/// <summary>Starts ad mediation. Its answers come to <see cref="OstrixDravQorCallback"/>.</summary>
public static class OstrixDravQor
{
    sealed class AdSettings
    {
        public string androidAppKey = "";
    }

    [ContentCheck("Ostrix/OstrixAdSettings.json")]
    static void Check(string path) => Content.Read<AdSettings>(path);

    static readonly PerGame<bool> configured = new(static () => false);

    public static void SetAdBuildConfig(OstrixAdBuildConfig config)
    {
        configured.Value = true;
        PublisherLink.Publisher.Adverts.Configure(config.toJson());
    }

    public static void InitializeQorSdk()
    {
        // Defaults are sent only if the caller has set no configuration, so a custom one set
        // beforehand is not overwritten.
        if (!configured.Value) SetAdBuildConfig(new());
        // The flag follows the answer, not the request: it is true only after a start answer with
        // success 1, so a failed start can be tried again.
        if (OstrixDravQorCallback.Initialized)
        {
            Say("The SDK has been initialized, please do not initialize the SDK repeatedly.", Log.Warning);
            return;
        }
        var receiver = OstrixDravQorCallback.Create();
        if (Content.File("Ostrix/OstrixAdSettings") is null)
        {
            Say("The SDK has not been initialized yet. The OstrixAdSettings is missing.", static text => Log.Error(text));
            return;
        }
        string key = Content.Read<AdSettings>("Ostrix/OstrixAdSettings").androidAppKey.Trim();
        Say($"The SDK is initializing, the app key is {key}", Log.Info);
        Say($"Auto pause is {(OstrixDravQorCallback.AutoPauseGame ? "on" : "off")}", Log.Info);
        // If nothing is left of the key after trimming, Begin is not called, although the receiver
        // already exists by then.
        if (key.Length > 0) PublisherLink.Publisher.Adverts.Begin(key, receiver);
    }

    public static void SetGDPR(bool consent) => PublisherLink.Publisher.Device.Consent("gdpr", consent);
    public static void SetCOPPA(bool underAge) => PublisherLink.Publisher.Device.Consent("coppa", underAge);
    public static void SetCCPA(bool doNotSell) => PublisherLink.Publisher.Device.Consent("ccpa", doNotSell);
    public static void SetPersonalizedAdState(bool state) => PublisherLink.Publisher.Device.Consent("personalisedAds", state);

    internal static void Say(string text, Action<string> log) => log("[OstrixQor] " + text);
}

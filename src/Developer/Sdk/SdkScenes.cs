/*
 * Lists the SDK demos as scenes, each of which opens a template by its name through Open.
 */
namespace Trovano;

/// <summary>The publisher's demo scenes, as the game would load them.</summary>
sealed class SdkScenes : Scenes
{
    /// <summary>
    /// The SDK is set up first, because building a panel may already call it. The name must match a
    /// Template path without "Scenes/".
    /// </summary>
    void Open(string scene)
    {
        OstrixDravSDK.InitWithConfig(new());
        Show(Resources.Build("Scenes/" + scene)!);
        Seconds = 2;
    }

    [Scene] void Menu() => Open("OstrixDemo");
    [Scene] void Account() => Open("AccountScene");
    [Scene] void Payment() => Open("PayScene");
    [Scene] void Analytics() => Open("AnalyticsScene");
    [Scene] void Verify() => Open("VerifyScene");
    [Scene] void Replay() => Open("ReplayDemoScene");
    [Scene] void Social() => Open("SocialDemo");
    [Scene] void AntiAddiction() => Open("AntiAddictionSample");
    [Scene] void Adverts() => Open("OstrixAdsTest");
}

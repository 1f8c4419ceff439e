/*
 * Registers for the advert service's events, starts the service, and reports each event it hears
 * as a line of text. Build subscribes first and calls InitializeQorSdk last; the adverts
 * themselves are created later, in Prepare, when the initialization event brings a configuration.
 * From then on the buttons load, show or hide the banners, native views and full-screen adverts,
 * and the outcomes come back through the handlers attached during preparation. The banners
 * dictionary and the two native views are the state that the preparation shares with the buttons.
 */
using static Trovano.OstrixDravNativeAdView;
using static Trovano.OstrixDravNativeAdView.OstrixDravNativeAdPosition;

namespace Trovano;

/// <summary>Calls the advert service directly, with every kind of advert and all its events.</summary>
public sealed class OstrixAdsTest : SdkPanel
{
    const string Purposes = "IABTCF_PurposeConsents", Top = "test_native_placement_top", Lower = "test_native_placement_bottom";
    const int Gdpr = 1;

    /// <summary>
    /// Holds the banners by the name on their button. The plain banner has the empty name, which no
    /// button uses.
    /// </summary>
    readonly Dictionary<string, OstrixDravBannerAdView> banners = [];
    OstrixDravNativeAdView nativeAdViewTop = null!, nativeAdViewBottom = null!;
    TextField interstitialAdPlacement = null!, rewardAdPlacement = null!, appOpenAdPlacement = null!;

    protected override string? Home => null;

    [Template("Scenes/OstrixAdsTest")]
    static GameObject BuildScene() => SceneOf<OstrixAdsTest>();

    protected override void Build()
    {
        // The handlers in this method are attached before the service starts, so that events
        // raised during its start are heard too.
        OstrixDravQorCallback.OnAppEnterForegroundEvent += () => Tell(": The game has entered the foreground");
        OstrixDravQorCallback.OnUmpCompletionEvent += error =>
        {
            // A null error means that the consent step succeeded. The consents are printed in both
            // cases.
            Tell(error is null ? "OnUmpCompletionEvent success" : $"OnUmpCompletionEvent with error {error.Message}");
            Tell($"OnUmpCompletionEvent purposeConsents {OstrixDravQor.GetIABTCFString(Purposes)}");
        };
        OstrixDravQorCallback.OnSdkInitializedEvent += (success, error) =>
            Tell(error is null
                ? $"OnSdkInitializedEvent, success:{success}, user age:{OstrixDravQor.GetUserAge()}"
                : $"OnSdkInitializedEvent, error: {error.Message}");
        OstrixDravQorCallback.OnSdkInitializationEvent += Prepare;
        Button("ShowUmpForExistingUser", ShowUmpForExistingUser);
        // These names must match the keys given in PrepareBanners. A name without a banner makes
        // its button do nothing.
        foreach (string type in (string[])["standard", "large", "IAB", "smart", "adaptive"]) Button("Banner " + type, () => ShowBannerAds(type));
        Button("HideAllBannerAds", HideAllBannerAdsV2);
        interstitialAdPlacement = Field("interstitial placement");
        Button("LoadInterstitial", OstrixDravInterstitialAd.GetInstance.LoadAd);
        // The placement is read at the press, so the field can be changed between two shows.
        Button("ShowInterstitial", () => OstrixDravInterstitialAd.GetInstance.ShowAd(interstitialAdPlacement.Value, ""));
        rewardAdPlacement = Field("rewarded placement");
        Button("LoadRewarded", OstrixDravRewardAd.GetInstance.LoadAd);
        Button("ShowRewarded", () => OstrixDravRewardAd.GetInstance.ShowAd(rewardAdPlacement.Value, ""));
        Button("Native top", () => ShowNativeAd(Top));
        Button("Native bottom", () => ShowNativeAd(Lower));
        Button("HideAllNativeAds", HideAllNativeAds);
        appOpenAdPlacement = Field("app open placement");
        Button("LoadAppOpen", OstrixDravAppOpenAd.GetInstance.LoadAd);
        Button("ShowAppOpen", ShowAppOpenAds);
        Button("AppOpenSample", static () => Scene.Load("AppOpenSampleAds"));
        // The privacy dialog and tracking settings are handed over before the service is started
        // below.
        OstrixDravQor.SetAdBuildConfig(new()
        {
            EnableUserPrivacyDialog = true, EnableATTAuthorization = true,
            UserPrivacyConfig = new(Colour.White, Colour.Black, Colour.White, Colour.Black, new(1, 0.9216f, 0.0157f), Colour.White),
        });
        // Starting comes last. The rest of the setup waits for OnSdkInitializationEvent, which
        // calls Prepare.
        OstrixDravQor.InitializeQorSdk();
    }

    void Tell(string text) => SayPlainly("[OstrixQor] " + text);
    void Event(string name) => Tell(name + " event received");
    /// <summary>
    /// A missing error leaves the end of the line blank instead of throwing.
    /// </summary>
    void Failure(string name, OstrixDravAdError? error) => Tell($"{name} event received with error: {error?.Message}");

    void Revenue(string name, OstrixDravAdValue? value) =>
        Tell(value is null ? $"{name} event received, adValue is null" : $"{name} event received, {value.NetworkName} {value.Revenue} {value.Currency}");

    /// <summary>
    /// Runs when the service reports the result of its start. The order is: leave if the panel is
    /// gone, leave if the start failed, and only then create adverts and attach handlers.
    /// </summary>
    void Prepare(OstrixQorSdkConfiguration? configuration, OstrixDravAdError? error)
    {
        // The service's event still holds this handler after the scene has closed, so a late
        // result must not create adverts for a dead panel.
        if (!this.Alive) return;
        // No configuration means that the start failed, and the error says why.
        if (configuration is null)
        {
            Tell($"OnSdkInitializationEvent, OstrixDravAdError: {error?.Message}");
            return;
        }
        Tell($"OnSdkInitializationEvent, OstrixQorSdkConfiguration: {configuration}");
        OstrixDravQor.SetUserIdentifier(Application.DeviceId);
        PrepareBanners();
        Hear(OstrixDravInterstitialAd.GetInstance, "Interstitial");
        Hear(OstrixDravRewardAd.GetInstance, "Reward");
        // Earning a reward belongs to this kind alone, so it is attached here and not in Hear.
        OstrixDravRewardAd.GetInstance.OnAdEarnedEvent += _ => Event("OnRewardAdEarnedEvent");
        PrepareNatives();
        Hear(OstrixDravAppOpenAd.GetInstance, "AppOpen");
        // The app open advert is requested at once, as is the plain banner. Interstitial and
        // rewarded adverts wait for their buttons.
        OstrixDravAppOpenAd.GetInstance.LoadAd();
    }

    /// <summary>
    /// Attaches the handlers shared by the full-screen adverts. The kind becomes part of the
    /// reported name, so "Reward" gives "OnRewardAdLoadedEvent".
    /// </summary>
    void Hear(OstrixDravFullScreenAd ad, string kind)
    {
        ad.OnAdLoadedEvent += _ => Event($"On{kind}AdLoadedEvent");
        ad.OnAdLoadFailedEvent += (_, error) => Failure($"On{kind}AdLoadFailedEvent", error);
        ad.OnAdOpeningEvent += _ => Event($"On{kind}AdOpeningEvent");
        ad.OnAdOpenedEvent += _ => Event($"On{kind}AdOpenedEvent");
        ad.OnAdOpenFailedEvent += (_, error) => Failure($"On{kind}AdOpenFailedEvent", error);
        ad.OnAdClosedEvent += _ => Event($"On{kind}AdClosedEvent");
        ad.OnAdPayRevenueEvent += (_, value) => Revenue($"On{kind}AdPayRevenueEvent", value);
    }

    /// <summary>Creates the banners. The plain one is loaded at once, and the others when their buttons are pressed.</summary>
    void PrepareBanners()
    {
        // Each old banner is hidden and taken off the list of native views before its entry is
        // dropped. Clearing the dictionary alone would leave them on that list with nothing here
        // able to hide them.
        foreach (var old in banners.Values) old.Destroy();
        banners.Clear();
        // Banner returns what it created, so this one can be loaded in the same statement.
        Banner("", OstrixDravBannerSize.Standard, NativeBottom | NativeHorizontalCenter).LoadAd();
        Banner("standard", OstrixDravBannerSize.Standard, NativeBottom | NativeHorizontalCenter);
        Banner("large", OstrixDravBannerSize.Large, NativeLeft | NativeHorizontalCenter);
        Banner("IAB", OstrixDravBannerSize.IABMediumRectangle, NativeRight | NativeVerticalCenter);
        Banner("smart", OstrixDravBannerSize.Smart, NativeBottom | NativeHorizontalCenter);
        Banner("adaptive", OstrixDravBannerSize.Adaptive, NativeTop | NativeHorizontalCenter);
    }

    /// <summary>
    /// Creates a banner, files it under its name and attaches the reports, but requests no advert.
    /// A name used twice would replace the entry without destroying the earlier banner, which is
    /// why PrepareBanners empties the dictionary first.
    /// </summary>
    OstrixDravBannerAdView Banner(string name, OstrixDravBannerSize size, OstrixDravNativeAdPosition position)
    {
        var banner = banners[name] = new(size, position);
        banner.OnBannerAdLoadedEvent += _ => Event("OnBannerAdLoadedEvent");
        banner.OnBannerAdFailedToLoadEvent += (_, error) => Tell($"OnBannerAdFailedToLoadEvent event received, error: {error?.Message}");
        banner.OnBannerAdOpenedEvent += _ => Event("OnBannerAdOpenedEvent");
        banner.OnBannerAdClosedEvent += _ => Event("OnBannerAdClosedEvent");
        banner.OnBannerAdPayRevenueEvent += (_, value) => Revenue("OnBannerAdPayRevenueEvent", value);
        return banner;
    }

    public void ShowBannerAds(string type)
    {
        // The plain banner is already loaded by PrepareBanners, so the empty name is turned away
        // here. An unknown name, or a press before preparation, is ignored.
        if (type != "" && banners.TryGetValue(type, out var banner)) banner.LoadAd();
    }

    void HideAllBannerAdsV2()
    {
        // Hide also raises the closed event, so one press reports a closing for every banner, even
        // one that was not showing.
        foreach (var banner in banners.Values) banner.Hide();
    }

    void PrepareNatives()
    {
        // The division comes before the multiplication, so the height is a whole multiple of five.
        // A screen 1080 wide gives a width of 756, a height of 126 * 5 = 630 and a left edge of
        // (1080 - 756) / 2 = 162.
        int width = Screen.Width * 7 / 10, height = width / 6 * 5, x = (Screen.Width - width) / 2;
        nativeAdViewTop = Native(new(x, 0, width, height));
        // Subtracting the height puts the lower edge of the view on the bottom of the screen.
        nativeAdViewBottom = Native(new(x, Screen.Height - height, width, height));
    }

    /// <summary>
    /// Gives a view its background and its handlers. Loading is left to ShowNativeAd.
    /// </summary>
    OstrixDravNativeAdView Native(OstrixDravNativeAdView view)
    {
        view.backgroundColor = new(0.5f, 0.5f, 0.5f);
        view.OnAdLoadedEvent += _ =>
        {
            Event("OnNativeAdLoadedEvent");
            // A native advert appears only from here, once it has loaded. ShowNativeAd merely
            // requests it.
            view.Show();
        };
        view.OnAdFailedToLoadEvent += (_, error) => Failure("OnNativeAdFailedToLoadEvent", error);
        view.OnAdPayRevenueEvent += (_, value) => Revenue("OnNativeAdPayRevenueEvent", value);
        return view;
    }

    public void ShowNativeAd(string placement)
    {
        // The two placement names only choose the view and are not passed on. Another name does
        // nothing.
        if (placement == Top) nativeAdViewTop.LoadAd();
        else if (placement == Lower) nativeAdViewBottom.LoadAd();
    }

    void HideAllNativeAds()
    {
        nativeAdViewTop.Hide();
        nativeAdViewBottom.Hide();
    }

    void ShowAppOpenAds()
    {
        // A press before the advert has loaded is ignored without a message.
        if (OstrixDravAppOpenAd.GetInstance.IsLoaded()) OstrixDravAppOpenAd.GetInstance.ShowAd(appOpenAdPlacement.Value, "");
    }

    void ShowUmpForExistingUser()
    {
        // Without a configuration the user's geography is unknown, so the form cannot be decided
        // on.
        if (OstrixDravQorCallback.configuration is not { } configuration) return;
        Tell($"ShowUmpForExistingUser, purposeConsents {OstrixDravQor.GetIABTCFString(Purposes)}");
        // The form is shown only for this geography. For another one its value is printed instead.
        if (configuration.ConsentFlowUserGeography == Gdpr) OstrixDravQor.ShowUmpForExistingUser();
        else Tell($"ShowUmpForExistingUser fail, {configuration.ConsentFlowUserGeography}");
    }
}

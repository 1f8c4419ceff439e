/*
 * Shows one of two canvases: a setup page for the key and region until the services are started,
 * and afterwards a menu that leads to the other demo scenes. The choice is made in Build from a
 * State that outlives the panel. SaveConfig fills the key and region, Initialize reads them and
 * starts the services, and Functions loads this same scene again so that Build comes to the menu.
 * Leaving the game goes through AskToExit, from the button or the back key.
 */
namespace Trovano;

/// <summary>The menu of the publisher's demo scenes. It starts the services, which is done only once.</summary>
public sealed class OstrixDemo : SdkPanel
{
    sealed class State
    {
        /// <summary>
        /// Initialized is set by Initialize. FunctionAvailable follows at the next Build, so it
        /// also tells OnUpdate that the menu is on screen.
        /// </summary>
        public bool Initialized, FunctionAvailable;

        /// <summary>The key for the services. It is kept only in memory, because a computer has no protected storage for it.</summary>
        public string AppKey = "";
    }

    static readonly PerGame<State> state = new(static () => new());

    TextField appKey = null!, regionCode = null!, onlineKey = null!;

    protected override string? Home => null;

    [Template("Scenes/OstrixDemo")]
    static GameObject BuildScene() => SceneOf<OstrixDemo>();

    protected override void Build()
    {
        // Starting the services does not swap the canvas at once. The menu appears when the scene
        // is built again.
        if (state.Value.Initialized) state.Value.FunctionAvailable = true;
        if (state.Value.FunctionAvailable) Menu();
        else StartCanvas();
    }

    void StartCanvas()
    {
        // A configured key replaces the remembered one. A null or empty parameter fails the
        // pattern and leaves it as it was.
        if (OstrixDravUtils.getConfigParameter("game_key") is { Length: > 0 } key) state.Value.AppKey = key;
        // The region is kept in the preferences and not in State, so Initialize reads it from
        // there.
        if (OstrixDravUtils.getConfigParameter("regionCode") is { Length: > 0 } region) Preferences.SetText("RegionCode", region);
        appKey = Field("App key", state.Value.AppKey);
        regionCode = Field("Region", Preferences.GetText("RegionCode"));
        Button("SaveConfig", SaveConfig);
        Button("Initialize", Initialize);
        Button("InitializeWithUserPrivateInfoUI", AskThenInitialize);
        Button("Functions", Functions);
    }

    /// <summary>
    /// Edits in the two fields count only after this, because Initialize reads the stored values
    /// and not the fields.
    /// </summary>
    void SaveConfig()
    {
        state.Value.AppKey = appKey.Value;
        Preferences.SetText("RegionCode", regionCode.Value);
        Say($"regionCode: {regionCode.Value}");
    }

    bool MayInitialize()
    {
        // Being started already is tested first, so a second attempt gets that message even if the
        // key is empty. Null means that nothing stands in the way.
        string? trouble = state.Value.Initialized ? "Ostrix Sdk has been initialized" : state.Value.AppKey == "" ? "Ostrix AppKey can not be empty" : null;
        if (trouble is not null) Warn(trouble, "Warning", "Ok");
        return trouble is null;
    }

    /// <summary>
    /// Reached directly from its button, or from the alert in AskThenInitialize.
    /// </summary>
    public void Initialize()
    {
        string region = Preferences.GetText("RegionCode");
        Say($"regionCode: {region}");
        // Checked here as well as before the alert, because the services may have been started
        // while the alert was open.
        if (!MayInitialize()) return;
        OstrixDravSDK.InitWithConfig(new() { appKey = state.Value.AppKey, regionCode = region });
        OstrixDravUtils.SetTagForUnderAgeOfConsent(false);
        OstrixDravUtils.SetUserConsent(true);
        OstrixDravUtils.SetDoNotSell(false);
        // Set only after the calls above have returned. If one of them throws, the services still
        // count as not started and the button can be tried again.
        state.Value.Initialized = true;
    }

    void AskThenInitialize()
    {
        // The check comes first, so the privacy alert is not shown when the start would be refused
        // anyway.
        if (MayInitialize()) OstrixPackage.ShowAlert("Privacy", OstrixDravUtils.getPolicyLink(), _ => Initialize(), "Ok");
    }

    void Functions()
    {
        if (!state.Value.Initialized) Warn("Ostrix Sdk has not been initialized", "Warning", "Ok");
        else Scene.Load("OstrixDemo");
    }

    void Menu()
    {
        Button("账户/防沉迷功能", static () => Scene.Load("AccountScene"));
        Button("商品支付功能", static () => Scene.Load("PayScene"));
        Button("统计功能", static () => Scene.Load("AnalyticsScene"));
        Button("其他功能/浏览器,激活码,存储", static () => Scene.Load("VerifyScene"));
        Button("获取SDK版本号", TellAll);
        onlineKey = Field("onlineKey");
        Button("获取在线打印在线参数", TellParameters);
        Button("Replay", static () => Scene.Load("ReplayDemoScene"));
        Button("退出", AskToExit);
    }

    public override void OnUpdate()
    {
        // The back key asks to leave only in the menu, and does nothing here on the setup page.
        if (state.Value.FunctionAvailable && Input.BackPressed) AskToExit();
    }

    void TellAll()
    {
        Say($">>> getSDKVersion sdkVersion: {OstrixDravUtils.getSDKVersion()}");
        Say($">>> policyLink : {OstrixDravUtils.getPolicyLink()}");
        Say($">>> termsLink : {OstrixDravUtils.getTermsLink()}");
        Say($">>> childPrivacyLink : {OstrixDravUtils.getChildPrivacyLink()}");
        Say($">>> getDeviceId : {OstrixDravUtils.getDeviceId()}");
        Say($">>> userId : {OstrixDravUtils.getUserId()}");
        Say($">>> countryCode : {OstrixDravUtils.getCountryCode()}");
        Say($">>> userConsent : {OstrixDravUtils.GetUserConsent()}");
        Say($">>> doNotSell : {OstrixDravUtils.GetDoNotSell()}");
        Say($">>> tagForUnderAgeOfConsent : {OstrixDravUtils.GetTagForUnderAgeOfConsent()}");
        Say($">>> publishChannelCode : {OstrixDravUtils.GetPublishChannelCode()}");
    }

    void TellParameters()
    {
        const string splash = "Platform_SplashAdsSwitch";
        // The same switch is read once as text and once as a truth value, to show both ways of
        // asking.
        Say($"OstrixOnlineParam SplashAdsSwitch: {OstrixDravUtils.StringParams(splash, "on")}");
        Say($"OstrixOnlineParam SplashAdsSwitch: {OstrixDravUtils.BoolParams(splash, false)}");
        // The fixed switch above is printed in any case. Only the lookup of the typed key needs
        // text in the field.
        if (onlineKey.Value == "")
        {
            Say("请输入onlineKey");
            Warn("请输入onlineKey");
            return;
        }
        Say($"onlineKey:{onlineKey.Value}");
        Say($"StringParams value:{OstrixDravUtils.StringParams(onlineKey.Value, "")}");
    }

    void AskToExit()
    {
        // The delegate is set before exit is called, because the answer comes back through it.
        OstrixDravAccount.SetExitDelegate((how, answer) =>
        {
            // The answer goes through Secrets.Mask before it is printed.
            Say($"Quit game callback, msg = {Secrets.Mask(Json.Write(answer))}");
            // With another result the game goes on.
            if (how != OstrixDravConstants.AccountEvent.Success) return;
            Say("Quit game ...");
            Loop.Quit();
        });
        OstrixDravUtils.exit();
    }
}

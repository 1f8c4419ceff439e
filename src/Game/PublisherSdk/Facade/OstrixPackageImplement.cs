namespace Trovano;

/// <summary>Turns what the SDK says into what the game understands.</summary>
public static partial class OstrixPackageImplement
{
    /// <summary>Numbers that the SDK ends a cloud answer with.</summary>
    public const int RESULT_CODE_FAIL = 0, RESULT_CODE_SUCCESS = 1;

    static readonly PerGame<bool> mediationStarted = new(static () => false);
    static readonly PerGame<Action?> initCallback = new(static () => null);

    /// <summary>Ad mediation has said that it is ready.</summary>
    public static bool qorInited => mediationStarted.Value;

    internal static void InitSDK()
    {
        DelegateAll();
        OstrixDravSDK.InitWithConfig(new() { appKey = OstrixConstants.APP_KEY, regionCode = OstrixConstants.REGION_CODE });
        Log.Info($"OstrixSDKManager -> DeviceID = {OstrixDeviceID.GerDeviceID()}");
        InitializeReplay();
        SetDebugLog(IsDebugDevice());
        SetQORAdRevenue();
    }

    /// <summary>The publisher names the devices on which the game tells its makers more. Their own program always does.</summary>
    public static bool IsDebugDevice()
    {
        if (Application.IsForDevelopers) return true;
        string devices = OnlineParameter.GetTestDeviceData(), id = OstrixDeviceID.GerDeviceID();
        return devices.Length > 0 && id.Length > 0 && devices.Contains(id, StringComparison.Ordinal);
    }

    internal static void InitQorAdnStartGame(Action callback)
    {
        initCallback.Value = callback;
        InitQor();
        var pending = initCallback.Value;
        initCallback.Value = null;
        pending?.Invoke();
    }

    static void DelegateAll()
    {
        OstrixDravQorCallback.OnSdkInitializedEvent += OnQorInitializedEvent;
        OstrixDravPaymentDelegate.SetRequestProductsInfoDelegate(RequestProductsInfoDelegate);
        OstrixDravPaymentDelegate.SetPurchaseDelegate(PurchaseDelegate);
        OstrixDravPaymentDelegate.SetSendGoodsOverDelegate(SendGoodsOverDelegate);
        OstrixDravPaymentDelegate.SetGetPromotionProductDelegate(GetPromotionProductDelegate);
        OstrixDravPaymentDelegate.SetUpdateStorePromotionVisibilityDelegate(UpdateStorePromotionVisibilityDelegate);
        OstrixDravAccount.SetLoginDelegate(LoginDelegate);
        OstrixDravAccount.SetLogoutDelegate(LogoutDelegate);
        OstrixDravSocialSDK.OnShareResultEvent += OnShared;
        OstrixDravSocialSDK.OnAuthorizeResultEvent += OnAuthorized;
        OstrixDravSDK.setiCloudGetValueWithSourceDelegate(CloudGetDelegate);
        OstrixDravSDK.setiCloudSaveValueWithErrorDelegate(CloudSaveDelegate);
    }

    /// <param name="alertTime">Seconds since 1970.</param>
    public static void PushNotification(string notificationKey, int notificationId, long alertTime, string title, string msg) =>
        OstrixPushNotification.PushNotification(notificationKey, notificationId, alertTime, title, msg);

    public static void CancelNotification(string notificationKey, int notificationId) =>
        OstrixPushNotification.CancelNotification(notificationKey, notificationId);

    static void SetDebugLog(bool on) => Log.On = on;

    static void InitQor()
    {
        // The game asks for consent in its own dialog.
        var config = new OstrixAdBuildConfig { EnableUserPrivacyDialog = false };
        if (!OstrixLocalization.IsChinaChannel())
        {
            string group = OnlineParameter.FBAppHabrEnable() ? "control" : "test";
            Log.Info($"[AppHarbr]  control is enable appharbr,you are in {group} group: ");
            config.Extra["firebase_variant_id"] = group;
        }
        if (Preferences.GetInt("FirstInstallStart") < 1)
            Report.Step(ThinkingDataTutorialConstants.STEP_AGE_POP_UP);
        OstrixDravQor.SetAdBuildConfig(config);
        OstrixDravQor.InitializeQorSdk();
        OstrixDravQorCallback.SetAutoPauseGame(false);
    }

    static void OnQorInitializedEvent(bool success, OstrixDravAdError? error)
    {
        Log.Info($"OstrixPackageImplement OnQorInitializedEvent {success}");
        mediationStarted.Value = success;
        if (!success) return;
        InitializeInterstitialAds();
        InitializeRewardedAds();
        _ = GameAgeGateManager.Instance;
    }
}

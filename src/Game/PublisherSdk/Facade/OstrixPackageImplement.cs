/*
 * Starts the publisher's SDK and its ad mediation, and connects their answers to the game. InitSDK
 * attaches the handlers, starts the SDK and sets up recording and logging. InitQorAdnStartGame
 * starts the mediation separately, and its outcome arrives later or at once in
 * OnQorInitializedEvent. That handler sets the flag behind qorInited, without which adverts inside
 * the screens are refused, and then prepares the other adverts.
 */
namespace Trovano;

/// <summary>Translates between the SDK and the game.</summary>
public static partial class OstrixPackageImplement
{
    /// <summary>The results with which the SDK answers cloud requests.</summary>
    public const int RESULT_CODE_FAIL = 0, RESULT_CODE_SUCCESS = 1;

    static readonly PerGame<bool> mediationStarted = new(static () => false);
    static readonly PerGame<Action?> initCallback = new(static () => null);

    /// <summary>True once ad mediation is ready.</summary>
    public static bool qorInited => mediationStarted.Value;

    internal static void InitSDK()
    {
        // The handlers come first, so that no answer to the calls below can arrive before somebody
        // listens.
        DelegateAll();
        OstrixDravSDK.InitWithConfig(new() { appKey = OstrixConstants.APP_KEY, regionCode = OstrixConstants.REGION_CODE });
        Log.Info($"OstrixSDKManager -> DeviceID = {OstrixDeviceID.GerDeviceID()}");
        InitializeReplay();
        SetDebugLog(IsDebugDevice());
        SetQORAdRevenue();
    }

    /// <summary>True for a device on which the game reports more. The publisher lists them; the developers' own program always counts as one.</summary>
    public static bool IsDebugDevice()
    {
        if (Application.IsForDevelopers) return true;
        string devices = OnlineParameter.GetTestDeviceData(), id = OstrixDeviceID.GerDeviceID();
        // Every string contains the empty one, so without the check of its length an empty id
        // would count as listed. The comparison is ordinal, so capitals matter.
        return devices.Length > 0 && id.Length > 0 && devices.Contains(id, StringComparison.Ordinal);
    }

    internal static void InitQorAdnStartGame(Action callback)
    {
        // The callback does not wait for the mediation's answer: it runs when InitQor returns, and
        // qorInited may still be false then. The field is emptied before the call, so a callback
        // that starts this again keeps its new entry.
        initCallback.Value = callback;
        InitQor();
        var pending = initCallback.Value;
        initCallback.Value = null;
        pending?.Invoke();
    }

    /// <summary>
    /// Events gather their handlers, so running this twice would make OnShared and the other
    /// subscribed methods run twice for one answer. Call it once.
    /// </summary>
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
        // The game has its own dialog for consent.
        var config = new OstrixAdBuildConfig { EnableUserPrivacyDialog = false };
        if (!OstrixLocalization.IsChinaChannel())
        {
            // The group is both logged and sent with the advert configuration. It is "control"
            // when the online parameter is on and "test" when it is off; the China channel gets no
            // group.
            string group = OnlineParameter.FBAppHabrEnable() ? "control" : "test";
            Log.Info($"[AppHarbr]  control is enable appharbr,you are in {group} group: ");
            config.Extra["firebase_variant_id"] = group;
        }
        if (Preferences.GetInt("FirstInstallStart") < 1)
            Report.Step(ThinkingDataTutorialConstants.STEP_AGE_POP_UP);
        // The configuration has to be handed over before the start in the next line, which takes
        // no arguments of its own.
        OstrixDravQor.SetAdBuildConfig(config);
        OstrixDravQor.InitializeQorSdk();
        OstrixDravQorCallback.SetAutoPauseGame(false);
    }

    static void OnQorInitializedEvent(bool success, OstrixDravAdError? error)
    {
        Log.Info($"OstrixPackageImplement OnQorInitializedEvent {success}");
        // Written for failures too, so a failed start after a good one turns qorInited false
        // again. After a failure no adverts are prepared.
        mediationStarted.Value = success;
        if (!success) return;
        InitializeInterstitialAds();
        InitializeRewardedAds();
        // The value is thrown away; the line is here for the access to Instance itself.
        _ = GameAgeGateManager.Instance;
    }
}

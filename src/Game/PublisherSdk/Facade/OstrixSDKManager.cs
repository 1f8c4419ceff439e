namespace Trovano;

/// <summary>Starts the publisher's SDK as soon as that is allowed, and receives the messages that the phone sends on its own.</summary>
public sealed partial class OstrixSDKManager : OstrixSingleton<OstrixSDKManager>
{
    public event Action<string>? nativeCallback;

    public override void OnCreate()
    {
        base.OnCreate();
        if (Instance == this) OstrixLocalization.InitLocalization();
    }

    public override void OnStart()
    {
        if (Instance == this) Run(WaitForInsitSDK());
    }

    /// <summary>Where the law protects children, the SDK starts only after the player has told his age.</summary>
    Steps WaitForInsitSDK()
    {
        if (OstrixLocalization.IsGoogleChannel())
        {
            yield return Until(static () => GameAgeGateManager.alreadClickedAgePopup);
            _ = GameAgeGateManager.Instance;
            OstrixPackage.InitSDK();
            yield return Until(FirebaseSDKManager.IsRemoteConfigInitialized);
        }
        else
        {
            GameAgeGateManager.alreadClickedAgePopup = true;
            OstrixPackage.InitSDK();
        }
        OstrixPackage.InitQorSDK();
    }

    public void NativeMessageReceiver(string message) => nativeCallback?.Invoke(message);

    public static bool HasNetwork() => Application.NetworkReachable;

    /// <summary>The publisher's page with other games exists only in Chinese.</summary>
    public static bool SwitchOstrixGMG() => OstrixPackage.SwitchMoreGame() && OstrixLocalization.IsChineseSimplified();

    public static void ShowMoreGame() { }
}

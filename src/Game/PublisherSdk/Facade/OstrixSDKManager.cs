namespace Trovano;

/// <summary>Starts the publisher's SDK as soon as it may be started, and takes the texts that the phone sends by itself.</summary>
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

    /// <summary>Where children are protected, nothing of the SDK starts before the player has told an age.</summary>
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

    /// <summary>The publisher's own page of games exists in one language.</summary>
    public static bool SwitchOstrixGMG() => OstrixPackage.SwitchMoreGame() && OstrixLocalization.IsChineseSimplified();

    public static void ShowMoreGame() { }
}

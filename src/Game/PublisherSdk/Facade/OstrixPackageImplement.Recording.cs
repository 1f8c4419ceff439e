/*
 * Prepares the replay SDK and keeps its configuration for the game. InitSDK calls
 * InitializeReplay, which registers the handlers, builds the configuration and then starts the SDK
 * with it. Other code reads that configuration through ReplayConfig, which gives a default one
 * until then.
 */
using static Trovano.OstrixDravReplay;

namespace Trovano;

// The phone's screen recorder. It is set up once, and its answers are only logged.
public static partial class OstrixPackageImplement
{
    sealed class Recording
    {
        public bool IsInitialized;
        public OstrixReplayConfig Config = new();
    }

    static readonly PerGame<Recording> recording = new(static () => new());

    internal static OstrixReplayConfig ReplayConfig => recording.Value.Config;

    static void InitializeReplay()
    {
        // The handler below captures this object, so an answer marks the recording that asked for
        // it, without looking up the current one again.
        var now = recording.Value;
        if (now.IsInitialized) return;
        ReplayDelegate.SetInitializeDelegate((success, error) =>
        {
            Tell("InitializeDelegate", success, error);
            now.IsInitialized = true;
        });
        ReplayDelegate.SetStartRecordDelegate(static (success, error) => Tell("StartRecordDelegate", success, error));
        ReplayDelegate.SetStopRecordDelegate(static (success, error) => Tell("StopRecordDelegate", success, error));
        ReplayDelegate.SetShowRecordDelegate(static (success, error) => Tell("ShowRecordDelegate", success, error));
        // On the Google channel the online parameter is not even asked, and the Apple platform is
        // chosen. Below, a missing or empty hashtag gives way to DefaultHashTag.
        bool toDouyin = !OstrixLocalization.IsGoogleChannel() && OnlineParameter.GetIsDouYinShare();
        now.Config = new()
        {
            replayPlatform = toDouyin ? OstrixReplayPlatform.OstrixReplayPlatformDouyin : OstrixReplayPlatform.OstrixReplayPlatformApple,
            douyinConfig = new()
            {
                replayType = OstrixReplayType.OstrixReplayTypeAuto,
                hashTag = OnlineParameter.GetDYHash() is { Length: > 0 } own ? own : DefaultHashTag
            },
        };
        Initialize(now.Config);
    }

    static void Tell(string what, bool success, string error) => Log.Warning($"[ostrix-games-sdk] Handle the {what}, success:{success}, error:{error}");
}

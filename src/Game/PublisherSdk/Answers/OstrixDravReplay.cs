/*
 * Starts and stops screen recordings through the publisher's recorder and hands its answers back
 * to the game. The commands pass OstrixDravSDK.Receiver as the address for the answer, so
 * OstrixDravSDK.InitWithConfig has to run first. The answer reaches OstrixDravSDK as a text, and
 * from there ReplayDelegate.Callback gets its type and code. ReplayDelegate keeps one delegate for
 * a type, which should be set before the command is given.
 */
using System.Text.Json.Nodes;
using Publisher;

namespace Trovano;

/// <summary>Records the phone's screen.</summary>
public static class OstrixDravReplay
{
    internal const string DefaultHashTag = "#荒野骑行";

    public enum OstrixReplayPlatform { OstrixReplayPlatformApple, OstrixReplayPlatformDouyin }
    public enum OstrixReplaySharingType { OstrixReplaySharingTypeAuto, OstrixReplaySharingTypeManual }
    public enum OstrixReplayType { OstrixReplayTypeAuto, OstrixReplayTypeManual }

    /// <summary>Where recordings are shared, and under which title.</summary>
    public sealed class OstrixReplayConfig
    {
        public OstrixReplayPlatform replayPlatform;
        public OstrixReplaySharingType sharingType;
        public OstrixDouyinConfig douyinConfig = new();

        /// <summary>
        /// The enums travel as their numbers, Apple as 0 and Douyin as 1, so reordering their
        /// members changes what the recorder is told. The hash tag is sent as it stands, even when
        /// it is empty.
        /// </summary>
        public string toJson() => Json.Write(new JsonObject
        {
            ["replayPlatform"] = (int)replayPlatform,
            ["sharingType"] = (int)sharingType,
            ["douyinConfig"] = new JsonObject { ["replayType"] = (int)douyinConfig.replayType, ["hashTag"] = douyinConfig.hashTag },
        });
    }

    public sealed class OstrixDouyinConfig
    {
        public OstrixReplayType replayType;
        public string hashTag = "";
    }

    static Recorder Recorder => PublisherLink.Publisher.Recorder;

    public static bool IsSupport() => Publisher.Recorder.IsSupported;
    /// <summary>
    /// The config must not be null, as toJson is called on it without a check.
    /// </summary>
    public static void Initialize(OstrixReplayConfig config) => Recorder.Begin(config.toJson(), OstrixDravSDK.Receiver);
    public static void StartRecord() => Recorder.Start(OstrixDravSDK.Receiver);
    public static void StopRecord() => Recorder.Stop(OstrixDravSDK.Receiver);
    public static void ShowRecorder() => Recorder.Show(OstrixDravSDK.Receiver);

    /// <summary>Passes the recorder's answers on to the delegate that is registered for their kind.</summary>
    public static class ReplayDelegate
    {
        public const int OSTRIX_RESULT_TYPE_INIT = 5001,
            OSTRIX_RESULT_TYPE_START_RECORD = 5002,
            OSTRIX_RESULT_TYPE_STOP_RECORD = 5003,
            OSTRIX_RESULT_TYPE_SHOW_RECORD = 5004;

        public delegate void RecordDelegate(bool success, string error);

        static readonly PerGame<Dictionary<int, RecordDelegate?>> slots = new(static () => []);

        public static void SetInitializeDelegate(RecordDelegate? call) => slots.Value[OSTRIX_RESULT_TYPE_INIT] = call;
        public static void SetStartRecordDelegate(RecordDelegate? call) => slots.Value[OSTRIX_RESULT_TYPE_START_RECORD] = call;
        public static void SetStopRecordDelegate(RecordDelegate? call) => slots.Value[OSTRIX_RESULT_TYPE_STOP_RECORD] = call;
        public static void SetShowRecordDelegate(RecordDelegate? call) => slots.Value[OSTRIX_RESULT_TYPE_SHOW_RECORD] = call;

        public static void Reset() => slots.Value.Clear();

        /// <summary>
        /// A type without a delegate is ignored, which is why OstrixDravSDK can pass in answers of
        /// other kinds too. Only code 1 is success: type 5002 with code 0 calls the start delegate
        /// with false and the error text.
        /// </summary>
        internal static void Callback(int type, int code, string error) =>
            slots.Value.GetValueOrDefault(type)?.Invoke(code == 1, error);
    }
}

/*
 * Drives the screen recorder from four buttons and shows its condition in a status text. The first
 * Build calls InitializeReplay, which registers the delegates, chooses the settings and starts the
 * recorder; the initialize delegate then marks the shared State as answered. From that moment
 * OnUpdate rewrites the status text on each call. The buttons check support, recording and record
 * type first, and either refuse with a warning or pass the request on.
 */
using static Trovano.OstrixDravReplay;

namespace Trovano;

/// <summary>The screen recorder. A computer does not have the publisher's, and the scene says so.</summary>
public sealed class OstrixReplayDemo : SdkPanel
{
    const string Topic = "#荒野骑行";
    const string NoRecorder = "当前设备不支持录屏，请更换设备测试！", Busy = "正在录制中...", Free = "用户自由录制，使用悬浮窗";

    /// <summary>
    /// Kept outside the panel, so reopening the scene finds the recorder's settings and start time
    /// again.
    /// </summary>
    sealed class State
    {
        public DateTime Started;
        public bool Initialized, InitStatus;
        public OstrixReplayConfig? Config;
        public OstrixReplayType Type = OstrixReplayType.OstrixReplayTypeAuto;
    }

    static readonly PerGame<State> state = new(static () => new());
    static State Now => state.Value;

    /// <summary>
    /// Created with the panel, placed by Build, and blank until OnUpdate first fills it.
    /// </summary>
    readonly Text status = Kit.Text("Status", "", Theme.Body, wraps: true).Get<Text>()!;

    [Template("Scenes/ReplayDemoScene")]
    static GameObject BuildScene() => SceneOf<OstrixReplayDemo>();

    protected override void Build()
    {
        // Skipped once the recorder has answered, so reopening the scene does not reset the chosen
        // type.
        if (!Now.Initialized) InitializeReplay();
        Show(status.Object, 170);
        Button("ChangeReplayType", ChangeReplayType);
        Button("StartRecord", StartRecord);
        Button("StopRecord", StopRecord);
        Button("ShowRecorder", ShowRecorder);
    }

    void InitializeReplay()
    {
        // The delegates are set before Initialize is called below, so that its answer finds them
        // in place.
        ReplayDelegate.SetInitializeDelegate((success, error) =>
        {
            // Initialized means only that an answer came, even a failure. InitStatus holds whether
            // it was a success.
            Tell("Initialize", success, error);
            (Now.Initialized, Now.InitStatus) = (true, success);
        });
        ReplayDelegate.SetStartRecordDelegate((success, error) =>
        {
            Tell("StartRecord", success, error);
            // A failed start leaves the earlier start time alone.
            if (success) Now.Started = Time.Calendar;
        });
        ReplayDelegate.SetStopRecordDelegate((success, error) => Tell("StopRecord", success, error));
        ReplayDelegate.SetShowRecordDelegate((success, error) => Tell("ShowRecord", success, error));
        // The same type is set here and in the configuration below, so the status text and the
        // recorder begin in agreement.
        Now.Type = OstrixReplayType.OstrixReplayTypeAuto;
        Now.Config = new()
        {
            replayPlatform = OstrixReplayPlatform.OstrixReplayPlatformDouyin, sharingType = OstrixReplaySharingType.OstrixReplaySharingTypeManual,
            douyinConfig = new() { replayType = OstrixReplayType.OstrixReplayTypeAuto, hashTag = Topic },
        };
        OstrixDravReplay.Initialize(Now.Config);

        void Tell(string what, bool success, string error) => Say($"Handle the {what}Delegate, success:{success}, error:{error}");
    }

    /// <summary>
    /// False while there is no configuration, because null does not equal the platform.
    /// </summary>
    bool IsApple => Now.Config?.replayPlatform == OstrixReplayPlatform.OstrixReplayPlatformApple;
    /// <summary>
    /// In manual type the user records with the floating window, so StartRecord and StopRecord
    /// refuse to act.
    /// </summary>
    bool IsFree => !IsApple && Now.Type == OstrixReplayType.OstrixReplayTypeManual;
    static string NameOf(OstrixReplayType type) => type == OstrixReplayType.OstrixReplayTypeManual ? "Manual" : "Auto";

    public override void OnUpdate()
    {
        base.OnUpdate();
        // Until the recorder has answered there is no status to show.
        if (!Now.Initialized) return;
        // Asked once per update, so the recording line and the time line cannot contradict each
        // other.
        bool records = OstrixDravReplay.IsRecording();
        // The cast drops the fraction, so 75.9 seconds show as 75s. Abs keeps the number positive
        // if the clock was set back after the start.
        status.Value = $"Initialize Status: {(Now.InitStatus ? "Success" : "Failure")}\nSupport: {IsSupport()}\nRecording: {records}\n"
            + $"{(records ? $"Recording Time: {(int)Math.Abs((Time.Calendar - Now.Started).TotalSeconds)}s" : "Recording Time?")}\nRecord Type: {NameOf(Now.Type)}";
    }

    static void Refuse(string why) => Warn(why, "提示", "确定");

    void ChangeReplayType()
    {
        // The Apple platform has no choice of type, so the stored type must stay unchanged.
        if (IsApple)
        {
            Refuse("Apple录屏不支持Type切换");
            return;
        }
        // The stored type changes first and is then handed to the recorder, so both hold the same
        // value.
        Now.Type = Now.Type == OstrixReplayType.OstrixReplayTypeAuto ? OstrixReplayType.OstrixReplayTypeManual : OstrixReplayType.OstrixReplayTypeAuto;
        OstrixDravReplay.SetType(Now.Type);
    }

    void StartRecord()
    {
        // Support is tested first, so a device without a recorder gets that reason whatever the
        // type is. Only when no refusal applies does the recorder start.
        if (!IsSupport()) Refuse(NoRecorder);
        else if (OstrixDravReplay.IsRecording()) Refuse(Busy);
        else if (IsFree) Refuse(Free);
        else OstrixDravReplay.StartRecord();
    }

    void StopRecord()
    {
        // A running recording is no obstacle here, unlike in StartRecord and ShowRecorder.
        if (!IsSupport()) Refuse(NoRecorder);
        else if (IsFree) Refuse(Free);
        else OstrixDravReplay.StopRecord();
    }

    void ShowRecorder()
    {
        // The recorder's page opens only with support, with no recording running, and when sharing
        // is not automatic, since automatic sharing follows the recording by itself.
        if (!IsSupport()) Refuse(NoRecorder);
        else if (OstrixDravReplay.IsRecording()) Refuse(Busy);
        else if (Now.Config?.sharingType == OstrixReplaySharingType.OstrixReplaySharingTypeAuto) Refuse("录制完成后将自动分享!");
        else OstrixDravReplay.ShowRecorder();
    }
}

using static Engine.Anchor;

namespace Trovano;

/// <summary>
/// A switch at the start of a ride. If the player turns it on the publisher records the screen until the ride ends. Without a recorder the switch is
/// never shown.
/// </summary>
public sealed class RecordVideoManager : Singleton<RecordVideoManager>
{
    const int FewestAnimals = 2;

    Toggle? toggle;

    /// <summary>The switch itself. The player decides anew before each ride.</summary>
    public GameObject? RecordVideoButton { get; set; }

    GameObject? recordVideoThumbnail;

    [Template("Ostrix/Prefabs/UI/RecordVideoButton")]
    static GameObject BuildButton() => Kit.Panel("RecordVideoButton", Look.Glass).At(TopLeft, 24, -120, 196, 74).Hidden().With(
        Kit.Icon("Icon", "camera", 58).At(Left, 12), Kit.Toggle("Record").At(Right, -8));

    [Template("Ostrix/Prefabs/UI/RecordVideoThumbnail")]
    static GameObject BuildThumbnail() => Kit.Box("RecordVideoThumbnail").Hidden();

    public override void OnStart()
    {
        RecordVideoButton = GamePrefabsLoader.LoadUiPrefabs("RecordVideoButton");
        recordVideoThumbnail = GamePrefabsLoader.LoadUiPrefabs("RecordVideoThumbnail");
        toggle = RecordVideoButton?.GetInChildren<Toggle>(hidden: true);
    }

    public static bool SupportRecorderVideo() => OstrixPackage.IsCaptureSupported();

    public void ShowRecordVideoButton(bool bIsShow)
    {
        if (SupportRecorderVideo() && ZooManager.Instance.AnimalCountTotal_AlreadyGet() >= FewestAnimals) RecordVideoButton.Live?.On = bIsShow;
    }

    /// <summary>Starts recording. A player who is not signed in has to do that first.</summary>
    public void StartRecordVideo()
    {
        if (toggle is not { Alive: true, On: true }) return;
        if (LoginManager.Instance.IsLogin()) StartScreenRecorder();
        else LoginManager.Instance.Login((result, _) =>
        {
            if (result == OstrixPackage.ResultCode.Success) StartScreenRecorder();
        });
    }

    public void StartScreenRecorder()
    {
        if (SupportRecorderVideo())
        {
            // The recorder briefly takes the focus from the game, which must not pause because of that.
            GamePauseManager.Instance.IgnorePause(1);
            OstrixPackage.BeginRecordVideo();
            return;
        }
        OstrixEventManager.Instance.PostNotify(OstrixEventKey.GAME_PAUSE);
        OstrixDialogUI.ShowDialog("", Texts.Get("NotSupportGoogleRecorderWindowTitle"), null, Texts.Get("AdWarrningMessageWindowMsgConfirm"));
    }

    public void StopScreenRecorder()
    {
        if (toggle is not { Alive: true, On: true }) return;
        OstrixPackage.StopRecordVideo();
        toggle.On = false;
    }

    public static void ShowScreenRecorder() => OstrixPackage.ShowRecordVideo();

    /// <summary>Does nothing, because the publisher shows its recordings itself.</summary>
    public void ShowRecordVideoThumbnail(bool bIsShow) { }
}

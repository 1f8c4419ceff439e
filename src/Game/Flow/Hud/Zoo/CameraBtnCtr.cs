using static Engine.Anchor;

namespace Trovano;

/// <summary>The button that brings the view back from the bow of a long airship.</summary>
public sealed class CameraBtnCtr : Component
{
    [Template("Ostrix/Prefabs/UI/InitCameraPosBtn")]
    static GameObject Build()
    {
        var button = Kit.RoundButton("InitCameraPosBtn", Hue.Pale, "home", 84).At(BottomRight, -22).AboveTheBar(26);
        return button.OnClick(button.Add<CameraBtnCtr>(), static b => b.OnInitCameraPosClick());
    }

    public void OnInitCameraPosClick()
    {
        CameraController.Instance.InitCameraPos();
        Report.Event(ThinkingDataBackConstants.EVENT_BACK, (ThinkingDataBackConstants.PK_GO_BACK, 1));
    }
}

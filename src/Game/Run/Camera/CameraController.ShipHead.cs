namespace Trovano;

// On a long airship a button leads back from its bow.
public sealed partial class CameraController
{
    const float AtTheHead = 0.01f, MetresPerSecond = 300;

    public float CameraShipHeadPosz = -60, CameraShowBtnLimit = 100;

    GameObject? shipHeadButton;
    Routine? returning;

    static bool IsInZoo => GM.Instance.gameState == GameState.Zoo;
    float FromTheHead => CameraTargetZoo.Instance.LocalPosition.Z - CameraShipHeadPosz;

    public void RefreshInitCameraBtn()
    {
        bool wanted = IsInZoo && ZooAirshipManager.Instance.GetAirship() is not null && FromTheHead > CameraShowBtnLimit;
        if (wanted) shipHeadButton ??= GamePrefabsLoader.LoadUiPrefabs("InitCameraPosBtn", UIController.Instance.zoo?.barBot);
        shipHeadButton?.On = wanted;
    }

    public void InitCameraPos()
    {
        if (!IsInZoo) return;
        returning?.Stop();
        returning = Run(ReturnToTheHead());
    }

    Steps ReturnToTheHead()
    {
        // In the frame of the press its touch still counts, though the finger is lifted.
        while (FromTheHead > AtTheHead && !(Input.TouchCount > 0 && Input.Touch(0).IsDown))
        {
            var eye = CameraTargetZoo.Instance;
            eye.LocalPosition -= new Vector3(0, 0, MetresPerSecond * Time.Step);
            yield return NextFrame;
        }
    }
}

namespace Trovano;

// What flies in front of the camera while the player looks at the zoo.
public sealed partial class ThemeManager
{
    /// <summary>True once this stay in the zoo has got its effect.</summary>
    public bool zooInitTheme;

    public GameObject? shipCameraEffect;

    public override void OnUpdate()
    {
        if (GM.Instance.gameState != GameState.Zoo) ClearZooTheme();
        else if (!zooInitTheme) DressTheAirship();
    }

    void ClearZooTheme()
    {
        zooInitTheme = false;
        if (shipCameraEffect is null) return;
        shipCameraEffect.Live?.Destroy();
        shipCameraEffect = null;
    }

    void DressTheAirship()
    {
        ClearZooTheme();
        if (onlineData.shipRibbonEffect)
        {
            if (ZooAirshipManager.Instance.GetAirship() is not { currentState: ZooAirshipState.INTERACTABLE } ship) return;
            var worn =
                Draw(activeZooThemes, static theme => theme.priority, static _ => true)?.shipConfigs.Find(config => config.airshipType == ship.airshipType);
            shipCameraEffect = worn?.cameraEffect?.Copy(parent: CameraController.Instance.mainCamera?.Object);
        }
        zooInitTheme = true;
    }
}

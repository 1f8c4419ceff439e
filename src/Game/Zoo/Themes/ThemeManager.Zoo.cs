namespace Trovano;

// What flies before the camera while the zoo is looked at.
public sealed partial class ThemeManager
{
    /// <summary>Whether this stay in the zoo has had its effect.</summary>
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
            var worn = Draw(activeZooThemes, static theme => theme.priority, static _ => true)?.shipConfigs.Find(config => config.airshipType == ship.airshipType);
            shipCameraEffect = worn?.cameraEffect?.Copy(parent: CameraController.Instance.Object);
        }
        zooInitTheme = true;
    }
}

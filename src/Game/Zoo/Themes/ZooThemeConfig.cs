namespace Trovano;

/// <summary>What flies in front of the camera while the player looks at an airship: ribbons, snow, confetti.</summary>
public sealed class ZooThemeConfig
{
    public int priority;
    public List<ShipConfig> shipConfigs = [];
}

public sealed class ShipConfig
{
    public ZooAirshipType airshipType;
    public GameObject? cameraEffect;
}

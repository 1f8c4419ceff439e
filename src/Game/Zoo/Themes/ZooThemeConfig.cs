namespace Trovano;

/// <summary>What flies before the camera while an airship is looked at: ribbons, snow, confetti.</summary>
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

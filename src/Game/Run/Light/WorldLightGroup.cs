namespace Trovano;

/// <summary>The light of one place and all that is shown with it. Each world has its area; the zoo has none, but a group for each airship.</summary>
public sealed class WorldLightGroup : Component
{
    public Area area = Area.None;
    public ZooAirshipType airshipType;
    public WorldLight? normal;

    public WorldLight? activeLight { get; private set; }
    public bool IsActive => activeLight is not null;

    public void TurnOn()
    {
        TurnOff(lightOnly: false);
        if (normal.Live is not { } light)
        {
            Log.Error("No Target Light Found");
            return;
        }
        light.Object.On = true;
        light.TurnOn();
        activeLight = light;
        Object.On = true;
    }

    public void TurnOff(bool lightOnly)
    {
        normal.Live?.Object.On = false;
        activeLight = null;
        if (!lightOnly) Object.On = false;
    }
}

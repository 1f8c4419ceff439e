namespace Trovano;

/// <summary>Switches the light and the sky from place to place.</summary>
public sealed class WorldLightController : Singleton<WorldLightController>
{
    public GameObject? zooMainLight;

    /// <summary>None is the sky of the zoo.</summary>
    public void SwitchLights(Area area) => Environment.Current = Lighting.Of(area == Area.None ? "Airship" : area == Area.greatwall ? "GreatWall" : char.ToUpperInvariant(area.ToString()[0]) + area.ToString()[1..]);
}

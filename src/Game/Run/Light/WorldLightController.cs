namespace Trovano;

/// <summary>Switches the light and the sky when the place changes. Festivals bring lights of their own.</summary>
public sealed class WorldLightController : Singleton<WorldLightController>
{
    public Lighting defaultSkybox = Lighting.Of("Savannah");
    public Colour defaultFogColour = Lighting.Of("Savannah").Fog;
    public GameObject? zooMainLight;

    public readonly List<WorldLightGroup> worldLightGroups = [];
    readonly List<CustomLightPair> customLights = [];

    WorldLight? activeLight;
    public WorldLight? ActiveWorldLight => activeLight.Live;

    readonly record struct CustomLightPair(string id, WorldLight light);

    [Template("Scene/WorldLightController")]
    static GameObject Build()
    {
        var root = new GameObject("WorldLightController");
        var lights = root.Add(new GameObject("SKY_AND_LIGHTS"));
        lights.Add(new GameObject("CUSTOM_LIGHTS"));
        var controller = root.Add<WorldLightController>();
        foreach (var area in Enum.GetValues<Area>())
            if (area is not (Area.None or Area.Tutorial)) Add(area, ZooAirshipType.REGULAR, NameOf(area));
        controller.zooMainLight = Add(Area.None, ZooAirshipType.REGULAR, "Airship").normal!.Object;
        Add(Area.None, ZooAirshipType.SPACE, "AirshipSpace");
        Add(Area.None, ZooAirshipType.OCEAN, "AirshipOcean");
        return root;

        WorldLightGroup Add(Area area, ZooAirshipType ship, string set)
        {
            var place = lights.Add(new GameObject(set) { On = false });
            var light = place.Add(new GameObject("light")).Add<WorldLight>(l => l.skybox = Lighting.Of(set));
            var group = place.Add<WorldLightGroup>(g => (g.area, g.airshipType, g.normal) = (area, ship, light));
            controller.worldLightGroups.Add(group);
            return group;
        }
    }

    static string NameOf(Area area) => area == Area.greatwall ? "GreatWall" : char.ToUpperInvariant(area.ToString()[0]) + area.ToString()[1..];

    /// <summary>Area.None means the zoo on the airship that is loaded. The first lesson takes place under the savannah's sky.</summary>
    public void SwitchLights(Area area)
    {
        TurnOffLights(lightOnly: false);
        if (area == Area.Tutorial) area = Area.Savannah;
        var ship = ZooAirshipManager.Instance.lastAirshipLoaded;
        var group = worldLightGroups.Find(g => g.Alive && g.area == area && (area != Area.None || g.airshipType == ship));
        group?.TurnOn();
        activeLight = group?.activeLight;
    }

    public void TurnOffLights(bool lightOnly)
    {
        foreach (var group in worldLightGroups)
            group.Live?.TurnOff(lightOnly);
        foreach (var custom in customLights)
            custom.light.Live?.Object.On = false;
        activeLight = null;
    }

    public bool HasCustomLight(string id) => customLights.Exists(custom => custom.id == id);

    /// <param name="fullReplace">Also hides everything else that belongs to the usual light of the place.</param>
    public void SwitchLightsCustom(string id, GameObject? lightPrefab, bool fullReplace)
    {
        TurnOffLights(lightOnly: !fullReplace);
        if (!HasCustomLight(id))
        {
            if (lightPrefab?.Copy(parent: Object.Find("SKY_AND_LIGHTS/CUSTOM_LIGHTS")).Get<WorldLight>() is not { } made) return;
            customLights.Add(new(id, made));
        }
        var light = customLights.Find(custom => custom.id == id).light;
        light.Object.On = true;
        light.TurnOn();
        activeLight = light;
    }

    /// <summary>
    /// Copies a festival's snow, leaves or lanterns into a place, where they are seen for as long as it is lit. Null if there is no such
    /// place.
    /// </summary>
    public GameObject? SetSceneEffect(Area area, GameObject? particleSystem) =>
        GetWorldLightGroup(area) is { } place ? particleSystem?.Copy(parent: place.Object) : null;

    /// <summary>A loop, because this is called in every frame of a ride and must not allocate memory.</summary>
    public WorldLightGroup? GetWorldLightGroup(Area area)
    {
        foreach (var group in worldLightGroups)
            if (group.Alive && group.area == area) return group;
        return null;
    }
}

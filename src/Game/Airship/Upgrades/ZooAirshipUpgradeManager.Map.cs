using static Trovano.TutorialTextBox.TutorialKeys;

namespace Trovano;

// The map of the current airship. It exists only while it is shown.
public sealed partial class ZooAirshipUpgradeManager
{
    ZooAirshipUpgradeMapBase? activeUpgradeMap;

    public ZooAirshipUpgradeMapBase? ActiveUpgradeMap => activeUpgradeMap.Live;

    /// <summary>False while the map is hidden behind the shop.</summary>
    public bool IsMapOpen => activeUpgradeMap is { Alive: true, Object.Shown: true };

    public T? GetActiveUpgradeMapTyped<T>() where T : ZooAirshipUpgradeMapBase => ActiveUpgradeMap as T;

    public void ShowUpgradeMap()
    {
        LoadUpgradeMap()?.Object.On = true;
    }

    public void HideUpgradeMap()
    {
        ActiveUpgradeMap?.Object.Destroy();
        activeUpgradeMap = null;
    }

    public void ScrollToArea(Area area) => ActiveUpgradeMap?.ScrollToArea(area);

    public ZooAirshipUpgradeMapBase? LoadUpgradeMap()
    {
        var type = ZooAirshipManager.Instance.lastAirshipLoaded;
        if (ActiveUpgradeMap is { } open && open.airshipOwnerType == type) return open;
        HideUpgradeMap();
        string name = type switch { ZooAirshipType.OCEAN => "UpgradeMapOcean", ZooAirshipType.SPACE => "UpgradeMapSpace", _ => "UpgradeMapRegular" };
        if (Resources.Build("UpgradeMaps/" + name) is not { } built)
        {
            Log.Error("Map prefab missing!!!");
            return null;
        }
        if (built.Get<ZooAirshipUpgradeMapBase>() is not { } map || map.airshipOwnerType != type) return null;
        activeUpgradeMap = map;
        var screen = UIController.Instance.zoo.Live;
        map.Initialise(screen);
        (screen?.upgradeMapRoot ?? UIController.Instance.Object).Add(built);
        if (type == ZooAirshipType.REGULAR) ExplainMap();
        built.On = true;
        map.RefreshMap();
        return map;
    }

    /// <summary>When the guide has sent the player to the map, it goes on here.</summary>
    static void ExplainMap()
    {
        // This text would cover the levels on the map.
        TutorialTextBox.Hide(CatchMoreAnimals);
        TutorialTextBox.Hide(OpenMap, MapUpgrade);
        TutorialTextBox.Hide(OpenMap2, MapUpgrade2);
    }
}

using static Trovano.TutorialTextBox.TutorialKeys;

namespace Trovano;

// The map of the airship on screen. It exists only while it is shown.
public sealed partial class ZooAirshipUpgradeManager
{
    ZooAirshipUpgradeMapBase? activeUpgradeMap;

    public ZooAirshipUpgradeMapBase? ActiveUpgradeMap => activeUpgradeMap.Live;

    /// <summary>While the shop lies over it, the map waits behind it.</summary>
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

    /// <summary>Who was sent to the map is told there what to do.</summary>
    static void ExplainMap()
    {
        // It would lie over the way that the airship takes.
        TutorialTextBox.Hide(CatchMoreAnimals);
        TutorialTextBox.Hide(OpenMap, MapUpgrade);
        TutorialTextBox.Hide(OpenMap2, MapUpgrade);
    }
}

namespace Trovano;

/// <summary>Loads one airship at a time, knows which of them the player may enter, and leads a cruise from one to the next.</summary>
public sealed partial class ZooAirshipManager : Singleton<ZooAirshipManager>
{
    /// <summary>The parent of the airship.</summary>
    public GameObject? airshipAnchor;

    public ZooAirshipType lastAirshipLoaded = ZooAirshipType.REGULAR;
    public ContentDownloadStatus missingBundleStatus = ContentDownloadStatus.complete;

    readonly HashSet<ZooAirshipType> flown = [];

    /// <summary>How many airships the player has visited since the game was started.</summary>
    [Reported] static int Airships => Existing?.flown.Count ?? 0;

    ZooAirshipBase? activeZooAirship;

    static bool IsInZoo => GM.Instance.gameState is GameState.Zoo or GameState.Transitioning;

    /// <summary>The current airship. Null during a run, even if it isn't unloaded yet.</summary>
    public ZooAirshipBase? GetAirship() => IsInZoo ? activeZooAirship.Live : null;

    /// <summary>True if the player can use the airship: it isn't travelling or being upgraded, and no run is starting.</summary>
    public bool IsAtRest => GM.Instance.gameState == GameState.Zoo && GetAirship() is { currentState: ZooAirshipState.INTERACTABLE };

    public T? GetAirship<T>() where T : ZooAirshipBase => activeZooAirship.Live as T;
    public bool IsAirshipLoaded() => activeZooAirship is { Alive: true, currentState: not ZooAirshipState.UNLOADED };
    public ZooAirshipType GetLastAirshipType() => lastAirshipLoaded;

    public ZooAirshipBase? LoadAirship(ZooTransitionReason reason) => LoadAirship(lastAirshipLoaded, reason);

    /// <summary>
    /// Returns the airship if one is loaded already. If this loads a new one it returns null; get that one with <see cref="GetAirship()"/>.
    /// </summary>
    public ZooAirshipBase? LoadAirship(ZooAirshipType airshipType, ZooTransitionReason reason)
    {
        if (activeZooAirship.Alive) return activeZooAirship;
        lastAirshipLoaded = airshipType;
        Load(airshipType, reason);
        if (activeZooAirship is ZooAirshipRegular) DecorationManager.Instance.UpdateCurrentEquipedDecorationShip();
        return null;
    }

    /// <summary>Prepares the animals of an airship, a few in each frame. Without this, loading the airship would take one very long frame.</summary>
    public Steps GetReadyFor(ZooAirshipType type)
    {
        var species = ZooAirshipUpgradeManager.Instance.GetUpgradeController(type) is not { } controller ? [] : controller.areaUnlockOrder
            .Where(controller.IsAreaUnlocked).SelectMany(static area => AnimalManager.Instance.SpeciesOf(area)).ToArray();
        var atHome = Array.ConvertAll(species, static one => ZooEnclosureSection.AtHome(one.genusName)).OfType<AnimalVariantMetaBase>().ToArray();
        foreach (var animal in atHome)
        {
            AnimalLook.Prepare(animal.genusName.Name, animal.id);
            if (Loop.IsLate) yield return NextFrame;
        }
        foreach (var animal in atHome)
        {
            AnimalSpawner.Instance.LoadAnimalPrefab(animal);
            if (Loop.IsLate) yield return NextFrame;
        }
        Resources.Template("ZooAirship/" + TemplateName(type));
        if (Loop.IsLate) yield return NextFrame;
    }

    void Load(ZooAirshipType airshipType, ZooTransitionReason reason)
    {
        string name = TemplateName(airshipType);
        if (name == "")
        {
            Log.Error("No airship name for type");
            return;
        }
        if (Resources.Template("ZooAirship/" + name) is not { } template)
        {
            Log.Error("Unable to load airship");
            return;
        }
        var ship = template.Copy(parent: airshipAnchor).Get<ZooAirshipBase>();
        if (ship is null)
        {
            Log.Error("Cannot Instantiate Airship");
            return;
        }
        activeZooAirship = ship;
        flown.Add(airshipType);
        ship.LocalPosition = Vector3.Zero;
        ship.OnAirshipLoaded(reason);
    }

    static string TemplateName(ZooAirshipType airshipType)
    {
        string name = airshipType switch
        {
            ZooAirshipType.REGULAR => "ZooAirshipRegular",
            ZooAirshipType.SPACE => "ZooAirshipSpace",
            ZooAirshipType.OCEAN => "ZooAirshipOcean",
            _ => "",
        };
        return name != "" && npsManager.Instance.IsActive ? "nps" + name : name;
    }

    public void UnloadAirship()
    {
        if (activeZooAirship is not { Alive: true } ship) return;
        ship.StopRoutines();
        UIController.Instance.zooAnimalInfoPanel.Live?.Hide();
        ZooAirshipUpgradeManager.Instance.HideUpgradeMap();
        AirshipCoinSpawner.Instance.PackupCoins();
        VisitorPathManager.Instance.PackupPunters(fadeOut: false);
        EvolutionManager.Instance.LeaveTheShip();
        VipManager.Instance.LeaveTheShip();
        DecorationManager.Instance.LeaveTheShip();
        ship.Object.Destroy();
        activeZooAirship = null;
    }

    /// <summary>
    /// True on the ocean and the space airship, where levels are earned instead of bought and there are no bosses. With guided progress all
    /// airships are alike, and this is false.
    /// </summary>
    public bool IsOnFartherShip => lastAirshipLoaded != ZooAirshipType.REGULAR && !npsManager.Instance.IsActive;

    public bool IsAirshipUnlocked(ZooAirshipType type)
    {
        if (npsManager.Instance.IsActive) return npsManager.Instance.IsAirshipUnlocked(type);
        var worlds = WorldManager.Instance;
        return type switch
        {
            ZooAirshipType.REGULAR => true,
            ZooAirshipType.OCEAN => TryManager.Instance.IsRewardTarget(Area.ocean) || worlds.IsAreaUnlockPrerequisiteComplete(Area.ocean),
            ZooAirshipType.SPACE => ZooAirshipUpgradeManager.Instance.GetUpgradeController(ZooAirshipType.REGULAR) is not null
                && (UnlockAreaManager.Instance.IsPurchasedAnyArea() || UnlockAreaManager.Instance.IsTringAnyArea()
                    || worlds.IsAreaUnlockPrerequisiteComplete(Area.jurassic)),
            _ => false,
        };
    }

    public Steps DownloadMissingBundles(ZooAirshipType type)
    {
        missingBundleStatus = ContentDownloadStatus.incomplete;
        if (ZooAirshipUpgradeManager.Instance.GetUpgradeController(type) is not { } controller) missingBundleStatus = ContentDownloadStatus.error;
        else Run(controller.DownloadMissingBundles());
        yield break;
    }

    public int GetEnclosureBuiltCount(ZooAirshipType type)
    {
        if (ZooAirshipUpgradeManager.Instance.GetUpgradeController(type) is not { } controller) return 0;
        int count = 0;
        foreach (var area in controller.areaUnlockOrder)
            foreach (var species in AnimalManager.Instance.SpeciesOf(area))
                if (species.enclosureBuilt.Value) count++;
        return count;
    }
}

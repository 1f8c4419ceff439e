namespace Trovano;

/// <summary>How a festival changes the look of a world during rides. It never changes the rules.</summary>
public sealed class WorldThemeConfig
{
    /// <summary>Its light is known by the same name.</summary>
    public string name = "";

    /// <summary>How often it is drawn, compared with the other active themes; below 1 it never is.</summary>
    public int priority = 100;

    public ObstacleReplacements? obstacleReplacements = new();
    public GreebleReplacements? greebleReplacements = new();
    public PickupReplacements? pickupReplacements = new();
    public AnimalFollowerReplacements? animalFollowerReplacements = new();
    public List<ObstacleReplacementsData> specialObstacleReplacements = [];
    public List<GreebleReplacementsData> specialGreebleReplacements = [];

    /// <summary>The percentage of crates at the start of a ride that are replaced.</summary>
    public int firstCrates;

    /// <summary>Changes the colours of the land: in every world, and in some.</summary>
    internal Tints colours = new();
    internal readonly Dictionary<Area, Tints> specialColours = [];

    /// <summary>Stands among the hills on the horizon.</summary>
    public GameObject? horizon;

    /// <summary>Replaces flags and other scenery that has a front.</summary>
    public GameObject? flagReplacement;

    public WorldLight? lightOverride;
    public string gameMusicId = "";
    public GameObject? levelObjReplacement, sceneParticleSystem;

    /// <summary>The theme is not used in these worlds, on these airships, in these kinds of rides, nor while these festivals run.</summary>
    public List<string> ignoreKeys = [];

    static Area AreaOfTheRun => LevelSpawner.Existing?.LoadedArea ?? Area.None;

    public bool HasObstacleReplacements() => obstacleReplacements is { HasContent: true } || specialObstacleReplacements.Count > 0;
    public bool HasObstacleReplacements(ObstacleType type) =>
        obstacleReplacements?.Has(type) == true || GetObstacleReplacementsByArea(AreaOfTheRun)?.Has(type) == true;
    public bool HasPickupReplacements() => pickupReplacements?.crates.HasObjects() == true;
    public bool HasAnimalFollowerReplacements() => animalFollowerReplacements?.followers.HasObjects() == true;
    public bool HasGeebleReplacements() => greebleReplacements is { HasContent: true } || specialGreebleReplacements.Count > 0;

    /// <summary>The replacements of all worlds.</summary>
    public IEnumerable<ObstacleReplacements.ObjectReplacement> AllObstacles() =>
        specialObstacleReplacements.Select(static data => data.obstacleReplacements).Prepend(obstacleReplacements).OfType<ObstacleReplacements>()
            .SelectMany(static all => all.store.Values);

    /// <summary>The replacements for every world, then those for the present one.</summary>
    public List<ObstacleReplacements.ObjectReplacement> GetObstacleReplacementsForType(ObstacleType type)
    {
        var sets = new List<ObstacleReplacements.ObjectReplacement>(2);
        if (obstacleReplacements?.Has(type) == true) sets.Add(obstacleReplacements.store[type]);
        if (GetObstacleReplacementsByArea(AreaOfTheRun) is { } here && here.Has(type)) sets.Add(here.store[type]);
        return sets;
    }

    public List<GreebleReplacements> GetGreebleReplacements()
    {
        var sets = new List<GreebleReplacements>(2);
        if (greebleReplacements is { HasContent: true } everywhere) sets.Add(everywhere);
        if (GetGreebleReplacementsByArea(AreaOfTheRun) is { HasContent: true } here) sets.Add(here);
        return sets;
    }

    public ObstacleReplacements? GetObstacleReplacementsByArea(Area area) =>
        area is Area.None or Area.Tutorial ? null : specialObstacleReplacements.Find(data => data.area == area)?.obstacleReplacements;

    public GreebleReplacements? GetGreebleReplacementsByArea(Area area) =>
        area is Area.None or Area.Tutorial ? null : specialGreebleReplacements.Find(data => data.area == area)?.greebleReplacements;

    internal Tints GetColours() => specialColours.TryGetValue(AreaOfTheRun, out var here) ? here.Over(colours) : colours;

    public PickupReplacements.ObjectReplacement? GetPickupReplacements() => pickupReplacements?.crates;
    public AnimalFollowerReplacements.ObjectReplacement? GetAnimalFollowerReplacements() => animalFollowerReplacements?.followers;

    public bool IsAvailable()
    {
        // In a race only the theme of that race is used: the rivals rode in another season and with another ship, and must meet the same things.
        if (PVPManager.IsRacing) return this == PVPManager.Instance.pvpTheme && !ignoreKeys.Exists(static key => Is(key, AreaOfTheRun, Area.None));
        foreach (string key in ignoreKeys)
            if (Is(key, AreaOfTheRun, Area.None) || Is(key, ZooAirshipManager.Instance.lastAirshipLoaded) || Is(key, GM.Instance.activeWorldState)
                || SpecialEventManager.Instance.GetActiveEvent(key, true) is not null) return false;
        return true;
    }

    /// <summary>Called for each animal and each stone, so it compares without making a new text.</summary>
    static bool Is<T>(string key, T present, T? unless = null) where T : struct, Enum =>
        !(unless is { } none && EqualityComparer<T>.Default.Equals(present, none))
        && string.Equals(key, Enum.GetName(present), StringComparison.OrdinalIgnoreCase);

    /// <summary>Makes, refills or removes the pools for all that the theme puts on a track.</summary>
    public void ModifyPools(PoolOperation operation)
    {
        foreach (var template in Pooled().Distinct())
            switch (operation)
            {
                case PoolOperation.Create: Pools.Create(template, 0); break;
                case PoolOperation.Recycle: Pools.ReturnAll(template); break;
                case PoolOperation.Destroy: Pools.DestroyAll(template); break;
            }
    }

    /// <summary>All that the theme can put on a track. Without a pool it would stay behind in the next ride.</summary>
    IEnumerable<GameObject> Pooled()
    {
        var obstacles = Enum.GetValues<ObstacleType>().SelectMany(GetObstacleReplacementsForType)
            .SelectMany(static set => set.objects).Select(static o => o.Object);
        var crates = GetPickupReplacements()?.objects.Select(static crate => crate.Object) ?? [];
        var greebles = GetGreebleReplacements()
            .SelectMany(static set => (GreebleReplacements.ObjectReplacement[])[set.ground, set.raised, set.hanging, set.banks, set.fixedOrder])
            .SelectMany(static set => set.objects);
        return obstacles.Concat(crates).Concat(greebles).Concat(((GameObject?[])[flagReplacement, levelObjReplacement]).OfType<GameObject>());
    }
}

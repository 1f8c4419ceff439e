namespace Trovano;

/// <summary>The dress of a festival for the run: it changes how a world looks, and never its rules.</summary>
public sealed class WorldThemeConfig
{
    /// <summary>By which its light is known.</summary>
    public string name = "";

    /// <summary>Its weight among the themes of the day; below 1 it is never worn.</summary>
    public int priority = 100;

    public ObstacleReplacements? obstacleReplacements = new();
    public GreebleReplacements? greebleReplacements = new();
    public PickupReplacements? pickupReplacements = new();
    public AnimalFollowerReplacements? animalFollowerReplacements = new();
    public List<ObstacleReplacementsData> specialObstacleReplacements = [];
    public List<GreebleReplacementsData> specialGreebleReplacements = [];

    /// <summary>Of a hundred of the first crates of a ride so many are its own.</summary>
    public int firstCrates;

    /// <summary>What it does to the colours of the land, everywhere and in some worlds.</summary>
    internal Tints colours = new();
    internal readonly Dictionary<Area, Tints> specialColours = [];

    /// <summary>Stands among the hills, too far away to come nearer.</summary>
    public GameObject? horizon;

    /// <summary>Stands where the track has flags and other scenery with a front.</summary>
    public GameObject? flagReplacement;

    public WorldLight? lightOverride;
    public string gameMusicId = "";
    public GameObject? levelObjReplacement, sceneParticleSystem;

    /// <summary>Worlds, airships, kinds of run and running festivals beside which it is not worn.</summary>
    public List<string> ignoreKeys = [];

    static Area AreaOfTheRun => LevelSpawner.Existing?.LoadedArea ?? Area.None;

    public bool HasObstacleReplacements() => obstacleReplacements is { HasContent: true } || specialObstacleReplacements.Count > 0;
    public bool HasObstacleReplacements(ObstacleType type) => obstacleReplacements?.Has(type) == true || GetObstacleReplacementsByArea(AreaOfTheRun)?.Has(type) == true;
    public bool HasPickupReplacements() => pickupReplacements?.crates.HasObjects() == true;
    public bool HasAnimalFollowerReplacements() => animalFollowerReplacements?.followers.HasObjects() == true;
    public bool HasGeebleReplacements() => greebleReplacements is { HasContent: true } || specialGreebleReplacements.Count > 0;

    /// <summary>In whatever world.</summary>
    public IEnumerable<ObstacleReplacements.ObjectReplacement> AllObstacles() =>
        specialObstacleReplacements.Select(static data => data.obstacleReplacements).Prepend(obstacleReplacements).OfType<ObstacleReplacements>().SelectMany(static all => all.store.Values);

    /// <summary>Those for every world, and then those of this one.</summary>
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
        // Whoever races today has to meet what others met in another season, and with another ship.
        if (PVPManager.IsRacing) return this == PVPManager.Instance.pvpTheme && !ignoreKeys.Exists(static key => Is(key, AreaOfTheRun, Area.None));
        foreach (string key in ignoreKeys)
            if (Is(key, AreaOfTheRun, Area.None) || Is(key, ZooAirshipManager.Instance.lastAirshipLoaded) || Is(key, GM.Instance.activeWorldState)
                || SpecialEventManager.Instance.GetActiveEvent(key, true) is not null) return false;
        return true;
    }

    /// <summary>Asked for each animal and each stone, so it writes no text to compare.</summary>
    static bool Is<T>(string key, T present, T? unless = null) where T : struct, Enum =>
        !(unless is { } none && EqualityComparer<T>.Default.Equals(present, none)) && string.Equals(key, Enum.GetName(present), StringComparison.OrdinalIgnoreCase);

    /// <summary>What a run puts up again and again comes from pools.</summary>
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

    /// <summary>All that it puts on a track: what had no pool here would stay behind in the next run.</summary>
    IEnumerable<GameObject> Pooled()
    {
        var obstacles = Enum.GetValues<ObstacleType>().SelectMany(GetObstacleReplacementsForType).SelectMany(static set => set.objects).Select(static o => o.Object);
        var crates = GetPickupReplacements()?.objects.Select(static crate => crate.Object) ?? [];
        var greebles = GetGreebleReplacements()
            .SelectMany(static set => (GreebleReplacements.ObjectReplacement[])[set.ground, set.raised, set.hanging, set.banks, set.fixedOrder])
            .SelectMany(static set => set.objects);
        return obstacles.Concat(crates).Concat(greebles).Concat(((GameObject?[])[flagReplacement, levelObjReplacement]).OfType<GameObject>());
    }
}

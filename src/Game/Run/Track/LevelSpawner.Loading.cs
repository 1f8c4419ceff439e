namespace Trovano;

public sealed partial class LevelSpawner
{
    /// <summary>How long a world may take to load. Then the player is brought back to the zoo.</summary>
    const float LongestWaitSeconds = 30;

    WorldMeta? worldToLoad;

    /// <summary>Whether a world is loaded and its first track is laid. Without that no run begins and no more track is laid.</summary>
    public bool WorldIsReady { get; private set; }

    public Steps LoadWorld(ZooAirshipType airshipType, ActiveWorldState activeWorldState, bool retry)
    {
        WorldIsReady = false;
        worldToLoad = WorldManager.Instance.GetWorldToLoad(airshipType, activeWorldState);
        if (worldToLoad is null) yield break;
        ResetTrack();
        currentZProgress = TrackStart;
        replayLevel = retry;
        if (!retry)
        {
            yield return All(LoadWorldObject());
            if (!currentWorld.Alive)
            {
                Log.Error("World is null");
                yield break;
            }
            if (Loop.IsLate) yield return NextFrame;
            yield return All(InitialiseWorldZones(activeWorldState));
            InitialiseWorldObjectPools();
        }
        if (currentWorld.Live?.activeStartingChunk is not { } start) yield break;
        TakeEdgesOf(start);
        EnterFirstZone();
        yield return All(AnimalSpawner.Instance.LoadWorld());
        if (!retry && BossMissionManager.IsBossAbout) CalculateHerdChanceCount(false);
        CameraController.Instance.SwitchBackgroundMaterial(LaidZone?.groundMaterial);
        SecretAnimalMissions.Instance.LoadWorld(LoadedArea);
        if (retry) yield return Resources.CleanUp();
        // Lays the first track now and not in the run's first frame, in which it would be seen bare.
        UpdateSpawnAheadDistance();
        UpdateChunks();
        currentWorld!.OnWorldLoaded(retry);
        yield return All(GM.UntilAllIsMade());
        PVPManager.Instance.StartRecord();
        WorldIsReady = true;
    }

    void ResetTrack()
    {
        firstChunkSpawned = nextChunkIsTransition = false;
        nextChunk = null;
        TransferGate.BeginTrack();
        road.Clear();
        winds = false;
        leftIsUp = rightIsUp = true;
        currentOxygenDistance = 0;
    }

    /// <summary>Sets the zone in which the run begins. Powder in the cannon shoots the rider ahead, perhaps into a later one.</summary>
    void EnterFirstZone()
    {
        var player = Player.Instance;
        // A race begins at the same place for everybody. The powder stays in the cannon for the next ride.
        if (PVPManager.IsRacing) player.cannonDist = 0;
        else if (player.powderAdded) player.powderAdded = false;
        else player.cannonDist = 0;
        firstZone = Math.Min((int)(player.cannonDist / ZoneLength), currentWorld!.activeZones.Length - 1);
        ChangeZone(firstZone);
        player.currentZone = firstZone;
        CalculateHerdChanceCount(false);
    }

    Steps LoadWorldObject()
    {
        currentWorld.Live?.Object.DestroyNow();
        currentWorld = null;
        if (worldToLoad!.assetBundleMeta is { } bundle)
        {
            if (bundle.status != AssetBundleStatus.Loaded) AssetBundleManager.Instance.DownloadBundle(bundle, AssetBundleDownloadType.MissingContent);
            for (double until = Time.Real + LongestWaitSeconds; bundle.status != AssetBundleStatus.Loaded; )
            {
                if (AssetBundleManager.Instance.IsFetching) until = Time.Real + LongestWaitSeconds;
                if (Time.Real > until) yield break;
                yield return NextFrame;
            }
        }
        if (Loop.IsLate) yield return NextFrame;
        // The world is built anew each time, because festivals change its zones.
        var built = Resources.Build($"Worlds/{worldToLoad.area}/{worldToLoad.area}World");
        if (built?.Get<WorldDef>() is not { } world)
        {
            Log.Error($"Error loading prefab for {worldToLoad.area}");
            yield break;
        }
        currentWorld = world;
        world.worldMeta = worldToLoad;
        WorldManager.Instance.Object.Add(built);
    }

    Steps InitialiseWorldZones(ActiveWorldState activeWorldState)
    {
        if (currentWorld is not { } world)
        {
            Log.Error("Cannot initialise world without currentWorld being loaded and valid");
            yield break;
        }
        var (zones, start) = (world.zoneDefs, world.startingChunk);
        if (activeWorldState == ActiveWorldState.Special_Boss)
        {
            int level = SpecialBossManager.Instance.bossMissionActivated
                ? SpecialBossManager.Instance.bossMissionLevelID : BossMissionManager.Instance.bossMissionLevelID;
            if (level < 0) Log.Error("Boss state is active by boss mission level id is currupt");
            else if (level >= world.bossMissionLevels.Length) Log.Error("Boss level idx is out of range of available boss mission levels");
            else
            {
                var boss = world.bossMissionLevels[level];
                if (boss.zones.Length > 0) zones = boss.zones;
                start = boss.startChunkOverride ?? start;
            }
        }
        else if (ThemeManager.Instance.ZoneConfig is { } festival) (zones, start) = (festival.zoneDefs, festival.startingChunk);
        currentZone = 0;
        ThemeManager.Instance.PaintLand(world, zones);
        yield return All(world.Init(zones, start));
        ChangeZone(0);
    }

    void InitialiseWorldObjectPools()
    {
        foreach (var template in PooledTemplates()) Pools.Create(template, 0);
        ThemeManager.Instance.CreatePools();
    }

    IEnumerable<GameObject> PooledTemplates() =>
        currentWorld!.PrefabsToPool.Concat(currentWorld.activeZones.SelectMany(static zone => zone.greebles)).Distinct();

    public void ChangeZone(int newZoneNum)
    {
        currentZone = newZoneNum;
        if (LaidZone is { } zone) CameraController.Instance.SwitchOnGroundPlane(!zone.createCustomGroundPlane);
    }

    /// <summary>Begins a new zone at once. Only the first lesson does so, and without regard to its length.</summary>
    public void ForceTransitionForTutorial(int zone)
    {
        ChangeZone(zone);
        nextChunk = zone == 0 ? currentWorld?.activeStartingChunk : currentWorld?.activeZones[zone - 1].transitionChunk;
        nextChunkIsFlipped = false;
    }
}

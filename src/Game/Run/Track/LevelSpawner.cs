namespace Trovano;

/// <summary>
/// Lays the track ahead of the rider piece by piece and removes it behind him. It also knows how wide the track is at any place, and to
/// which zone that belongs.
/// </summary>
[Order(-30)]
public sealed partial class LevelSpawner : Singleton<LevelSpawner>
{
    const int TrackStart = -70, KeptBehind = 150;

    /// <summary>The farthest ride in each area, and the missions done there. Both are in the order of <see cref="Area"/>.</summary>
    public List<CloudInt> bestDistances { get; } = CountOfEachArea("bestDistance");
    public List<CloudInt> missionsInWorld { get; } = CountOfEachArea("missionsInWorld");

    public WorldDef? currentWorld;

    /// <summary>The zone whose pieces are being laid. The rider may still be in the one before.</summary>
    public int currentZone;

    /// <summary>The zone where the run began. With powder in the cannon the rider starts behind the first gates.</summary>
    int firstZone;

    /// <summary>The places of the gates that are laid so far. At each of them a zone ends.</summary>
    public readonly List<float> transitionLocations = [];

    public readonly List<SpawnBlock> currentBlocks = [];

    /// <summary>Where each drawn piece begins, as far as track is laid.</summary>
    public readonly List<Vector3> ChunkDistances = [];

    public bool replayLevel;
    public float spawnAheadDistance;
    public int zoneLength = 1000;

    /// <summary>True while the first drawn piece is being laid. A festival puts its first crates there.</summary>
    public bool LaysTheStart { get; private set; }

    // Where the track ends so far: the next piece joins here.
    public int currentXLeft = -20, currentXRight = 20;
    public bool leftIsUp = true, rightIsUp = true;
    int zProgress;

    public int currentZProgress
    {
        get => zProgress;
        set
        {
            zProgress = value;
            // A race lays the same track for everybody, because the chance that builds it depends only on the place.
            PVPRandom.fakeSeed = value;
        }
    }

    public WorldMeta? LoadedWorldMeta => currentWorld.Live?.worldMeta;
    public Area LoadedArea => LoadedWorldMeta?.area ?? Area.None;
    public int ZoneLength => LoadedArea == Area.ocean ? 1000 : zoneLength;

    /// <summary>All missions done, in all areas. A button of the zoo's screen asks for it in every frame.</summary>
    public int TotalMissionCount
    {
        get
        {
            int total = 0;
            foreach (var count in missionsInWorld) total += count.Value;
            return total;
        }
    }

    ZoneDef? LaidZone => currentWorld.Live?.activeZones.ElementAtOrDefault(currentZone);

    static List<CloudInt> CountOfEachArea(string key) =>
        [.. Enum.GetValues<Area>().Where(a => a != Area.None).Order().Select(a => new CloudInt(key + a, 0, PersistenceType.Highest))];

    public override void OnUpdate()
    {
        if (GM.Instance.gameState != GameState.Game || !WorldIsReady) return;
        UpdateSpawnAheadDistance();
        UpdateBestDistance();
        UpdateChunks();
    }

    void UpdateSpawnAheadDistance()
    {
        const int inLesson = 200, atItsStart = 90, usual = 140;
        spawnAheadDistance = TutorialController.Instance.activeState != eTutorialState.Active ? usual : currentZone == 0 ? atItsStart : inLesson;
    }

    void UpdateChunks()
    {
        Requires.SingletonExists(Player.Instance, "Player");
        if (!currentWorld.Alive) return;
        float rider = Player.Instance.Position.Z;
        LayAhead(rider);
        if (currentBlocks.Count > 0 && rider - KeptBehind > currentBlocks[0].finalZPositon)
        {
            RecycleBlock(currentBlocks[0]);
            currentBlocks.RemoveAt(0);
        }
    }

    static void RecycleBlock(in SpawnBlock spawnBlock)
    {
        foreach (var piece in spawnBlock.poolSpawnedObjects)
        {
            if (!piece.Alive) continue;
            var coloured = piece.GetInChildren<ZoneSpecificColorObject>();
            coloured?.OnRecycled();
            if (coloured is not { recycleBySelf: true }) Pools.Return(piece);
        }
        if (!spawnBlock.combinedInstance.Alive) return;
        if (spawnBlock.isStaticChunk)
        {
            Pools.Return(spawnBlock.combinedInstance);
            return;
        }
        ChunkMeshCombiner.Instance.ClearMeshFilters(spawnBlock.combinedInstance, false);
        spawnBlock.combinedInstance.Destroy();
    }
}

namespace Trovano;

/// <summary>
/// Lays the track ahead of the rider piece by piece, takes it up behind, and knows at any place how wide it is and to
/// which zone it belongs.
/// </summary>
[Order(-30)]
public sealed partial class LevelSpawner : Singleton<LevelSpawner>
{
    const int TrackStart = -70, KeptBehind = 150;

    /// <summary>The best run and the count of missions in each area, in the order of the areas.</summary>
    public List<CloudInt> bestDistances { get; } = CountOfEachArea("bestDistance");
    public List<CloudInt> missionsInWorld { get; } = CountOfEachArea("missionsInWorld");

    public WorldDef? currentWorld;

    /// <summary>The zone whose pieces are being laid; the rider is still in the one before at times.</summary>
    public int currentZone;

    /// <summary>Where the run began: powder shoots the rider past the gates before it.</summary>
    int firstZone;

    /// <summary>Where zones end, as far as track lies.</summary>
    public readonly List<float> transitionLocations = [];

    public readonly List<SpawnBlock> currentBlocks = [];

    /// <summary>Where each drawn piece begins.</summary>
    public readonly List<Vector3> ChunkDistances = [];

    public bool replayLevel;
    public float spawnAheadDistance;
    public int zoneLength = 1000;

    /// <summary>What is put up now stands on the first drawn piece.</summary>
    public bool LaysTheStart { get; private set; }

    // The end of the track as it lies: the next piece joins here.
    public int currentXLeft = -20, currentXRight = 20;
    public bool leftIsUp = true, rightIsUp = true;
    int zProgress;

    public int currentZProgress
    {
        get => zProgress;
        set
        {
            zProgress = value;
            // A race lays the same track for everybody, because chance follows from the place.
            PVPRandom.fakeSeed = value;
        }
    }

    public WorldMeta? LoadedWorldMeta => currentWorld.Live?.worldMeta;
    public Area LoadedArea => LoadedWorldMeta?.area ?? Area.None;
    public int ZoneLength => LoadedArea == Area.ocean ? 1000 : zoneLength;

    /// <summary>The chain's button on the zoo's screen asks in every frame.</summary>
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

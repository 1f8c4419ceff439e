namespace Trovano;

/// <summary>A world as the run sees it: its zones, its pieces of track and the tiles that join them.</summary>
public partial class WorldDef : Component
{
    /// <summary>What waits in pools for as long as the world is loaded.</summary>
    public GameObject[] PrefabsToPool = [];

    public LevelChunk? startingChunk;

    /// <summary>Scenery behind an animal that has its picture taken.</summary>
    public GameObject? selfieEnvironment;

    public ZoneDef[] zoneDefs = [];
    public BossMissionLevel[] bossMissionLevels = [];

    /// <summary>Those of the run in progress.</summary>
    public ZoneDef[] activeZones = [];
    public LevelChunk? activeStartingChunk;

    /// <summary>One for each name.</summary>
    public LevelChunk[] chunkArray = [];

    /// <summary>Tiles of the left side, by <see cref="WallKind"/>; mirrored they stand on the right.</summary>
    public Obstacle[] sideObstacleStraight = [], sideObstacleWiden2 = [], sideObstacleWiden4 = [], sideObstacleNarrow2 = [], sideObstacleNarrow4 = [];
    public Obstacle[] sideObstacleStraightLow = [], sideObstacleWiden2Low = [], sideObstacleWiden4Low = [], sideObstacleNarrow2Low = [], sideObstacleNarrow4Low = [];
    public Obstacle[] sideObstacleLoToHi = [], sideObstacleHiToLo = [];

    public WorldMeta? worldMeta;

    /// <summary>What is seen of the track beyond its last piece.</summary>
    public FarTrack? farTrack;

    public virtual void OnWorldLoaded(bool retry) { }

    /// <summary>After every piece that is laid.</summary>
    public virtual void OnChunkSpawned(GameObject chunk) { }

    public Steps Init(ZoneDef[] zones, LevelChunk? startingChunk)
    {
        if (zones.Length == 0)
        {
            Log.Error("No zones to load");
            yield break;
        }
        if (startingChunk is null)
        {
            Log.Error("No starting zone specified");
            yield break;
        }
        (activeZones, activeStartingChunk) = (zones, startingChunk);
        CombineChunk(startingChunk, zones[0], 1);
        foreach (var zone in zones)
        {
            foreach (var chunk in zone.levelChunks)
            {
                CombineChunk(chunk, zone, 2);
                if (Loop.IsLate) yield return NextFrame;
            }
            if (zone.transitionChunk is not null) CombineChunk(zone.transitionChunk, zone, 1);
        }
        CreateColorDicts();
    }

    public void CreateColorDicts()
    {
        foreach (var zone in activeZones)
        {
            zone.pfxPaletteDict = [];
            foreach (var (key, colour) in zone.pfxColorPalette) zone.pfxPaletteDict.Add(key, colour);
        }
    }

    public LevelChunk? GetChunkFromArray(LevelChunk? _chunk)
    {
        if (_chunk is null) return null;
        foreach (var chunk in chunkArray)
            if (chunk.Object.Name == _chunk.Object.Name) return chunk;
        return null;
    }

    public override void OnDestroy()
    {
        foreach (var chunk in chunkArray) chunk.chunkCombinedPrefab?.Destroy();
    }
}

namespace Trovano;

/// <summary>A world as a run uses it: its zones, its pieces of track and the tiles that join them.</summary>
public partial class WorldDef : Component
{
    /// <summary>Templates whose copies wait in pools for as long as the world is loaded.</summary>
    public GameObject[] PrefabsToPool = [];

    public LevelChunk? startingChunk;

    /// <summary>A backdrop for selfies.</summary>
    public GameObject? selfieEnvironment;

    public ZoneDef[] zoneDefs = [];
    public BossMissionLevel[] bossMissionLevels = [];

    /// <summary>The zones of the current run. A boss mission has others than <see cref="zoneDefs"/>.</summary>
    public ZoneDef[] activeZones = [];
    public LevelChunk? activeStartingChunk;

    /// <summary>All drawn pieces, one for each name.</summary>
    public LevelChunk[] chunkArray = [];

    /// <summary>The tiles beside the track, by <see cref="WallKind"/>. They are made for the left side, and mirrored for the right.</summary>
    public Obstacle[] sideObstacleStraight = [], sideObstacleWiden2 = [], sideObstacleWiden4 = [], sideObstacleNarrow2 = [], sideObstacleNarrow4 = [];
    public Obstacle[] sideObstacleStraightLow = [], sideObstacleWiden2Low = [],
        sideObstacleWiden4Low = [], sideObstacleNarrow2Low = [], sideObstacleNarrow4Low = [];
    public Obstacle[] sideObstacleLoToHi = [], sideObstacleHiToLo = [];

    public WorldMeta? worldMeta;

    /// <summary>Shows the track beyond the last piece that is laid.</summary>
    public FarTrack? farTrack;

    public virtual void OnWorldLoaded(bool retry) { }

    /// <summary>Called after every piece that is laid.</summary>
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

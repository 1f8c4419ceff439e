namespace Trovano;

// Builds each drawn piece once, when the world is loaded: its walls, its ground and its decoration become one object.
public partial class WorldDef
{
    /// <summary>
    /// Metres that decoration keeps from the walls, and how far it may stray from the middle of its cell, as a share. Decoration that is
    /// placed during a run uses the same.
    /// </summary>
    internal const float ClearOfWalls = 1.5f, Jitter = 0.4f;

    readonly List<Obstacle> leftWalls = [], rightWalls = [];

    public void CombineChunk(LevelChunk? chunk, ZoneDef? zone, int poolCount)
    {
        if (GetChunkFromArray(chunk) is not { } own)
        {
            Log.Error($"Chunk '{chunk?.Object}' is null");
            return;
        }
        if (zone is null)
        {
            Log.Error("Zone is null");
            return;
        }
        if (ChunkMeshCombiner.Instance is not { } combiner || combiner.IsStaticCunkCombined(own)) return;

        var built = Scene.Add(new GameObject(own.Object.Name));
        own.Position = Vector3.Zero;
        leftWalls.Clear();
        rightWalls.Clear();
        foreach (var child in own.Object.Children)
            if (child.Get<LevelPrefabSpawner>() is { realLevelPrefabArray.Length: > 0 } placeholder) BuildWall(placeholder, built, zone);

        if (own.ground is { } painted) built.Add(painted.Build(zone));
        else if (zone.createCustomGroundPlane) built.Add(LevelSpawner.SpawnAlpineGroundPlane(own.Position, zone, leftWalls, rightWalls));
        float start = own.startLeft.Position.Z;
        SpawnGreebles(start, own.endLeft.Position.Z - start, built, zone, own.ground);
        own.Position = new(0, 0, -500);
        combiner.CombineStaticChunk(own, built, poolCount);
        built.DestroyNow();
    }

    void BuildWall(LevelPrefabSpawner placeholder, GameObject built, ZoneDef zone)
    {
        placeholder.imInTheCombinedMeshSoIwontSpawn = placeholder.realLevelPrefabArray[0].Get<Obstacle>() is { isLevelEdge: true };
        if (!placeholder.imInTheCombinedMeshSoIwontSpawn || placeholder.SpawnRealPrefab(spawnFromPool: false) is not { } pieces) return;
        foreach (var piece in pieces)
        {
            piece.SetParent(built);
            piece.GetInChildren<ZoneSpecificColorObject>(hidden: true)?.OnSpawn();
            if (piece.Get<Obstacle>() is not { justScenery: false } wall) continue;
            wall.SetColoursFromZone(zone);
            if (piece.Euler.Y == 0) (piece.LocalScale.X > 0 ? leftWalls : rightWalls).Add(wall);
        }
        // The pieces are destroyed when they have become part of the mesh, so the placeholder must not keep them.
        pieces.Clear();
    }

    /// <summary>
    /// Places the decoration of a drawn piece, which is the same in every run. Sections between drawn pieces get a new one each time.
    /// </summary>
    internal static void SpawnGreebles(float startZPos, float length, GameObject greebleParent, ZoneDef zone, SurfaceGround? ground = null)
    {
        if (zone.greebleSpawnChance <= 0 || zone.greebles.Length == 0) return;
        float cell = zone.greebleGridSize;
        for (float row = startZPos; row < startZPos + length; row += cell)
        {
            var track = LevelSpawner.Instance.GetPathStateAt(row);
            for (float column = track.leftWallX; column < track.rightWallX; column += cell)
            {
                if (!World.Dice.Chance(zone.greebleSpawnChance)) continue;
                var jitter = World.Dice.InsideCircle * Jitter;
                var at = new Vector3(column + cell * (0.5f + jitter.X), 0, row + cell * jitter.Y);
                var here = LevelSpawner.Instance.GetPathStateAt(at.Z);
                if (at.X <= here.leftWallX + ClearOfWalls || at.X >= here.rightWallX - ClearOfWalls || ground?.IsPlain(at.X, at.Z - startZPos) == false)
                    continue;

                int kind = World.Dice.Range(0, zone.greebles.Length);
                var greeble = zone.greebles[kind].Copy(at, greebleParent, Angles.FromEuler(0, World.Dice.Range(0, 4) * 90, 0));
                if (kind < zone.greebleColourPointers.Length && greeble.Get<MeshRenderer>() is { } renderer)
                    renderer.Skin = zone.materialPalette[zone.greebleColourPointers[kind]];
            }
        }
    }
}

/*
 * Walks over a stretch row by row and lets chance place things from the pools, following the
 * zone's settings. What is placed goes into the caller's list, and Finish hangs it under the baked
 * section. SpawnOceanWorldOxygen works apart from this on drawn pieces, and currentOxygenDistance
 * carries the place of the last bubble kept from one piece to the next.
 */
namespace Trovano;

// Puts tufts, stones and now and then an obstacle on the sections between drawn pieces.
public sealed partial class LevelSpawner
{
    const int ObstacleClearOfWalls = 5, ObstacleNeedsWidth = 14, ObstacleClearOfEnd = 8;

    Vector3 lastObstaclePos;
    int currentOxygenDistance;
    readonly List<PickupOxygen> oxygen = [];

    public void SpawnGreeblesAndObstacles(float startZPos, float length, bool spawnObstaclesAsWell, List<GameObject> into)
    {
        // Counting from the section's beginning keeps the first obstacle more than minObstacleDist
        // away from it.
        lastObstaclePos = new(-20, 0, startZPos);
        // A grid size of 0 must be turned away here, because the rows below would never move on.
        if (LaidZone is not { greebleGridSize: > 0 } zone) return;
        for (float row = 0; row < length; row += zone.greebleGridSize)
        {
            var track = LaidPathAt(startZPos + row);
            SpawnGreebles(zone, startZPos + row, track, into);
            if (spawnObstaclesAsWell && row + ObstacleClearOfEnd < length) SpawnObstacles(zone, startZPos + row, track, into);
        }
    }

    void SpawnGreebles(ZoneDef zone, float row, in PathState track, List<GameObject> into)
    {
        if (zone.greebles.Length == 0 || zone.greebleSpawnChance <= 0) return;
        float cell = zone.greebleGridSize;
        for (float column = track.leftWallX; column < track.rightWallX; column += cell)
        {
            PVPRandom.fakeSeed++;
            if (PVPRandom.value >= zone.greebleSpawnChance) continue;
            var jitter = PVPRandom.insideUnitCircle * WorldDef.Jitter;
            var at = new Vector3(column + cell * (0.5f + jitter.X), 0, row + cell * jitter.Y);
            // The jitter can move a piece off its row to where the walls stand differently, so the
            // edges are looked up again at its own depth.
            var here = LaidPathAt(at.Z);
            if (at.X <= here.leftWallX + WorldDef.ClearOfWalls || at.X >= here.rightWallX - WorldDef.ClearOfWalls) continue;

            int kind = PVPRandom.Range(0, zone.greebles.Length);
            var greeble = Pools.Take(zone.greebles[kind], at, Angles.FromEuler(0, PVPRandom.Range(0, 4) * 90, 0));
            if (kind < zone.greebleColourPointers.Length && greeble.Get<MeshRenderer>() is { } renderer)
                renderer.Skin = zone.materialPalette[zone.greebleColourPointers[kind]];
            into.Add(greeble);
        }
    }

    void SpawnObstacles(ZoneDef zone, float z, in PathState track, List<GameObject> into)
    {
        if (zone.randomObstacles.Length == 0 || zone.randomObstacleChance <= 0) return;
        // At the least width of 14, staying 5 away from both walls leaves a strip of 4 to draw
        // from.
        if (z <= lastObstaclePos.Z + zone.minObstacleDist || track.width < ObstacleNeedsWidth) return;
        PVPRandom.fakeSeed++;
        if (PVPRandom.value >= zone.randomObstacleChance) return;
        int kind = PVPRandom.Range(0, zone.randomObstacles.Length);
        // Noted before the template is looked up, so a kind without one still uses up the distance
        // to the next obstacle.
        lastObstaclePos = new(PVPRandom.Range(track.leftWallX + ObstacleClearOfWalls, track.rightWallX - ObstacleClearOfWalls), 0, z);
        if (ThemeManager.Instance.GetReplacementLevelObject(zone.randomObstacles[kind], false) is not { } template) return;

        bool race = PVPManager.IsRacing;
        var placed = Pools.Take(template, lastObstaclePos, race ? Angles.FromEuler(0, PVPRandom.Range(0, 4) * 90, 0) : null);
        if (!race) ThemeManager.Instance.AddGreeblesToObstacles(placed.Get<Obstacle>(), true);
        into.Add(placed);
    }

    /// <summary>Under water, keeps only one air bubble for every stretch of the way.</summary>
    void SpawnOceanWorldOxygen(GameObject greeblesGroup)
    {
        if (LoadedArea != Area.ocean) return;
        oxygen.Clear();
        greeblesGroup.GetAll(oxygen);
        oxygen.Sort(static (a, b) => (int)(a.Position.Z - b.Position.Z));
        float interval = OxygenManager.Instance.oxygenDistanceInterval;
        foreach (var breath in oxygen)
        {
            int z = (int)breath.Position.Z;
            // With an interval of 100 and the last bubble kept at 150, one at 190 goes (1 < 1) and
            // one at 210 stays (1 < 2). This needs the bubbles sorted by depth, because the mark
            // moves on with those that are kept. A second bubble in the same metre stays too.
            bool kept = (int)(currentOxygenDistance / interval) < (int)(z / interval) || z == currentOxygenDistance;
            breath.Object.On = kept;
            if (kept) currentOxygenDistance = z;
        }
    }
}

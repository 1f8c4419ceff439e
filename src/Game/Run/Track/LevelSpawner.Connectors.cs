/*
 * Builds a connector from tiles with a left and a right wall, bakes it into one mesh and dresses
 * it. SpawnProcGenChunk works out whether a cliff is needed and how long the connector is,
 * LaySections splits it, and LaySection shifts the edges, places the walls and hands over to
 * Finish. currentZProgress moves on with the tiles, so a section starts where the one before it
 * ended. The wall and tile lists are shared and hold one section at a time.
 */
namespace Trovano;

// Lays made-up sections between two drawn pieces. They lead from the width and height of the one to those of the other.
public sealed partial class LevelSpawner
{
    public int standardTransitionSectionLength = 3, sideTileLength = 16;

    const int Narrowest = 12, SteepestStep = 4;

    readonly List<Obstacle> leftWalls = [], rightWalls = [];
    readonly List<GameObject> tiles = [];

    /// <summary>
    /// LayAhead calls this with nextChunk null, so it must not ask for cliffs or a gate's length,
    /// which would read that piece.
    /// </summary>
    void LayPlain()
    {
        nextChunkIsFlipped = false;
        LaySections(extraLengthForCliff: 0, standardTransitionSectionLength, currentXRight - currentXLeft);
    }

    void SpawnProcGenChunk(int targetWidth)
    {
        int cliff = CheckIfCliffsAlign() ? 0 : 1;
        LaySections(cliff, ProcGen_GetSectionLength(cliff), targetWidth);
    }

    /// <summary>The section's length in tiles. Before a gate it fills up the zone, so that the gate stands at its end.</summary>
    int ProcGen_GetSectionLength(int extraLengthForCliff)
    {
        if (!nextChunkIsTransition) return standardTransitionSectionLength;
        float after = Player.Instance.cannonDist + currentZProgress + nextChunk!.GetLength() - sideTileLength;
        // With a zone of 1000, a gate of 100 and 800 already covered, after is 884 and 116 / 16
        // gives 7 tiles. The gate then ends at 800 + 112 + 100 = 1012, just past the boundary. A
        // cliff takes up a tile of its own, which is subtracted here.
        return (int)((ZoneLength - after % ZoneLength) / sideTileLength) - extraLengthForCliff;
    }

    void LaySections(int extraLengthForCliff, int tilesLeft, int targetWidth)
    {
        int sections = 1;
        // The remainder goes first: 8 tiles become sections of 2, 3 and 3.
        for (; tilesLeft > standardTransitionSectionLength; sections++) tilesLeft -= standardTransitionSectionLength;
        for (int i = 0; i < sections; i++)
            if (!LaySection(i == 0 ? Math.Max(tilesLeft, 0) : standardTransitionSectionLength, extraLengthForCliff, targetWidth)) return;
    }

    bool LaySection(int sectionLength, int extraLengthForCliff, int targetWidth)
    {
        if (sectionLength + extraLengthForCliff == 0) return true;
        int start = currentZProgress;
        var built = Scene.Add(new GameObject("section"));
        leftWalls.Clear();
        rightWalls.Clear();
        tiles.Clear();

        int[] deviations = ProcGen_GenerateDeviationArray(sectionLength, targetWidth);
        for (int i = 0; i < sectionLength; i++)
        {
            PVPRandom.fakeSeed++;
            Keep(ProcGen_SpawnWall(isLeft: true, leftIsUp, i, deviations[2 * i]), leftWalls);
            Keep(ProcGen_SpawnWall(isLeft: false, rightIsUp, i, deviations[2 * i + 1]), rightWalls);
        }
        currentZProgress += sectionLength * sideTileLength;
        if (extraLengthForCliff > 0)
        {
            // The cliffs stand on the tile after the walls. The refs let them change the heights
            // that CheckIfCliffsAlign compares.
            Keep(ProcGen_SpawnCliff(isLeft: true, ref leftIsUp), leftWalls);
            Keep(ProcGen_SpawnCliff(isLeft: false, ref rightIsUp), rightWalls);
            currentZProgress += sideTileLength;
        }
        if (GetZoneDefAtDepth(currentZProgress) is { createCustomGroundPlane: true } zone)
            built.Add(SpawnAlpineGroundPlane(Vector3.Zero, zone, leftWalls, rightWalls));
        return Finish(built, start);

        void Keep(Obstacle? wall, List<Obstacle> side)
        {
            if (wall is null) return;
            wall.Object.SetParent(built);
            side.Add(wall);
            tiles.Add(wall.Object);
        }
    }

    bool Finish(GameObject built, int start)
    {
        var combined = ChunkMeshCombiner.Instance.CombineRuntimeChunk(built);
        if (combined is null)
        {
            Log.Error("Failed to sapwn combined mesh instance");
            return false;
        }
        combined.Name = "ProcGen Chunk [CMC]";
        // The tiles were made children of built, so they go back to the pools before it is
        // destroyed.
        foreach (var tile in tiles) Pools.Return(tile);
        built.DestroyNow();

        var dressing = new List<GameObject>();
        SpawnGreeblesAndObstacles(start, currentZProgress - start, spawnObstaclesAsWell: true, dressing);
        Decorate(leftWalls, dressing);
        Decorate(rightWalls, dressing);
        if (dressing.Count > 0)
        {
            var group = GroupOf(combined);
            foreach (var piece in dressing)
            {
                piece.SetParent(group);
                piece.GetInChildren<ZoneSpecificColorObject>()?.OnSpawn();
            }
        }
        CombineSection(combined, dressing, currentZProgress, isStaticChunk: false);
        return true;
    }

    static void Decorate(List<Obstacle> walls, List<GameObject> dressing)
    {
        foreach (var wall in walls)
        {
            var hung = ThemeManager.Instance.AddGreeblesToObstacles(wall, true);
            // The wall's tile goes back to the pools while its decorations stay with the section,
            // so the wall's own list of them is emptied.
            wall.extraGreeblesSpawned.Clear();
            if (hung is not null) dressing.AddRange(hung);
        }
    }

    /// <summary>By how many metres the left and the right edge of each tile move outwards, so that the section ends with the right width.</summary>
    int[] ProcGen_GenerateDeviationArray(int sectionLength, int targetWidth)
    {
        var deviations = new int[2 * sectionLength];
        int width = currentXRight - currentXLeft, sum = 0;
        // The first tiles lie where the ride begins. The player has not steered yet, so they must not lead the track away from under him.
        if (deviations.Length == 0 || currentBlocks.Count == 0 && width == targetWidth) return deviations;
        for (int i = 0; i < deviations.Length; i++)
        {
            // Keeps the drawn widths from falling below Narrowest: at a width of 14 the least draw
            // is (12 - 14) / 2 = -1, which takes off 2 and leaves 12.
            int least = Math.Max(Math.Min((Narrowest - width - sum) / 2, 0), -2);
            deviations[i] = 2 * PVPRandom.Range(least, 3);
            sum += deviations[i];
        }
        int at = PVPRandom.Range(0, deviations.Length), goal = targetWidth - width;
        // Makes up the missing width in steps of 2 and passes over edges at their limit. Four
        // rounds are enough to bring an edge from -4 to 4. Three tiles have six edges, so a
        // section gains at most 24: on the way from 20 to 50 it ends at 44, and LayNext adds
        // another.
        for (int step = 0; sum != goal && step < 4 * deviations.Length; step++, at = (at + 1) % deviations.Length)
        {
            int change = goal - sum >= 1 ? 2 : -2;
            if (deviations[at] == Math.Sign(change) * SteepestStep) continue;
            deviations[at] += change;
            sum += change;
        }
        return deviations;
    }
}

/*
 * Decides which piece of track comes next and whether it is laid mirrored. GetNextChunk gives the
 * starting piece once, then draws from the current zone, and puts the zone's gate in place of the
 * draw when the zone is about to run out. The choice and its flags stay in fields while LayNext
 * leads up to the piece and lays it, so a call before that is done overwrites what laying still
 * needs.
 */
namespace Trovano;

public sealed partial class LevelSpawner
{
    public LevelChunk? nextChunk;
    public bool nextChunkIsFlipped = true, nextChunkIsTransition, firstChunkSpawned;
    LevelChunk? prevChunk, prevPrevChunk;

    public LevelChunk? GetNextChunk()
    {
        if (currentWorld.Live?.activeStartingChunk is not { } start) return null;
        LevelChunk? chosen;
        if (!firstChunkSpawned)
        {
            firstChunkSpawned = true;
            nextChunkIsTransition = false;
            TakeEdgesOf(start);
            prevChunk = prevPrevChunk = null;
            chosen = start;
        }
        else
        {
            chosen = RandomWithoutRepeating();
            nextChunkIsTransition = IsTransitionChunk(chosen);
            // A gate stays out of the history, so the two ordinary pieces before it are still
            // avoided after it.
            if (nextChunkIsTransition) chosen = LaidZone!.transitionChunk;
            else (prevPrevChunk, prevChunk) = (prevChunk, chosen);
        }
        // Drawn in any case, so that the chance of a race doesn't depend on which pieces can be mirrored.
        bool mirrored = PVPRandom.Range(0, 2) == 1;
        nextChunkIsFlipped = mirrored && !nextChunkIsTransition && chosen != start && chosen is { dontFlip: false };
        return chosen;
    }

    void TakeEdgesOf(LevelChunk chunk) =>
        (currentXLeft, currentXRight) = ((int)chunk.startLeft.LocalPosition.X, (int)chunk.startRight.LocalPosition.X);

    LevelChunk? RandomWithoutRepeating()
    {
        if (LaidZone is not { levelChunks: { Length: > 0 } chunks }) return null;
        // Walks round from a random place: with 4 allowed and first at 3 it tries 3, 0, 1, 2. If
        // the last two draws are all that is allowed, chunks[first] repeats one.
        int allowed = AllowedChunks(chunks.Length), first = PVPRandom.Range(0, allowed);
        for (int i = 0; i < allowed; i++)
            if (chunks[(first + i) % allowed] is var chunk && chunk != prevChunk && chunk != prevPrevChunk) return chunk;
        return chunks[first];
    }

    /// <summary>How many of a zone's pieces can be laid. Each level of the airship opens more; boss missions and races use all.</summary>
    int AllowedChunks(int all)
    {
        if (BossMissionManager.IsBossAbout
            || PVPManager.IsRacing) return all;
        int level = npsManager.Instance.IsActive
            ? npsManager.Instance.GetAreaLevel(LoadedArea)
            : ZooAirshipUpgradeManager.Instance.GetActiveUpgradeController()?.GetAreaUpgradeLevel(LoadedArea) ?? 0;
        if (LoadedWorldMeta?.shipLevelUpgrades is not { Length: > 0 } levels) return all;
        int[] included = levels[Math.Clamp(level, 0, levels.Length - 1)].includedLevelChunksPerZone;
        return currentZone < included.Length ? Math.Clamp(included[currentZone], 1, all) : all;
    }

    bool IsTransitionChunk(LevelChunk? drawn)
    {
        if (TutorialController.Instance.activeState == eTutorialState.Active || currentZone < 0) return false;
        if (LaidZone is not { transitionChunk: { } gate } || drawn is null || currentZone >= currentWorld!.activeZones.Length - 1) return false;
        int section = standardTransitionSectionLength * sideTileLength;
        float after = Player.Instance.cannonDist + currentZProgress + drawn.GetLength() + section;
        if (after > ZoneLength * (currentZone + 1)) return true;
        // A section is 3 * 16 = 48 by default. With a zone of 1000 and a gate of 100, the limit
        // outside the ocean is 1000 - 100 - 144 = 756: a drawn piece ending at 700 is laid (748),
        // one ending at 710 gives way to the gate (758).
        return after % ZoneLength > ZoneLength - gate.GetLength() - (WorldManager.Instance.IsOcean ? 2 : 3) * section;
    }
}

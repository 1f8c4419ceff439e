/*
 * Keeps the track laid for spawnAheadDistance in front of the rider. LayAhead repeats LayNext,
 * which adds a connector when the next piece doesn't fit the end of the track, and otherwise lays
 * the piece through SpawnChunk. Both ways end in CombineSection, which registers the block and
 * continues the far track. currentZProgress, the two X edges and the two up flags describe the end
 * of the laid track, so they must be up to date before the next piece is compared with them.
 */
namespace Trovano;

public sealed partial class LevelSpawner
{
    const string GroupName = "Greebles [CMC]";

    /// <summary>More pieces than any frame needs. Without this limit a piece that cannot be laid would be tried for ever.</summary>
    const int MostTriesAFrame = 12;

    void LayAhead(float rider)
    {
        for (int tries = 0; rider > currentZProgress - spawnAheadDistance; tries++)
        {
            int before = currentZProgress;
            if (tries < MostTriesAFrame) LayNext();
            // Progress along the track is the test of success, since LayNext returns nothing.
            if (currentZProgress > before) continue;
            Log.Error($"{nextChunk?.Object.Name ?? "No piece"} cannot be laid at {before}; plain track takes its place");
            nextChunk = null;
            nextChunkIsTransition = false;
            LayPlain();
            // If even plain track adds no length, the loop condition could never become false, so
            // laying stops for this call.
            if (currentZProgress == before) return;
        }
    }

    void LayNext()
    {
        nextChunk ??= GetNextChunk();
        Requires.NotNull(nextChunk, "Failed to get next level chunk");
        Requires.NotNull(nextChunk.startRight, "Chunk start right transform");
        Requires.NotNull(nextChunk.startLeft, "Chunk start left transform");
        float width = nextChunk.startRight.Position.X - nextChunk.startLeft.Position.X;
        if (width < 0)
        {
            (nextChunk.startLeft.Position, nextChunk.startRight.Position) = (nextChunk.startRight.Position, nextChunk.startLeft.Position);
            width = -width;
        }
        // A gate gets a connector even if it fits, because that one fills up the zone. The gate
        // then follows in the same call.
        if (width != currentXRight - currentXLeft || nextChunkIsTransition || !CheckIfCliffsAlign())
        {
            SpawnProcGenChunk((int)width);
            // The section may not have reached the right width yet. Then the next call adds another one.
            if (!nextChunkIsTransition) return;
        }
        SpawnChunk(nextChunk);
        // Must come after SpawnChunk, which still needs the flags of the old piece and, at a gate,
        // moves on to the zone from which this call draws.
        nextChunk = GetNextChunk();
        ChunkMeshCombiner.Instance.ExpectChunk(currentWorld!.GetChunkFromArray(nextChunk));
    }

    bool CheckIfCliffsAlign() => leftIsUp == NextStartsUp(isLeft: true) && rightIsUp == NextStartsUp(isLeft: false);

    /// <summary>
    /// A mirrored piece has its right side on the left, so the left edge then asks for
    /// startRightUp.
    /// </summary>
    bool NextStartsUp(bool isLeft) => isLeft != nextChunkIsFlipped ? nextChunk!.startLeftUp : nextChunk!.startRightUp;

    /// <summary>
    /// Both early returns come before MoveEnd, so currentZProgress stays as it was.
    /// </summary>
    void SpawnChunk(LevelChunk _chunk)
    {
        if (currentWorld!.GetChunkFromArray(_chunk) is not { } chunk) return;
        chunk.Position = new((currentXLeft + currentXRight) / 2, 0, currentZProgress);
        chunk.Object.On = true;
        ChunkDistances.Add(chunk.Position);
        WindAlong(chunk);
        if (ChunkMeshCombiner.Instance.SpawnStaticChunk(chunk) is not { } baked)
        {
            Log.Error("Failed to sapwn combined mesh instance");
            return;
        }
        baked.Name = $"{chunk.Object.Name} [CMC]";
        chunk.Object.LocalScale = baked.LocalScale = new(nextChunkIsFlipped ? -1 : 1, 1, 1);
        // Reads the markers' world positions, so the piece must already be placed and mirrored.
        MoveEnd(chunk);

        LaysTheStart = _chunk == currentWorld.activeStartingChunk;
        // Copied, because BuildAllChildren fills the same list again for the next piece while the
        // block goes on holding this one.
        var pieces = new List<GameObject>(chunk.BuildAllChildren());
        LaysTheStart = false;
        if (pieces.Count > 0) PlacePieces(baked, pieces);
        chunk.Object.On = false;
        baked.On = true;

        if (baked.GetInChildren<ZoneTransition>() is { } gate) transitionLocations.Add(gate.Position.Z);
        if (nextChunkIsTransition)
        {
            ChangeZone(currentZone + 1);
            nextChunkIsTransition = false;
        }
        CombineSection(baked, pieces, currentZProgress, isStaticChunk: true);
    }

    void MoveEnd(LevelChunk chunk)
    {
        // Mirroring swaps the sides: around a centre of 0, ends at -10 and 14 come to lie at 10
        // and -14, so endRight gives the left edge.
        var (left, right) = nextChunkIsFlipped ? (chunk.endRight, chunk.endLeft) : (chunk.endLeft, chunk.endRight);
        (currentXLeft, currentXRight) = ((int)left.Position.X, (int)right.Position.X);
        (leftIsUp, rightIsUp) = nextChunkIsFlipped ? (chunk.endRightUp, chunk.endLeftUp) : (chunk.endLeftUp, chunk.endRightUp);
        currentZProgress = (int)chunk.endLeft.Position.Z;
    }

    void PlacePieces(GameObject baked, List<GameObject> pieces)
    {
        var group = GroupOf(baked);
        foreach (var piece in pieces)
        {
            piece.SetParent(group);
            piece.GetInChildren<ZoneSpecificColorObject>(hidden: true)?.OnSpawn();
        }
        SpawnOceanWorldOxygen(group);
    }

    static GameObject GroupOf(GameObject combined)
    {
        var group = combined.FindDescendant(GroupName) ?? combined.Add(new GameObject(GroupName).And<Rising>());
        group.LocalPosition = Vector3.Zero;
        group.LocalScale = Vector3.One;
        return group;
    }

    void CombineSection(GameObject combinedObjectInstance, List<GameObject> poolSpawnedObjects, int finalZPositon, bool isStaticChunk)
    {
        foreach (var piece in poolSpawnedObjects)
            if (piece.Get<Obstacle>() is { } obstacle) obstacle.SetColoursFromZone(GetZoneDefAtDepth(piece.Position.Z));
        currentWorld!.OnChunkSpawned(combinedObjectInstance);
        // Must come before the new block is added, because LetRise takes the last entry as the
        // block before this piece.
        LetRise(combinedObjectInstance);
        currentBlocks.Add(new(finalZPositon, isStaticChunk, combinedObjectInstance, poolSpawnedObjects));
        if (LaidZone is { } zone)
            currentWorld.farTrack?.Continue(zone.place, zone.land, zone.groundMaterial!,
                new(currentZProgress, currentXLeft, currentXRight), leftIsUp, rightIsUp);
    }

    void LetRise(GameObject piece)
    {
        const float near = 80;
        // The end of the last block is where this piece begins. With the player at 100 it rises
        // from 180 on; nearer pieces and the first one are simply there.
        if (currentBlocks.Count == 0 || currentBlocks[^1].finalZPositon < Player.Instance.Position.Z + near) return;
        foreach (var part in piece.Children) part.Get<Rising>()?.Begin();
    }
}

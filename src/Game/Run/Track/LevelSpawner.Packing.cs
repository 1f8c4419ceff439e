/*
 * Takes down the laid track and either keeps the world for another ride or destroys it.
 * PackUpWorld clears WorldIsReady before the rest, so OnUpdate lays no more track, then resets the
 * shared track state and branches on retry. A retry must leave currentWorld alive, because
 * LoadWorld does not build it again in that case.
 */
namespace Trovano;

public sealed partial class LevelSpawner
{
    public void PackUpWorld(bool retry)
    {
        if (!currentWorld.Alive) return;
        WorldIsReady = false;
        TakeFlagDown();
        transitionLocations.Clear();
        ChunkDistances.Clear();
        if (currentWorld.activeStartingChunk is { } start) TakeEdgesOf(start);
        nextChunk = null;
        firstChunkSpawned = nextChunkIsTransition = false;
        AnimalSpawner.Instance.PackUpWorld(retry);
        ThemeManager.Instance.DestroyPools(retry);
        if (retry) PackUpWorld_Retry();
        else PackUpWorld_Destory();
        currentBlocks.Clear();
    }

    /// <summary>Called when the same world is ridden again, so only what lies on the track goes back to the pools.</summary>
    void PackUpWorld_Retry()
    {
        // Needs the blocks still listed, so PackUpWorld empties currentBlocks only afterwards.
        foreach (var block in currentBlocks)
            if (block is { isStaticChunk: true, combinedInstance: { } baked } && baked.Alive) ReturnPieces(baked, block.poolSpawnedObjects);
        foreach (var template in PooledTemplates()) Pools.ReturnAll(template);
        ChunkMeshCombiner.Instance.ClearRuntimeChunks();
    }

    static void ReturnPieces(GameObject baked, List<GameObject> pieces)
    {
        foreach (var piece in pieces)
            if (piece.Alive) Pools.Return(piece);
        Pools.Return(baked);
    }

    void PackUpWorld_Destory()
    {
        // PooledTemplates reads currentWorld, so the pools must go before the world is destroyed
        // and set to null.
        foreach (var template in PooledTemplates()) Pools.DestroyAll(template);
        ChunkMeshCombiner.Instance.ClearRuntimeChunks();
        ChunkMeshCombiner.Instance.ClearStaticChunks();
        currentWorld!.Object.Destroy();
        currentWorld = null;
    }
}

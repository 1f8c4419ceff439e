namespace Trovano;

/// <summary>
/// Static batching makes the track cheap to draw. All parts of a piece of track that are painted alike become one mesh, and of everything else only parts with
/// behaviour are kept. Pieces that were designed by hand are joined once and then reused; those generated during a run are joined at once.
/// </summary>
public sealed partial class ChunkMeshCombiner : Singleton<ChunkMeshCombiner>
{
    const string CachedName = "CMC Cached Chunk [{0}]", RuntimeName = "Runtime Chunk [CMC]", GeneratedName = "ProcGen Chunk [CMC]";
    const string MeshesName = "Meshes [CMC]", CollidersName = "Colliders [CMC]";

    /// <summary>The parent of joined pieces that wait to be used, and the parent of those in use.</summary>
    public GameObject? cacheRoot, runtimeRoot;

    public readonly Dictionary<LevelChunk, GameObject> cachedChunks = [];

    public bool IsStaticCunkCombined(LevelChunk? sourceChunk) => sourceChunk is not null && cachedChunks.ContainsKey(sourceChunk);

    public void CombineStaticChunk(LevelChunk? sourceChunk, GameObject? builtChunk, int chunkPoolSize)
    {
        if (!builtChunk.Alive) Log.Error("Built chunk is null, cannot optimise chunk");
        else if (!sourceChunk.Alive) Log.Error("Source chunk required as key to cache");
        else if (IsStaticCunkCombined(sourceChunk)) Log.Error($"{sourceChunk.Object.Name} has already been cached");
        else
        {
            var combined = OptimiseChunk(string.Format(CachedName, sourceChunk.Object.Name), builtChunk);
            cachedChunks[sourceChunk] = combined;
            Pools.Create(combined, chunkPoolSize);
            combined.On = false;
            cacheRoot.Live?.Add(combined);
        }
    }

    /// <summary>Prepares the meshes of the piece that will be needed next.</summary>
    public void ExpectChunk(LevelChunk? sourceChunk)
    {
        if (sourceChunk is null || !cachedChunks.TryGetValue(sourceChunk, out var cached)) return;
        renderers.Clear();
        cached.GetAll(renderers, hidden: true);
        foreach (var renderer in renderers) renderer.Mesh?.Expect();
    }

    /// <summary>A joined copy of a piece, at the place of the original.</summary>
    public GameObject? SpawnStaticChunk(LevelChunk? sourceChunk)
    {
        if (!sourceChunk.Alive) return null;
        if (!cachedChunks.TryGetValue(sourceChunk, out var cached))
            Log.Error($"{sourceChunk.Object.Name} has not been combined and cached, must combine static chunk on load");
        else if (cached.Alive) return Pools.Take(cached, sourceChunk.Position, parent: runtimeRoot.Live);
        else Log.Error($"Cannot get chunk {sourceChunk.Object.Name}, chunk is null");
        return null;
    }

    public GameObject? CombineRuntimeChunk(GameObject? builtChunk)
    {
        if (!builtChunk.Alive)
        {
            Log.Error("Built chunk is null, cannot optimise chunk");
            return null;
        }
        var combined = OptimiseChunk(RuntimeName, builtChunk);
        (runtimeRoot.Live ?? Scene.Root).Add(combined);
        return combined;
    }

    /// <summary>
    /// Releases the meshes of a piece. Reused copies share the meshes of their template, so without <c>clearStatics</c> this only affects generated
    /// pieces.
    /// </summary>
    public void ClearMeshFilters(GameObject? chunk, bool clearStatics)
    {
        if (!chunk.Alive || (!clearStatics && chunk.Name != GeneratedName) || chunk.Find(MeshesName) is not { } meshes) return;
        renderers.Clear();
        meshes.GetAll(renderers, hidden: true);
        foreach (var renderer in renderers)
        {
            renderer.Mesh?.Release();
            renderer.FarMesh?.Release();
        }
    }

    public void ClearRuntimeChunks()
    {
        if (!runtimeRoot.Alive) return;
        foreach (var chunk in runtimeRoot.Children)
        {
            ClearMeshFilters(chunk, false);
            chunk.Destroy();
        }
    }

    public void ClearStaticChunks()
    {
        foreach (var cached in cachedChunks.Values)
        {
            ClearMeshFilters(cached, true);
            Pools.DestroyAll(cached);
            cached.Destroy();
        }
        cachedChunks.Clear();
    }

    /// <summary>Builds the joined piece without waking it, so that nothing in it starts before all of it is in place.</summary>
    GameObject OptimiseChunk(string name, GameObject builtChunk)
    {
        var combined = new GameObject(name);
        CombineMeshes(builtChunk, combined);
        KeepBehaviour(builtChunk, combined);
        return combined;
    }
}

namespace Trovano;

/// <summary>A piece of track that is laid, with everything that was taken from the pools for it.</summary>
public readonly record struct SpawnBlock(int finalZPositon, bool isStaticChunk, GameObject? combinedInstance, List<GameObject> poolSpawnedObjects);

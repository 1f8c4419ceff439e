namespace Trovano;

/// <summary>A piece of track that lies there, with all that was taken from pools for it.</summary>
public readonly record struct SpawnBlock(int finalZPositon, bool isStaticChunk, GameObject? combinedInstance, List<GameObject> poolSpawnedObjects);

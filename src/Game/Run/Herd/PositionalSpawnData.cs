namespace Trovano;

/// <summary>An animal with a place of its own on the track. It is made when the rider comes near.</summary>
public sealed record PositionalSpawnData(AnimalMeta animalMeta, Vector3 spawnPosition, float spawnRotation, int skinidx, bool isBoss, bool startIdle);

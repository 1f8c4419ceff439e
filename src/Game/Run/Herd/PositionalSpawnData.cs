namespace Trovano;

/// <summary>An animal that waits at its own place on the track until the rider comes near.</summary>
public sealed record PositionalSpawnData(AnimalMeta animalMeta, Vector3 spawnPosition, float spawnRotation, int skinidx, bool isBoss, bool startIdle);

namespace Trovano;

// Animals that wait at their own places on the track, and the boss that comes back.
public sealed partial class AnimalSpawner
{
    readonly List<PositionalSpawnData> queuedPositionalSpawners = [], triggeredPositionalSpawers = [];

    float lastBossZ = FirstBossZ;
    const float FirstBossZ = -70, BossAgainAfter = 600;
    bool levelChunksHaveBoss, hasRevived;
    Animal? bossInstance;
    GenusName? bossGenus;

    public void SpawnPositionalAnimal(PositionalSpawnData spawnData)
    {
        if (!queuedPositionalSpawners.Contains(spawnData)) queuedPositionalSpawners.Add(spawnData);
    }

    void UpdatePositionalSpawns()
    {
        if (queuedPositionalSpawners.Count == 0) return;
        float reached = Player.Instance.Position.Z + animalSpawnPosition;
        foreach (var place in queuedPositionalSpawners)
            if (place.spawnPosition.Z < reached && !WaitsForTheBoss(place)) triggeredPositionalSpawers.Add(place);
        if (triggeredPositionalSpawers.Count == 0) return;
        // The animals leave the queue first, so that one that cannot be made is given up and none comes twice.
        foreach (var place in triggeredPositionalSpawers) queuedPositionalSpawners.Remove(place);
        try
        {
            foreach (var place in triggeredPositionalSpawers) Place(place);
        }
        finally
        {
            triggeredPositionalSpawers.Clear();
        }
    }

    void Place(PositionalSpawnData place)
    {
        var genus = place.animalMeta.genusName;
        if (ThemeManager.Instance.ZoneConfig is { } festival && !festival.IsZoneGenus(genus)) return;
        if (place.isBoss)
        {
            if (IsBossInPlay) return;
            bossInstance.Live?.RecycleAnimal();
        }
        if (SpawnAnimal(genus, place.spawnPosition, place.skinidx, place.isBoss, place.spawnRotation) is not { } animal) return;
        if (place.isBoss) OnBossAnimalSpawned(place.spawnPosition.Z, animal);
        if (!place.startIdle) return;
        animal.state = AnimalState.idle;
        animal.SetAnimBool("isIdle", true);
    }

    /// <summary>
    /// There is only one boss. Every piece of its track has a place for it, so that a rider who has missed it meets it again: it leaves unseen
    /// behind him, and waits at the next place. Until then the rider sees it, or still needs it.
    /// </summary>
    bool IsBossInPlay
    {
        get
        {
            const float outOfSight = 10;
            return bossInstance is { Alive: true, Object.Shown: true } boss
                && (boss.IsTheRiders || boss.Position.Z > Player.Instance.Position.Z - outOfSight);
        }
    }

    /// <summary>Whether the boss can still come to this place unseen, once the rider has left it behind.</summary>
    bool WaitsForTheBoss(PositionalSpawnData place)
    {
        const float comesUnseen = 80;
        return place.isBoss && IsBossInPlay && place.spawnPosition.Z > Player.Instance.Position.Z + comesUnseen;
    }

    public void OnBossAnimalSpawned(float zPos, Animal? instance) => (lastBossZ, bossInstance) = (zPos, instance);

    /// <summary>After a revive the ostrich of a boss mission may have stayed behind the rider for good. Then this brings another one.</summary>
    void TryFallbackBossSpawn(float z)
    {
        if (!BossMissionManager.Instance.bossMissionActivated || GM.Instance.activeWorldState != ActiveWorldState.Special_Boss) return;
        if (levelChunksHaveBoss || !hasRevived || bossInstance is { Alive: true, Object.Shown: true }) return;
        if (Player.Instance.steed?.animalVariantMeta is BossAnimalVariantMeta || z - lastBossZ < BossAgainAfter) return;
        bossGenus ??= BossMissionManager.Instance.activeBossGenus;
        var track = LevelSpawner.Instance.GetPathStateAt(animalSpawnPosition + z);
        if (bossGenus != GenusName.ostrich || !track.isValid) return;
        if (SpawnAnimal(GenusName.ostrich, new(track.pathMiddle, 0, track.zPos), isBoss: true, skipSpecialEventSpawn: true) is { } boss)
            OnBossAnimalSpawned(z, boss);
    }

    void ForgetBoss()
    {
        OnBossAnimalSpawned(FirstBossZ, null);
        bossGenus = null;
        hasRevived = false;
        levelChunksHaveBoss = LevelSpawner.Instance.currentWorld!.activeZones.Any(static zone =>
            zone.levelChunks.Any(static chunk => chunk.Object.All<LevelPrefabSpawner>(hidden: true).Exists(static p => p.isBoss)));
    }
}

namespace Trovano;

/// <summary>Lets one skin run everywhere, from the first metre on, until it is reset.</summary>
[Option("AnimalChance")]
static class AnimalChance
{
    const float Often = 2000, BehindTheStart = -200;

    /// <summary>The skins that were changed, with the distance in metres from which each normally appears.</summary>
    static readonly PerGame<Dictionary<AnimalVariantMeta, float>> changed = new(static () => []);

    static CheatOptions Cheats => CheatOptions.Current;

    public static void Apply()
    {
        Log.Info($"id = {Cheats.AnimalId}");
        if (Cheats.AnimalId < 0 || AnimalManager.Instance.GetAnimalMeta(Cheats.Animal) is not { animalVariantsMeta: { Count: > 0 } variants }) return;
        Cheats.AnimalId = Math.Min(Cheats.AnimalId, variants.Count - 1);
        var variant = variants[Cheats.AnimalId];
        changed.Value.TryAdd(variant, variant.minDistToSpawn);
        (variant.modifiedSpawnChance, variant.minDistToSpawn) = (Often, BehindTheStart);
    }

    public static void Restore()
    {
        foreach (var (variant, metres) in changed.Value) (variant.modifiedSpawnChance, variant.minDistToSpawn) = (variant.spawnChance, metres);
        changed.Value.Clear();
    }
}

[Option("EasyRun")]
static class EasyRuns
{
    /// <summary>Moves the rider to the side of the track, where there are no obstacles.</summary>
    public static void EasyRun() => Player.Existing?.steed.Live?.Position += new Vector3(70, 0, 0);
}

namespace Trovano;

public sealed partial class LevelPrefabSpawner
{
    public bool spawnAnimal;
    public GenusName genusName;

    /// <summary>Lies below the animal, if set.</summary>
    public GameObject? nest;

    public float animalRotation;

    /// <summary>Where the animal waits beside each of the templates, in their order.</summary>
    public Vector3[] animalOffset = [];

    /// <summary>Which variant of the species it is, or -1 for any, as in the herd.</summary>
    public int skinIntInGenus = -1;

    public float spawnChancePercentage = 100;
    public bool startIdle, isBoss;

    List<GameObject>? SpawnAnimalSpawner(bool spawnFromPool, bool animalOnly)
    {
        returnObjects.Clear();
        if (AnimalManager.Instance.GetAnimalMeta(genusName) is not { } species) return null;
        bool festival = ThemeManager.Instance.ZoneConfig is not null, race = PVPManager.IsRacing;
        bool comes = (festival || IsAnimalAllowed(genusName)) && IsDrawn(species);
        // In a race the animal comes by each rider's own zoo and luck, but the track must be the same for all. So the rock beside it is put up in any
        // case.
        if (!comes && !race) return null;

        int place = PVPRandom.Range(0, realLevelPrefabArray.Length);
        float learned = species.animalUpgrades.GetUpgrade(UpgradeKeys.spawnGeographyChange)?.Value ?? float.MaxValue;
        if (!festival && !race && learned < realLevelPrefabArray.Length) place = (int)learned;

        var at = Position;
        if (!animalOnly && place < animalOffset.Length) at += animalOffset[place];
        float heading = dontRandomiseRotation ? animalRotation : PVPRandom.Range(0, 360);
        if (Object.LossyScale.X < 0) heading = -heading;
        if (comes) AnimalSpawner.Instance.SpawnPositionalAnimal(new(species, at, heading, skinIntInGenus, isBoss, startIdle));

        if (!animalOnly && place < realLevelPrefabArray.Length) Collect(SpawnPrefab(realLevelPrefabArray[place], spawnFromPool));
        if (nest is not null) Collect(spawnFromPool ? Pools.Take(nest, at, Quaternion.Identity) : nest.Copy(at));
        return returnObjects.Count > 0 ? returnObjects : null;
    }

    bool IsDrawn(AnimalMeta species)
    {
        float upgraded = species.animalUpgrades.GetUpgrade(UpgradeKeys.spawnChance)?.Value ?? 0;
        return spawnChancePercentage * (1 + upgraded) >= World.Dice.Range(0, 100);
    }

    public static bool IsAnimalAllowed(GenusName genusName) => LevelSpawner.Instance.LoadedWorldMeta?.HasOpened(genusName) == true;
}

namespace Trovano;

public sealed partial class LevelPrefabSpawner
{
    public bool spawnAnimal;
    public GenusName genusName;

    /// <summary>What lies below the animal.</summary>
    public GameObject? nest;

    public float animalRotation;

    /// <summary>Where it waits beside each of the templates.</summary>
    public Vector3[] animalOffset = [];

    /// <summary>Its place among the variants; -1 leaves it to the herd.</summary>
    public int skinIntInGenus = -1;

    public float spawnChancePercentage = 100;
    public bool startIdle, isBoss;

    List<GameObject>? SpawnAnimalSpawner(bool spawnFromPool, bool animalOnly)
    {
        returnObjects.Clear();
        if (AnimalManager.Instance.GetAnimalMeta(genusName) is not { } species) return null;
        bool festival = ThemeManager.Instance.ZoneConfig is not null, race = PVPManager.IsRacing;
        bool comes = (festival || IsAnimalAllowed(genusName)) && IsDrawn(species);
        // Racers have other animals and other luck, but the same track: what one of them waits by stands there in any case.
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

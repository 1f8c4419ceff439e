namespace Trovano;

/// <summary>What one level of an airship brings, and what it costs.</summary>
public sealed class ShipLevelUpgrade
{
    readonly List<AnimalMeta> species = [];

    public int[] includedLevelChunksPerZone = [];

    /// <summary>All species that can be met from this level on, the newest last.</summary>
    public GenusName[] includedAnimals = [];

    public UpgradeRequirement[] requirements = [];
    public int cost;

    public bool IsAnimalIncluded(GenusName genus) => Array.IndexOf(includedAnimals, genus) >= 0;

    public AnimalMeta[] GetIncludedAnimalMeta()
    {
        species.Clear();
        foreach (var genus in includedAnimals)
            if (AnimalManager.Instance.GetAnimalMeta(genus) is { } known) species.Add(known);
        return [.. species];
    }
}

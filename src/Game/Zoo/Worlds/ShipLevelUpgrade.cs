namespace Trovano;

/// <summary>What one level of an airship brings, and what it costs.</summary>
public sealed class ShipLevelUpgrade
{
    public int[] includedLevelChunksPerZone = [];
    public GenusName[] includedAnimals = [];
    public UpgradeRequirement[] requirements = [];
    public int cost;

    public bool IsAnimalIncluded(GenusName genus) => Array.IndexOf(includedAnimals, genus) >= 0;
}

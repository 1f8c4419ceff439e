namespace Trovano;

/// <summary>A species.</summary>
public sealed class AnimalMeta
{
    public GenusName genusName = GenusName.none;
    public Area area = Area.None;
    public List<AnimalVariantMeta> animalVariantsMeta = [];
    public UpgradeContainer animalUpgrades { get; } = new();

    public string LocalizationTermName => $"Animal/{genusName}Name";
}

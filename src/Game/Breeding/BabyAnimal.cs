namespace Trovano;

/// <summary>A young animal that follows the rider.</summary>
public sealed class BabyAnimal : Component
{
    public AnimalVariantMetaBase? animalVariantMeta;
    public ZooEnclosureSection? parentEnclosure;
    public UpgradeContainer babyUpgrades { get; } = new();

    public void Init_Game() { }
}

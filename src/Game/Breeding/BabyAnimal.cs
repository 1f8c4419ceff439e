/*
 * Carries a baby's variant, pen and upgrades; Despawn has the pen remove the baby, and does
 * nothing if there is no pen.
 */
namespace Trovano;

/// <summary>A young animal that follows the rider.</summary>
public sealed class BabyAnimal : Component
{
    public AnimalVariantMetaBase? animalVariantMeta;
    public ZooEnclosureSection? parentEnclosure;
    public UpgradeContainer babyUpgrades { get; } = new();

    public void Init_Game() { }
    public void Init_Zoo(Animal parent) { }
    public void AcknowledgeClick() { }
    public void Despawn() => parentEnclosure?.RemoveAnimal(this);
}

namespace Trovano;

// Which animals can be caught during a ride.
public sealed partial class ZooManager
{
    /// <summary>Festivals, special bosses and breeding have rules of their own. The first of them that knows the animal decides.</summary>
    public bool CanCaptureAnimal(Animal? animal, bool fromRevive = false)
    {
        if (animal is null || PVPManager.IsRacing) return false;
        bool allowed = SpecialEventManager.Instance.CanCaptureAnimal(animal, out bool handled);
        if (handled) return allowed;
        allowed = SpecialBossManager.Instance.CanCaptureAnimal(animal, out handled);
        if (handled) return allowed;
        allowed = BreedingManager.Instance.CanCaptureAnimal(animal, out handled);
        return handled ? allowed : CanCaptureAnimal(animal.animalVariantMeta);
    }

    public bool CanCaptureAnimal(AnimalVariantMetaBase? variant)
    {
        if (UIController.Instance.radialIndicator.Live is { } ring)
        {
            ring.SetIconSprite(null, null);
            ring.SetFillColor(null);
        }
        return variant is not null && !PVPManager.IsRacing
            && variant.genusName != GenusName.epic && variant.area != Area.Tutorial
            && animalDatabase.TryGetValue(variant.id, out var counter) && counter.Value == 0;
    }
}

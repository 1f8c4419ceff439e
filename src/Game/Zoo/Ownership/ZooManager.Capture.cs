namespace Trovano;

// Which animals of a run may be caught.
public sealed partial class ZooManager
{
    /// <summary>Visitors, a special boss and a match for breeding have rules of their own; the first that knows the animal decides.</summary>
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

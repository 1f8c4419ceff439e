namespace Trovano;

public sealed class SubscribeEpicAnimalController
{
    public bool IsPurchase;

    /// <summary>The variant to show in place of another; none would empty the special enclosures.</summary>
    public AnimalVariantMetaBase GetAnimalVariantMeta(AnimalVariantMetaBase variant) => variant;

    public AnimalVariantMetaBase? GetUpgradeAnimal(AnimalVariantMetaBase variant) => null;
    public bool HasAnimalInSubscribe() => false;
    public bool IsSubscribeAnimal(string id) => false;
    public bool HasSubscribeByAnimlaId(string id) => false;
    public bool HasUpgradeAnimal(string id) => false;

    /// <summary>A run never begins without an animal: a missing one becomes the first buffalo, which is then kept.</summary>
    public void CheckSteedAnimal(ref AnimalVariantMeta? startingVariantMeta)
    {
        if (startingVariantMeta is not null) return;
        Log.Error("No starting variant meta");
        startingVariantMeta = AnimalManager.Instance.GetAnimalVariant("buffalo0");
        if (startingVariantMeta is not null) ZooManager.Instance.SetStartingAnimal(startingVariantMeta, false);
    }
}

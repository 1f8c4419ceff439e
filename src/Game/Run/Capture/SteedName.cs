namespace Trovano;

/// <summary>Says what kind of animal is ridden. The name on a photo is the animal's own.</summary>
sealed class SteedName : Component
{
    public override void OnEnable()
    {
        if (Player.Existing?.steed.Live?.animalVariantMeta is { } animal) Get<Text>()!.Value = Texts.Get(animal.LocalizationTermName);
    }
}

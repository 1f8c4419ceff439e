namespace Trovano;

/// <summary>The face of the animal that the player rides.</summary>
public sealed class SteedPicture : Component
{
    public override void OnEnable()
    {
        if (Player.Existing?.steed.Live?.animalVariantMeta is { } animal && Get<Image>() is { } picture) 
            picture.Sprite = Portraits.Of(animal.id, () => AnimalLook.Build(animal.genusName.ToString(), animal.id));
    }
}

namespace Trovano;

/// <summary>The head of an animal as a picture for the screens.</summary>
public static class AnimalFace
{
    static readonly PortraitView bust = new(Yaw: 36, Pitch: 4, Pixels: 384, Outline: 0.9f, Room: 1.9f);

    /// <summary>For animals that are so flat that from the front they would be a line.</summary>
    static readonly PortraitView fromAbove = new(Pitch: 46);

    public static Sprite Of(AnimalVariantMetaBase animal) =>
        Portraits.Of(animal.id, () => Model(animal), animal.genusName.Name == "mantaray" ? fromAbove : null);

    /// <summary>A larger picture with the shoulders, for windows that crop it.</summary>
    public static Sprite Bust(AnimalVariantMetaBase animal) => Portraits.Of(animal.id + " bust", () => Model(animal), bust);

    static GameObject Model(AnimalVariantMetaBase animal) => AnimalLook.Build(animal.genusName.Name, animal.id);

    /// <summary>Shows an animal that the player has not caught yet as a shadow.</summary>
    public static void Show(Image picture, AnimalVariantMetaBase animal, bool known = true) =>
        (picture.Sprite, picture.Greyed, picture.Colour) = (Of(animal), known ? 0 : 1, known ? Colour.White : Theme.Unknown);
}

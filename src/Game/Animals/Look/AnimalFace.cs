namespace Trovano;

/// <summary>The head of an animal as a picture for the screens.</summary>
public static class AnimalFace
{
    static readonly PortraitView face = new(), bust = new(Yaw: 36, Pitch: 4, Pixels: 384, Outline: 0.9f, Room: 1.9f);

    public static Sprite Of(AnimalVariantMetaBase animal) => Portraits.Of(animal.id, () => Model(animal), Of(animal, face));

    /// <summary>A larger picture with the shoulders, for windows that crop it.</summary>
    public static Sprite Bust(AnimalVariantMetaBase animal) => Portraits.Of(animal.id + " bust", () => Model(animal), Of(animal, bust));

    static PortraitView Of(AnimalVariantMetaBase animal, PortraitView usual)
    {
        var turned = AnimalLook.Shape(AnimalLook.BodyOf(animal.genusName.Name, animal.id)).Portrait;
        return turned == default ? usual : usual with { Yaw = usual.Yaw + turned.X, Pitch = usual.Pitch + turned.Y };
    }

    static GameObject Model(AnimalVariantMetaBase animal) => AnimalLook.Build(animal.genusName.Name, animal.id);

    /// <summary>Shows an animal that the player has not caught yet as a shadow.</summary>
    public static void Show(Image picture, AnimalVariantMetaBase animal, bool known = true) =>
        (picture.Sprite, picture.Greyed, picture.Colour) = (Of(animal), known ? 0 : 1, known ? Colour.White : Theme.Unknown);
}

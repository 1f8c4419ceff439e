namespace Trovano;

/// <summary>The head of an animal as a picture for the screens.</summary>
public static class AnimalFace
{
    static readonly Colour unknown = new(0.2f, 0.15f, 0.3f, 1);

    public static Sprite Of(AnimalVariantMetaBase animal) => Portraits.Of(animal.id, () => AnimalLook.Build(animal.genusName.Name, animal.id));

    /// <summary>Who is not caught yet is only a shadow.</summary>
    public static void Show(Image picture, AnimalVariantMetaBase animal, bool known = true) =>
        (picture.Sprite, picture.Greyed, picture.Colour) = (Of(animal), known ? 0 : 1, known ? Colour.White : unknown);
}

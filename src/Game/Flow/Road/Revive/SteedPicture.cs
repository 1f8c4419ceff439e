namespace Trovano;

/// <summary>Shows the face of the animal that the player rides.</summary>
public sealed class SteedPicture : Component
{
    /// <summary>Returns another picture to show, or null for the steed's face.</summary>
    public Func<Sprite?> Instead = static () => null;

    /// <summary>The face on a disc of sky, where even dark fur can be seen.</summary>
    public static GameObject Medallion(float size) =>
        Kit.Panel("Steed", Look.Chosen, Hue.Blue, radius: size).Sized(size, size)
            .With(Kit.Icon("Face", "buffalo", size * 0.9f).At(Anchor.Centre).And<SteedPicture>());

    public override void OnEnable()
    {
        if (Get<Image>() is not { } picture) return;
        if (Instead() is { } other) picture.Sprite = other;
        else if (Player.Existing?.steed.Live?.animalVariantMeta is { } animal) picture.Sprite = AnimalFace.Of(animal);
    }
}

/*
 * Finds the picture for an icon path: the folder at its start decides between animal and hat, and
 * the rest is the name. Hats go on to OfHat, which looks them up in a table read per game. Null
 * means that neither has a picture for it.
 */
namespace Trovano;

/// <summary>Takes the pictures of animals and hats from their models, so nobody has to paint icons for them.</summary>
static class RewardPictures
{
    const string Animals = "Ostrix/Textures/Icons/Animal/", Hats = "Ostrix/Textures/Icons/Hat/";

    static readonly PortraitView whole = new(Yaw: 24, Pitch: 10, HeadOnly: false, Outline: 2.6f);

    static readonly PerGame<Dictionary<string, HatEntry>> hats = new(static () => HatEntry.ReadAll().ToDictionary(static hat => hat.Name));

    public static Sprite? Find(string path)
    {
        if (path.StartsWith(Animals, StringComparison.OrdinalIgnoreCase) && AnimalManager.Existing is { } animals)
        {
            string name = path[Animals.Length..];
            // Only a name with a pet's age that is also a named skin is built as a pet; otherwise
            // it is looked up as an ordinary animal.
            if (PetAge.Of(name) is { } level && NamedSkins.Find(name) is { } pet) return Portraits.Of(name, () => PetAge.Build(pet.Name, level), whole);
            return animals.GetAnimalVariant(name) is { } animal ? AnimalFace.Of(animal) : null;
        }
        return path.StartsWith(Hats, StringComparison.OrdinalIgnoreCase) ? OfHat(path[Hats.Length..]) : null;
    }

    /// <summary>
    /// An unknown name gives null, and a hat without a shape gets the plain "hat" sprite.
    /// </summary>
    public static Sprite? OfHat(string name) => hats.Value.GetValueOrDefault(name) switch
    {
        null => null,
        { Shape: "" } => new("hat"),
        var hat => Portraits.Of("hat " + name, () => HatLook.Build(hat.Name, hat.Shape, hat.Trims, hat.Colours), whole),
    };
}

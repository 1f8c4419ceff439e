using System.Collections.Frozen;

namespace Trovano;

/// <summary>
/// Animals with a name of their own, which never appear in the herd. Each group of them is a folder in content/Animals, and each animal a
/// file in it, which names its species: content/Animals/epic/luckyLamb.json is a sheep.
/// </summary>
static class NamedSkins
{
    /// <summary>A pet's name is followed by this and its level.</summary>
    const string Age = "_lvl";

    /// <param name="Body">Its own name if it has a shape of its own, otherwise its species. AnimalLook and AnimalMoves know it by this.</param>
    public sealed record Place(GenusName Group, string Name, string Species, string Body)
    {
        public string Path => $"Animals/{Group}/{Name}";
    }

    static readonly PerGame<FrozenDictionary<string, Place>> places = new(static () =>
        GenusName.Groups.SelectMany(In).ToFrozenDictionary(static place => place.Name, StringComparer.OrdinalIgnoreCase));

    static IEnumerable<Place> In(GenusName group) => Content.Names($"Animals/{group}").Select(name => Find(group, name));

    static Place Find(GenusName group, string name)
    {
        var skin = Content.Read<AnimalSkin>($"Animals/{group}/{name}");
        return new(group, name, skin.Species, skin.Shape is null ? skin.Species : name);
    }

    /// <summary>Null for the skins of a species, and for names that are no animals.</summary>
    public static Place? Find(string skin) =>
        places.Value.GetValueOrDefault(skin.IndexOf(Age, StringComparison.Ordinal) is >= 0 and var end ? skin[..end] : skin);

    public static IEnumerable<string> All => places.Value.Keys;

    /// <summary>Those with a shape of their own. The browser of scenes shows them like species.</summary>
    public static IEnumerable<string> WithOwnShape => from place in places.Value.Values where place.Body == place.Name orderby place.Name select place.Name;

    public static IEnumerable<Place> Of(GenusName group) =>
        places.Value.Values.Where(place => place.Group == group).OrderBy(static place => place.Name, StringComparer.Ordinal);
}

using System.Collections.Frozen;

namespace Trovano;

/// <summary>
/// Animals with a name of their own, that no herd shows. Each group of them is a folder in content/Animals, and each animal a file
/// in it, which tells whose body it has: content/Animals/epic/luckyLamb.json is a sheep.
/// </summary>
static class NamedSkins
{
    /// <summary>Pets have a number for their age behind their name.</summary>
    const string Age = "_lvl";

    public sealed record Place(GenusName Group, string Name, string Species)
    {
        public string Path => $"Animals/{Group}/{Name}";
    }

    static readonly PerGame<FrozenDictionary<string, Place>> places = new(static () =>
        GenusName.Groups.SelectMany(In).ToFrozenDictionary(static place => place.Name, StringComparer.OrdinalIgnoreCase));

    static IEnumerable<Place> In(GenusName group) =>
        Content.Names($"Animals/{group}").Select(name => new Place(group, name, Content.Read<AnimalSkin>($"Animals/{group}/{name}").Species));

    /// <summary>None for the skins of a species, and for what is no animal.</summary>
    public static Place? Find(string skin) => places.Value.GetValueOrDefault(skin.IndexOf(Age, StringComparison.Ordinal) is >= 0 and var end ? skin[..end] : skin);

    public static IEnumerable<string> All => places.Value.Keys;

    public static IEnumerable<Place> Of(GenusName group) => places.Value.Values.Where(place => place.Group == group).OrderBy(static place => place.Name, StringComparer.Ordinal);
}

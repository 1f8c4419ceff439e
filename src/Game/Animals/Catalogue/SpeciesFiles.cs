using System.Collections.Frozen;

namespace Trovano;

/// <summary>The files of all species, read once per game. Worlds, herds and levels get their species from here.</summary>
static class SpeciesFiles
{
    static readonly PerGame<FrozenDictionary<GenusName, Species>> files = new(static () =>
        GenusName.All.Where(static genus => !genus.IsGroup).ToFrozenDictionary(static genus => genus, static genus => AnimalLook.Shape(genus.Name)));

    /// <summary>Null for a group.</summary>
    public static Species? Of(GenusName genus) => files.Value.GetValueOrDefault(genus);

    /// <summary>The species of a world in the order of their pens.</summary>
    public static (GenusName Genus, Home Home)[] In(Area world) =>
    [
        .. from file in files.Value
           let home = file.Value.Home
           where home.World == world
           orderby RankOf(home), home.Rank is null, file.Key.Name
           select (file.Key, home),
    ];

    public static int RankOf(Home home) =>
        home.Rank ?? files.Value.Values.Select(static file => file.Home)
            .Where(other => other.World == home.World && other.Level <= home.Level).Max(static other => other.Rank) ?? 1;
}

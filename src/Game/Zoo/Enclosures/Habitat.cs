namespace Trovano;

/// <summary>What a species feels at home in: the ground, the trees and the colours of its pen.</summary>
sealed record Habitat
{
    const string File = $"Places/{ShipParts.Place}/Habitats";

    /// <summary>A zone of the ship.</summary>
    public required string Colours { get; init; }

    /// <summary>A prop; that of a big pen has "Big" behind its name.</summary>
    public required string Ground { get; init; }

    /// <summary>The first stands there from the start, the second comes with a level.</summary>
    public required string[] Trees { get; init; }

    static Dictionary<string, Habitat> All => Content.Read<Dictionary<string, Habitat>>(File);

    public static Habitat Of(GenusName species) => SpeciesFiles.Of(species) is { } file ? Require(file.Habitat, file) : All.Values.First();

    public static Habitat Require(string name, object namedBy) => All.GetValueOrDefault(name) ?? throw Content.Unknown("habitat", name, All.Keys, namedBy);

    public GameObject Build(string prop) => Scenery.Build(ShipParts.Place, Colours, prop);

    [ContentCheck("Places/*/Habitats.json")]
    static void Check(string path)
    {
        var zones = Place.Named(ShipParts.Place).Zones;
        var props = SceneryStore.BookOf(ShipParts.Place);
        foreach (var habitat in Content.Read<Dictionary<string, Habitat>>(path).Values)
        {
            if (!zones.ContainsKey(habitat.Colours)) throw Content.Unknown("zone", habitat.Colours, zones.Keys, habitat);
            if (habitat.Trees.Length != 2) throw Content.Wrong(habitat, "trees", "a habitat has two trees");
            foreach (string prop in (string[])[habitat.Ground, habitat.Ground + "Big", .. habitat.Trees])
                if (!props.ContainsKey(prop)) throw Content.Unknown("prop", prop, props.Keys, habitat);
        }
    }
}

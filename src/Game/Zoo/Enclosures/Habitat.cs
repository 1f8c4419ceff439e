namespace Trovano;

/// <summary>What a species feels at home in: the ground, the trees and the colours of its pen.</summary>
sealed record Habitat
{
    static readonly string[] ships = [ShipParts.Place, ShipKit.Ocean.Place, ShipKit.Space.Place];

    /// <summary>The place whose props and colours this habitat uses: that of the ship in whose file it stands.</summary>
    public string Ship { get; init; } = ShipParts.Place;

    /// <summary>The zone of the ship from which the colours come.</summary>
    public required string Colours { get; init; }

    /// <summary>The name of a prop. A big pen uses the one with "Big" behind its name.</summary>
    public required string Ground { get; init; }

    /// <summary>Two props: the first stands there from the start, the second comes with a level.</summary>
    public required string[] Trees { get; init; }

    /// <summary>If this is set, the home, the fence and the carpet with this name stand in the pen, whatever its level.</summary>
    public string Dress { get; init; } = "";

    /// <summary>Whether a pen for a group of species is twice as wide. For a single species its own file says so.</summary>
    public bool IsBig { get; init; }

    static Dictionary<string, Habitat> All => all("");

    static readonly Func<string, Dictionary<string, Habitat>> all = Memo.Of<string, Dictionary<string, Habitat>>(static _ => ships
        .SelectMany(static ship => Content.Read<Dictionary<string, Habitat>>($"Places/{ship}/Habitats")
            .Select(named => (named.Key, named.Value with { Ship = ship })))
        .ToDictionary(static named => named.Key, static named => named.Item2));

    /// <summary>A group of species uses the habitat of its own name if there is one, or else the first.</summary>
    public static Habitat Of(GenusName species) =>
        SpeciesFiles.Of(species) is { } file ? Require(file.Habitat, file) : All.GetValueOrDefault(species.Name) ?? All.Values.First();

    public static Habitat Require(string name, object namedBy) => All.GetValueOrDefault(name) ?? throw Content.Unknown("habitat", name, All.Keys, namedBy);

    public GameObject Build(string prop) => Scenery.Build(Ship, Colours, prop);

    [ContentCheck("Places/*/Habitats.json")]
    static void Check(string path)
    {
        var place = Place.Named(path.Split('/') is ["Places", var ship, ..] ? ship : ShipParts.Place);
        var zones = place.Zones;
        string[] props = [.. SceneryStore.NamesIn(place)];
        foreach (var habitat in Content.Read<Dictionary<string, Habitat>>(path).Values)
        {
            if (!zones.ContainsKey(habitat.Colours)) throw Content.Unknown("zone", habitat.Colours, zones.Keys, habitat);
            if (habitat.Trees.Length != 2) throw Content.Wrong(habitat, "trees", "a habitat has two trees");
            foreach (string prop in (string[])[habitat.Ground, habitat.Ground + "Big", .. habitat.Trees, .. habitat.Dress == "" ? Array.Empty<string>()
                : [habitat.Dress + "Home", habitat.Dress + "Fence", habitat.Dress + "Ground"]])
                if (!props.Contains(prop)) throw Content.Unknown("prop", prop, props, habitat);
        }
    }
}

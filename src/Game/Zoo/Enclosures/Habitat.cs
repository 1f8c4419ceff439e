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

    public required GenusName[] Species { get; init; }

    public static Habitat Of(GenusName species)
    {
        var all = Content.Read<Habitat[]>(File);
        return Array.Find(all, habitat => habitat.Species.Contains(species)) ?? all[0];
    }

    public GameObject Build(string prop) => Scenery.Build(ShipParts.Place, Colours, prop);

    [ContentCheck("Places/*/Habitats.json")]
    static void Check(string path)
    {
        var zones = Place.Named(ShipParts.Place).Zones;
        var props = SceneryStore.BookOf(ShipParts.Place);
        foreach (var habitat in Content.Read<Habitat[]>(path))
        {
            if (!zones.ContainsKey(habitat.Colours)) throw Content.Unknown("zone", habitat.Colours, zones.Keys, habitat);
            if (habitat.Trees.Length != 2) throw Content.Wrong(habitat, "trees", "a habitat has two trees");
            foreach (string prop in (string[])[habitat.Ground, habitat.Ground + "Big", .. habitat.Trees])
                if (!props.ContainsKey(prop)) throw Content.Unknown("prop", prop, props.Keys, habitat);
        }
    }
}

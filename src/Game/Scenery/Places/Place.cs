using System.Collections.Concurrent;

namespace Trovano;

/// <summary>
/// A place of the game: its colours, and its zones, which change some of them. What a place does not say it takes from the
/// place "Common".
/// </summary>
sealed record Place
{
    public const string Common = "Common";
    static readonly ConcurrentDictionary<string, Place> known = new(StringComparer.OrdinalIgnoreCase);

    public string Name { get; private set; } = "";

    public Colours Colours { get; init; } = new();
    public Dictionary<string, Zone> Zones { get; init; } = [];

    /// <summary>The zone's own look of a thing, then the place's, then the common one.</summary>
    IEnumerable<Colours> Layers(string zone)
    {
        if (Zones.TryGetValue(zone, out var own)) yield return own.Colours;
        yield return Colours;
        if (Name != Common) yield return Named(Common).Colours;
    }

    public static Place Named(string name) => known.GetOrAdd(name, static name =>
    {
        var place = Content.Read<Place>($"Places/{name}/Place");
        place.Name = name;
        return place;
    });

    public Zone Zone(string name) => Zones.GetValueOrDefault(name) ?? throw Content.Unknown("zone", name, Zones.Keys, this);

    public Skin MakeSkin(string zone, Paint paint)
    {
        var colours = PaintNames.Of(paint).Select(colour => Find(zone, paint, colour)
            ?? throw new InvalidOperationException($"neither {Name} nor {Common} has a {paint} colour \"{colour}\""));
        return new($"{Name} {zone} {paint}", [.. colours]);
    }

    Colour? Find(string zone, Paint paint, string colour)
    {
        foreach (var layer in Layers(zone))
            if (layer[paint].TryGetValue(colour, out var found)) return found;
        return null;
    }
}

/// <summary>Colours by name for each paint. Opacity is glow: far things hold their colour in the haze with it.</summary>
sealed record Colours
{
    public Dictionary<string, Colour> Land { get; init; } = [];
    public Dictionary<string, Colour> Things { get; init; } = [];
    public Dictionary<string, Colour> Far { get; init; } = [];
    public Dictionary<string, Colour> Ship { get; init; } = [];

    public Dictionary<string, Colour> this[Paint paint] => paint switch
    {
        Paint.Land => Land,
        Paint.Things => Things,
        Paint.Far => Far,
        _ => Ship,
    };
}

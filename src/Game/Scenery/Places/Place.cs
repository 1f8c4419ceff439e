namespace Trovano;

/// <summary>
/// A place of the game: its colours, and its zones, which may change some of them. It takes everything that it does not
/// have itself from the place "Common".
/// </summary>
sealed record Place
{
    public const string Common = "Common";
    static readonly Func<string, Place> named = Memo.Of<string, Place>(static name =>
    {
        string[] places = Content.Folders("Places");
        string folder = places.FirstOrDefault(p => p.Equals(name, StringComparison.OrdinalIgnoreCase))
            ?? throw new FormatException($"no place \"{name}\"{Nearest.Question(name, places)}");
        return Content.Read<Place>($"Places/{folder}/Place") with { Name = folder };
    });

    /// <summary>Ignores upper and lower case, because the game writes the names of its worlds in several ways.</summary>
    public static Place Named(string name) => named(name);

    public string Name { get; init; } = "";

    /// <summary>The place whose props this one can use in its own colours. Its own props go first.</summary>
    public string? Borrows { get; init; }

    /// <summary>The particles in its air.</summary>
    public string[] Weather { get; init; } = [];

    /// <summary>The name of a prop made of light that shines in front of its sky.</summary>
    public string? SkyGlow { get; init; }

    public Colours Colours { get; init; } = new();

    /// <summary>The ground and the banks for zones that have none of their own.</summary>
    public Zone Land { get; init; } = new();

    public Dictionary<string, Zone> Zones { get; init; } = [];

    /// <summary>The places in which its props are searched for, in this order.</summary>
    public IEnumerable<string> Kin => [Name, .. Borrows is null ? [Common] : Named(Borrows).Kin];

    /// <summary>Where colours are searched for: in the zone, then in the place, then in "Common".</summary>
    IEnumerable<Colours> Layers(string zone)
    {
        if (Zones.TryGetValue(zone, out var own)) yield return own.Colours;
        yield return Colours;
        if (Name != Common) yield return Named(Common).Colours;
    }

    public Zone Zone(string name) => Zones.GetValueOrDefault(name)?.On(Land)
        ?? throw new ArgumentException($"{Name} has no zone \"{name}\"{Nearest.Question(name, Zones.Keys)}");

    public Skin MakeSkin(string zone, Paint paint)
    {
        var colours = PaintNames.Of(paint).Select(colour => Find(zone, paint, colour)
            ?? throw new InvalidOperationException($"neither {Name} nor {Common} has a {paint} colour \"{colour}\""));
        return new($"{Name} {zone} {paint}", [.. colours.Select(dye => dye.Colour)]);
    }

    Dye? Find(string zone, Paint paint, string colour)
    {
        foreach (var layer in Layers(zone))
            if (layer[paint].TryGetValue(colour, out var found)) return found;
        return null;
    }
}

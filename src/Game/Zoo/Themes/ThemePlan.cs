namespace Trovano;

/// <summary>A theme as its file tells it: content/Zoo/Themes/NAME.json. Its props stand in content/Places/Festivals.</summary>
sealed record ThemePlan
{
    /// <summary>The place of the scenery that has the props of all festivals, and its only zone.</summary>
    public const string Place = "Festivals", Zone = "all";

    [Between(1, 1000)] public int Priority { get; init; } = 100;

    /// <summary>What stands in place of trees, rocks and shrubs, and what hangs on them: in every world, and what comes to it in some.</summary>
    public DressPlan Everywhere { get; init; } = new();
    public Dictionary<string, DressPlan> In { get; init; } = [];

    /// <summary>In place of crates.</summary>
    public DrawnProps? Crates { get; init; }

    /// <summary>Of a hundred crates on the first piece of the track so many are its own: hardly anybody sets out into a festival and finds nothing.</summary>
    [Between(0, 100)] public int FirstCrates { get; init; }

    /// <summary>In place of grass, flowers and reeds.</summary>
    public string? Growth { get; init; }

    /// <summary>Trails animals of the herd.</summary>
    public DrawnProps? Followers { get; init; }

    /// <summary>Stands among the hills, too far away to come nearer.</summary>
    public string? Horizon { get; init; }

    public string? Flag { get; init; }
    public string? Light { get; init; }
    public string? Particles { get; init; }
    public string Music { get; init; } = "";

    /// <summary>Worlds, ships and kinds of run in which it is not worn, in small letters.</summary>
    public string[] NotIn { get; init; } = [];

    IEnumerable<string> AllProps =>
        [.. Everywhere.AllProps, .. In.Values.SelectMany(static dress => dress.AllProps), .. Crates?.Props ?? [], .. Followers?.Props ?? [], .. ((string?[])[Growth, Flag, Horizon]).OfType<string>()];

    [ContentCheck("Zoo/Themes/*.json")]
    static void Check(string path)
    {
        var theme = Content.Read<ThemePlan>(path);
        var props = SceneryStore.NamesIn(Trovano.Place.Named(Place));
        foreach (string prop in theme.AllProps) Content.Require("prop of a festival", prop, props, theme);
        foreach (var dress in theme.In.Values.Append(theme.Everywhere))
        {
            dress.Colours.CheckNames();
            if (dress.Colours.Land.ContainsKey("water")) throw Content.WrongText(dress.Colours, "water", "water looks like water in every season, or somebody rides into it");
        }
        foreach (string world in theme.In.Keys) Content.Require("world", world, Enum.GetNames<Area>(), theme.In);
        if (theme.Light is { } light) Content.Require("light", light, Content.Names("Lights"), theme);
        if (theme.Particles is { } particles) Content.Require("particles", particles, Content.Names("Particles"), theme);
        if (theme.Music != "") Content.Require("music", theme.Music, Content.Names("Sound/Music"), theme);
        string[] known = [.. Names<Area>(), .. Names<ZooAirshipType>(), .. Names<ActiveWorldState>()];
        foreach (string key in theme.NotIn) Content.Require("world, ship or kind of run", key, known, theme);
    }

    static IEnumerable<string> Names<T>() where T : struct, Enum => Enum.GetNames<T>().Select(static name => name.ToLowerInvariant());
}

/// <summary>A festival's own map: content/Zoo/Maps/NAME.json. It takes the zones of a world as they are.</summary>
/// <param name="Herd">Who runs there too: a species and its share of all places, "nian 0.15".</param>
sealed record FestivalMapPlan(Area World, string Theme, [Filled] HerdRow[] Herd)
{
    [ContentCheck("Zoo/Maps/*.json")]
    static void Check(string path)
    {
        var map = Content.Read<FestivalMapPlan>(path);
        Content.Require("theme", map.Theme, Content.Names("Zoo/Themes"), map);
        if (map.Herd.Sum(static row => row.Share) >= 1) throw Content.Wrong(map, "herd", "together they leave no place for the world's own animals");
    }
}

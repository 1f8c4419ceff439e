namespace Trovano;

/// <summary>The file of a theme: content/Zoo/Themes/NAME.json. Its props are in content/Places/Festivals.</summary>
sealed record ThemePlan
{
    /// <summary>The place of the scenery that has the props of all festivals, and its only zone.</summary>
    public const string Place = "Festivals", Zone = "all";

    [Between(1, 1000)] public int Priority { get; init; } = 100;

    /// <summary>What replaces trees, rocks and shrubs, and what hangs on them: first in every world, then what some worlds have in addition.</summary>
    public DressPlan Everywhere { get; init; } = new();
    public Dictionary<string, DressPlan> In { get; init; } = [];

    /// <summary>What replaces crates.</summary>
    public DrawnProps? Crates { get; init; }

    /// <summary>The percentage of crates on the first piece of the track that are replaced, so that almost every ride finds the festival at once.</summary>
    [Between(0, 100)] public int FirstCrates { get; init; }

    /// <summary>What replaces grass, flowers and reeds.</summary>
    public string? Growth { get; init; }

    /// <summary>What follows animals of the herd.</summary>
    public DrawnProps? Followers { get; init; }

    /// <summary>Stands among the hills on the horizon.</summary>
    public string? Horizon { get; init; }

    public string? Flag { get; init; }
    public string? Light { get; init; }
    public string? Particles { get; init; }
    public string Music { get; init; } = "";

    /// <summary>Worlds, ships and kinds of rides in which the theme is not used, in lower case.</summary>
    public string[] NotIn { get; init; } = [];

    IEnumerable<string> AllProps =>
        [.. Everywhere.AllProps, .. In.Values.SelectMany(static dress => dress.AllProps), .. Crates?.Props ?? [],
            .. Followers?.Props ?? [], .. ((string?[])[Growth, Flag, Horizon]).OfType<string>()];

    [ContentCheck("Zoo/Themes/*.json")]
    static void Check(string path)
    {
        var theme = Content.Read<ThemePlan>(path);
        var props = SceneryStore.NamesIn(Trovano.Place.Named(Place));
        foreach (string prop in theme.AllProps) Content.Require("prop of a festival", prop, props, theme);
        foreach (var dress in theme.In.Values.Append(theme.Everywhere))
        {
            dress.Colours.CheckNames();
            if (dress.Colours.Land.ContainsKey("water"))
                throw Content.WrongText(dress.Colours, "water", "water looks like water in every season, or somebody rides into it");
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

/// <summary>The file of a festival's own map: content/Zoo/Maps/NAME.json. It takes the zones of a world as they are.</summary>
/// <param name="Herd">Species that run there in addition, each with its share of the herd: "nian 0.15".</param>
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

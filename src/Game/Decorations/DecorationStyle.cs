namespace Trovano;

/// <summary>Decorations that belong together: the prop of each, and the colours that they share.</summary>
sealed record DecorationStyle
{
    const string Book = "Zoo/Decorations";

    /// <summary>The props, by the ids of the decorations.</summary>
    [Filled] public required Dictionary<string, string> Pieces { get; init; }

    /// <summary>The colours in each world, for decorations that look different there.</summary>
    public Dictionary<string, string> Worlds { get; init; } = [];

    static readonly Func<string, Dictionary<string, DecorationStyle>> read =
        Memo.Of<string, Dictionary<string, DecorationStyle>>(Content.Read<Dictionary<string, DecorationStyle>>);

    /// <summary>The prop of a decoration, and its style.</summary>
    public static (string Prop, string Name, DecorationStyle Style)? Of(string decoration)
    {
        foreach (var (name, style) in read(Book))
            if (style.Pieces.TryGetValue(decoration, out string? prop)) return (prop, name, style);
        return null;
    }

    [ContentCheck(Book + ".json")]
    static void Check(string path)
    {
        var place = Place.Named(ShipParts.Place);
        string[] zones = [.. place.Zones.Keys], props = [.. SceneryStore.NamesIn(place)];
        foreach (var (name, style) in Content.Read<Dictionary<string, DecorationStyle>>(path))
        {
            if (style.Worlds.Count == 0) Content.Require("zone", name, zones, style);
            if (style.Worlds.Count > 0) Content.RequireAll("world", Enum.GetNames<Area>()[1..^1], style.Worlds.Keys, style);
            foreach (string colours in style.Worlds.Values) Content.Require("zone", colours, zones, style);
            foreach (string prop in style.Pieces.Values)
                if (!Array.Exists(props, known => known == prop || known == prop + "Home" || known == prop + "0"))
                    throw Content.Unknown("prop", prop, props, style);
        }
    }
}

namespace Trovano;

/// <summary>A value for each colour of each paint, by the colour's name.</summary>
record ByPaint<T>
{
    public Dictionary<string, T> Land { get; init; } = [];
    public Dictionary<string, T> Things { get; init; } = [];
    public Dictionary<string, T> Far { get; init; } = [];
    public Dictionary<string, T> Ship { get; init; } = [];

    public Dictionary<string, T> this[Paint paint] => paint switch
    {
        Paint.Land => Land,
        Paint.Things => Things,
        Paint.Far => Far,
        _ => Ship,
    };

    public void CheckNames()
    {
        foreach (var paint in Enum.GetValues<Paint>())
            foreach (string colour in this[paint].Keys) Content.Require($"{paint} colour", colour, PaintNames.Of(paint), this);
    }
}

/// <summary>Colours by name for each paint.</summary>
sealed record Colours : ByPaint<Dye>;

/// <summary>A colour such as "#e8ab7a". Two more digits make it glow, so that far things keep their colour in the haze.</summary>
readonly record struct Dye(Colour Colour)
{
    [Example("#e8ab7a")]
    public static Dye Parse(string text) =>
        new(text.TrimStart('#').Length == 6 ? Colour.Hex(text).WithAlpha(0) : Colour.Hex(text));
}

namespace Trovano;

/// <summary>Colours by name for each paint.</summary>
sealed record Colours
{
    public Dictionary<string, Dye> Land { get; init; } = [];
    public Dictionary<string, Dye> Things { get; init; } = [];
    public Dictionary<string, Dye> Far { get; init; } = [];
    public Dictionary<string, Dye> Ship { get; init; } = [];

    public Dictionary<string, Dye> this[Paint paint] => paint switch
    {
        Paint.Land => Land,
        Paint.Things => Things,
        Paint.Far => Far,
        _ => Ship,
    };
}

/// <summary>"#e8ab7a", or with two more digits for its glow: far things keep their colour in the haze with it.</summary>
readonly record struct Dye(Colour Colour)
{
    [Example("#e8ab7a")]
    public static Dye Parse(string text) =>
        new(text.TrimStart('#').Length == 6 ? Colour.Hex(text).WithAlpha(0) : Colour.Hex(text));
}

namespace Trovano;

/// <summary>The colours of a skin. Those that are missing are taken from the natural skin of the species.</summary>
public sealed record SkinColours
{
    public SkinPaint? Main, Belly, Dark, Accent, Hoof, Horn, Muzzle, Eye, Glint, Blush, Mark, Back, Tip, White, Extra, Extra2;

    public SkinPaint? this[Pigment pigment] => pigment switch
    {
        Pigment.Main => Main,
        Pigment.Belly => Belly,
        Pigment.Dark => Dark,
        Pigment.Accent => Accent,
        Pigment.Hoof => Hoof,
        Pigment.Horn => Horn,
        Pigment.Muzzle => Muzzle,
        Pigment.Eye => Eye,
        Pigment.Glint => Glint,
        Pigment.Blush => Blush,
        Pigment.Mark => Mark,
        Pigment.Back => Back,
        Pigment.Tip => Tip,
        Pigment.White => White,
        Pigment.Extra => Extra,
        _ => Extra2,
    };

    /// <summary>Makes a skin. Missing colours are taken from the given other colours, the first ones first.</summary>
    public Skin ToSkin(string name, params ReadOnlySpan<SkinColours> below)
    {
        var colours = new Colour[Skin.Slots];
        for (int i = 0; i < colours.Length; i++)
            colours[i] = (Find((Pigment)i, below) ?? Usual((Pigment)i) ?? Find(Pigment.Main, below) ?? new(Colour.White)).Colour;
        return new(name, colours);
    }

    SkinPaint? Find(Pigment pigment, ReadOnlySpan<SkinColours> below)
    {
        var found = this[pigment];
        for (int i = 0; i < below.Length && found is null; i++) found = below[i][pigment];
        return found;
    }

    /// <summary>Colours that most animals share, so that their files don't have to repeat them.</summary>
    static SkinPaint? Usual(Pigment pigment) => pigment switch
    {
        Pigment.Eye => SkinPaint.Parse("#1d1720"),
        Pigment.Glint => SkinPaint.Parse("#ffffff 0.65"),
        Pigment.Blush => SkinPaint.Parse("#f0a9a0"),
        Pigment.White => SkinPaint.Parse("#fff8ec"),
        _ => null,
    };
}

/// <summary>A colour, and how much it glows by itself, as in "#5ff0ff" or "#5ff0ff 0.8".</summary>
public readonly record struct SkinPaint(Colour Colour)
{
    [Example("#e8ab7a")]
    public static SkinPaint Parse(string text)
    {
        int space = text.IndexOf(' ');
        var colour = Colour.Hex(space < 0 ? text : text[..space]);
        return new(colour.WithAlpha(space < 0 ? 0 : Written.Number(text[space..].Trim(), "the glow", 0, 1)));
    }
}

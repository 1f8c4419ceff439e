namespace Trovano;

/// <summary>How a festival changes the colours of a world: its banks, trees, rocks and hills, and the track.</summary>
sealed record Tints : ByPaint<Tint>
{
    /// <summary>Joins two sets of changes. Where both have a colour, this one goes first.</summary>
    public Tints Over(Tints? other)
    {
        if (other is null) return this;
        return new() { Land = Join(Paint.Land), Things = Join(Paint.Things), Far = Join(Paint.Far), Ship = Join(Paint.Ship) };

        Dictionary<string, Tint> Join(Paint paint)
        {
            var all = new Dictionary<string, Tint>(other[paint]);
            foreach (var (colour, tint) in this[paint]) all[colour] = tint;
            return all;
        }
    }

    public bool IsEmpty => Array.TrueForAll(Enum.GetValues<Paint>(), paint => this[paint].Count == 0);

    public Skin On(Skin skin, Paint paint)
    {
        if (this[paint].Count == 0) return skin;
        var colours = (Colour[])skin.Colours.Clone();
        foreach (var (colour, tint) in this[paint])
        {
            ref var slot = ref colours[Array.IndexOf(PaintNames.Of(paint), colour)];
            slot = tint.On(slot);
        }
        return new(skin.Name + " in festive dress", colours);
    }
}

/// <summary>"#f4f8ff" replaces a colour. "60% #f4f8ff" mixes 60 percent of this into the old colour, so that different worlds stay different.</summary>
readonly record struct Tint(Colour Colour, float Share)
{
    /// <summary>Colours that glow more than this never change: lava and embers warn the rider.</summary>
    const float Burning = 0.9f;

    [Example("60% #f4f8ff")]
    public static Tint Parse(string text)
    {
        int space = text.IndexOf(' ');
        if (space < 0) return new(Colour.Hex(text), 1);
        if (text[space - 1] != '%') throw new FormatException("a share and a colour belong here, like \"60% #f4f8ff\"");
        return new(Colour.Hex(text[(space + 1)..]), Written.Number(text[..(space - 1)], "the share", 0, 100) / 100);
    }

    /// <summary>Keeps the glow of the old colour, so that far hills look the same in the haze.</summary>
    public Colour On(Colour colour) => colour.A > Burning ? colour : Colour.Lerp(colour, Colour, Share).WithAlpha(colour.A);
}

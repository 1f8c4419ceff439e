namespace Engine;

/// <summary>The colours and text styles of every screen. Screens name these and nothing else.</summary>
public static class Theme
{
    public static readonly Colour Ink = Colour.Hex("3b2352");
    public static readonly Colour QuietInk = Colour.Hex("8a7399");
    public static readonly Colour Cream = Colour.Hex("fffaf0");

    /// <summary>Whoever is not met and whatever is not owned yet is a shadow of this colour.</summary>
    public static readonly Colour Unknown = Colour.Hex("5c4780");

    /// <summary>A fine line on a card.</summary>
    public static readonly Colour Thread = Colour.Hex("f0dcbc");

    /// <summary>One great word or number on the open stage.</summary>
    public static readonly TextStyle Hero = Outlined(84, 7, 7) with { Top = Colour.Hex("fffbe8"), Bottom = Colour.Hex("ffd348") };

    /// <summary>On ribbons.</summary>
    public static readonly TextStyle Title = Outlined(46, 4.5f, 4.5f);

    /// <summary>On the main button of a screen.</summary>
    public static readonly TextStyle Big = Outlined(46, 4, 4);

    /// <summary>On buttons.</summary>
    public static readonly TextStyle Label = Outlined(32, 3, 3);

    public static readonly TextStyle Number = Outlined(30, 3, 2.5f);

    /// <summary>Headings on cloth and cards.</summary>
    public static readonly TextStyle Head = new(Lettering.Heading, 32, Ink);

    public static readonly TextStyle Body = new(Lettering.Body, 25, Ink);
    public static readonly TextStyle Small = new(Lettering.Body, 21, QuietInk);

    /// <summary>The smallest there is.</summary>
    public static readonly TextStyle Tiny = new(Lettering.Body, 18, QuietInk);

    static TextStyle Outlined(float size, float line, float drop) =>
        new(Lettering.Heading, size, Colour.White) { LineWidth = line, Drop = drop };
}

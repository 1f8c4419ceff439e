namespace Engine;

/// <summary>The colours and text styles of all screens. Screens use these and no others.</summary>
public static class Theme
{
    public static readonly Colour Ink = Colour.Hex("3b2352");
    public static readonly Colour QuietInk = Colour.Hex("8a7399");
    public static readonly Colour Cream = Colour.Hex("fffaf0");

    /// <summary>The colour of the silhouettes of animals not met and things not owned yet.</summary>
    public static readonly Colour Unknown = Colour.Hex("5c4780");

    /// <summary>Thin lines on cards.</summary>
    public static readonly Colour Thread = Colour.Hex("f0dcbc");

    /// <summary>One very large word or number, directly over the game.</summary>
    public static readonly TextStyle Hero = Outlined(84, 7, 7) with { Top = Colour.Hex("fffbe8"), Bottom = Colour.Hex("ffd348") };

    /// <summary>Titles on ribbons.</summary>
    public static readonly TextStyle Title = Outlined(46, 4.5f, 4.5f);

    /// <summary>The label of a screen's main button.</summary>
    public static readonly TextStyle Big = Outlined(46, 4, 4);

    /// <summary>The labels of buttons.</summary>
    public static readonly TextStyle Label = Outlined(32, 3, 3);

    public static readonly TextStyle Number = Outlined(30, 3, 2.5f);

    /// <summary>Headings on cloth and cards.</summary>
    public static readonly TextStyle Head = new(Lettering.Heading, 32, Ink);

    public static readonly TextStyle Body = new(Lettering.Body, 25, Ink);
    public static readonly TextStyle Small = new(Lettering.Body, 21, QuietInk);

    /// <summary>The smallest size in use.</summary>
    public static readonly TextStyle Tiny = new(Lettering.Body, 18, QuietInk);

    static TextStyle Outlined(float size, float line, float drop) =>
        new(Lettering.Heading, size, Colour.White) { LineWidth = line, Drop = drop };
}

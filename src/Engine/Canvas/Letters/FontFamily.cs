namespace Engine;

/// <summary>
/// The fonts of headings or of body text, one for each script. A font file is read when a letter of it is first needed.
/// </summary>
sealed class FontFamily
{
    /// <summary>
    /// A font for one script. Asian scripts have one bold file for headings and body; headings make it bolder. Their corners are rounded to
    /// match the Latin letters, but only a little, because thin strokes would disappear.
    /// </summary>
    public sealed class Script(string file, float weight = 0, float roundness = 0)
    {
        readonly Lazy<FontFile> font = new(() => new(Path.Combine(Content.Folder, "Fonts", file + ".ttf")));

        public string File { get; } = file;
        public FontFile Font => font.Value;
        public float Weight => weight;
        public float Roundness => roundness;
    }

    const float HeadingWeight = 0.014f;
    const string FontTerm = "game_font_MAIN";

    static readonly Script simplified = new("NotoSansSC", 1, 1.1f), traditional = new("NotoSansTC", 1, 1.1f);
    static readonly Script japanese = new("MPlusRounded", 1), korean = new("Jua", 1), arabic = new("NotoSansArabic", 1, 1.2f);
    static readonly Script[] asian = [traditional, simplified, japanese, korean];

    static readonly FontFamily heading = new(HeadingWeight, new Script("Fredoka"), new Script("NunitoBlack"));
    static readonly FontFamily body = new(0, new Script("NunitoExtraBold"));

    readonly float weight;
    readonly Script[] european;

    FontFamily(float weight, params Script[] european) => (this.weight, this.european) = (weight, european);

    public static FontFamily Of(Lettering lettering) => lettering == Lettering.Heading ? heading : body;

    public float CapHeight => european[0].Font.CapHeight;

    /// <summary>How much bolder the letters of a script are drawn in this family, in ems.</summary>
    public float WeightOf(Script script) => script.Weight * weight;

    /// <summary>
    /// The font for a letter. Chinese and Japanese share many letters but draw them differently, so the font of the player's language is tried
    /// first.
    /// </summary>
    public Script For(int letter, string language)
    {
        foreach (var script in european)
            if (script.Font.Has(letter)) return script;
        if (ArabicJoining.IsArabic(letter)) return arabic;
        if (letter < 0x2000) return european[0];
        if (letter is >= 0xac00 and < 0xd7b0 or >= 0x1100 and < 0x1200) return korean;
        if (NamedBy(language) is var own && own.Font.Has(letter)) return own;
        foreach (var script in asian)
            if (script.Font.Has(letter)) return script;
        return european[0];
    }

    static Script NamedBy(string language)
    {
        string? named = Texts.Get(FontTerm, language);
        foreach (var script in asian)
            if (script.File == named) return script;
        return simplified;
    }
}

namespace Engine;

/// <summary>
/// The fonts that one style of lettering is made of. A script is read from its file when its first letter is needed.
/// </summary>
sealed class FontFamily
{
    /// <summary>
    /// One bold file serves headings and body in the Asian scripts: headings add weight. Their corners are rounded to match
    /// the Latin letters; much more would eat thin strokes.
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

    /// <summary>Ems by which the letters of a script are made bolder here.</summary>
    public float WeightOf(Script script) => script.Weight * weight;

    /// <summary>Chinese and Japanese share many letters but not their shapes, so the font that the language names goes first.</summary>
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

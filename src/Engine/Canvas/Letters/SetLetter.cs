namespace Engine;

/// <summary>A letter at its place on a line. Lengths are in ems of the text.</summary>
struct SetLetter
{
    public FontFamily.Script Script;
    public int Code;
    public float X, Width;

    /// <summary>The letter's size compared with the rest of the text.</summary>
    public float Scale;
    public Colour? Colour;
    public bool Bold;

    /// <summary>Whether a line may end after this letter.</summary>
    public bool MayEnd;

    /// <summary>Whether a line may end after this letter if there is no better place, although it breaks a word.</summary>
    public bool MayBreak;

    /// <summary>Whether the letter belongs to words that are read from right to left.</summary>
    public bool FromRight;

    /// <summary>The letter's place in the atlas, and the version of the atlas for which it is valid.</summary>
    public Letter Drawn;
    public int DrawnIn;

    public readonly bool IsBlank => Code is ' ' or '\n' or 0xa0;
}

readonly record struct TextLine(int First, int End, float Width, float Scale);

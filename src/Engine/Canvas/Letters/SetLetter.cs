namespace Engine;

/// <summary>A letter in its place on a line. Lengths are in ems of the text.</summary>
struct SetLetter
{
    public FontFamily.Script Script;
    public int Code;
    public float X, Width;

    /// <summary>Larger or smaller than the text round it.</summary>
    public float Scale;
    public Colour? Colour;
    public bool Bold;

    /// <summary>A line may end behind it.</summary>
    public bool MayEnd;

    /// <summary>Where nothing else helps, a line may break the word behind it.</summary>
    public bool MayBreak;

    /// <summary>Stands in words that are read from right to left.</summary>
    public bool FromRight;

    /// <summary>Where it lies in the atlas, and for which state of the atlas that holds.</summary>
    public Letter Drawn;
    public int DrawnIn;

    public readonly bool IsBlank => Code is ' ' or '\n' or 0xa0;
}

readonly record struct TextLine(int First, int End, float Width, float Scale);

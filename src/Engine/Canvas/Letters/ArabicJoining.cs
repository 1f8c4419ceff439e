namespace Engine;

/// <summary>
/// Arabic letters change their shape with their neighbours. The fonts hold the four shapes of each as letters of their
/// own, so joining means choosing among them.
/// </summary>
static class ArabicJoining
{
    const string Letters = "ءآأؤإئابةتثجحخدذرزسشصضطظعغفقكلمنهوىي";

    /// <summary>These join on both sides, the others only to the letter before.</summary>
    const string BothSides = "ئبتثجحخسشصضطظعغفقكلمنهي";

    const char Lam = 'ل', Stretch = 'ـ';
    const char FirstMark = '\u064b', LastMark = '\u0652';
    const string Alefs = "آأإا";
    const int FirstShape = 0xfe80, FirstLamAlef = 0xfef5;

    static readonly int[] shapes = AloneShapes();

    // In the order of the letters: alone, at the end, at the beginning, in the middle, as far as there are such.
    static int[] AloneShapes()
    {
        var alone = new int[Letters.Length];
        int next = FirstShape;
        for (int i = 0; i < alone.Length; i++)
        {
            alone[i] = next;
            next += i == 0 ? 1 : BothSides.Contains(Letters[i]) ? 4 : 2;
        }
        return alone;
    }

    public static bool IsArabic(int code) => code is >= 0x600 and < 0x700 or >= 0xfb50 and < 0xfdff or >= 0xfe70 and < 0xfeff;

    /// <summary>A vowel mark stands above or below its letter, and the letters join as if it were not there.</summary>
    public static int MarksAtStart(ReadOnlySpan<char> text) => text.IndexOfAnyExceptInRange(FirstMark, LastMark) is >= 0 and var end ? end : text.Length;

    /// <summary>A vowel mark that a tag parts from its letter.</summary>
    public static bool IsMark(int code) => code is >= FirstMark and <= LastMark;

    /// <summary>
    /// The letter that a word goes on with, also behind tags, or a text that appears bit by bit would change its shape. Lam and alef on two
    /// sides of a tag stay two letters.
    /// </summary>
    public static int Next(ReadOnlySpan<char> text)
    {
        var tags = new TextTags();
        bool isParted = false;
        while (text.Length > 0 && text[0] == '<' && tags.Read(text) is var length and > 0)
        {
            text = text[length..];
            text = text[MarksAtStart(text)..];
            isParted = true;
        }
        int letter = text.Length > 0 ? text[0] : 0;
        return isParted && Place(letter) > 0 ? Stretch : letter;
    }

    /// <summary>The shape of a letter between its neighbours. Lam and alef make one; then the alef is to be left out.</summary>
    public static (int Shape, bool TakesNext) Join(int before, int letter, int after)
    {
        int place = Place(letter);
        if (place < 0) return (letter, false);
        bool joinsBefore = before == Stretch || JoinsBothSides(before);
        if (letter == Lam && after is > 0 and < char.MaxValue && Alefs.IndexOf((char)after) is >= 0 and var alef)
            return (FirstLamAlef + alef * 2 + (joinsBefore ? 1 : 0), true);

        bool both = JoinsBothSides(letter), joinsAfter = both && (after == Stretch || Place(after) > 0);
        int shape = (joinsBefore && place > 0, joinsAfter) switch
        {
            (true, true) => 3,
            (false, true) => 2,
            (true, false) => 1,
            _ => 0,
        };
        return (shapes[place] + shape, false);
    }

    static int Place(int letter) => letter is > 0 and < char.MaxValue ? Letters.IndexOf((char)letter) : -1;
    static bool JoinsBothSides(int letter) => letter is > 0 and < char.MaxValue && BothSides.Contains((char)letter);
}

namespace Engine;

/// <summary>
/// Chooses the shape of Arabic letters, which depends on their neighbours. The fonts hold up to four shapes of each as letters of their
/// own.
/// </summary>
static class ArabicJoining
{
    const string Letters = "ءآأؤإئابةتثجحخدذرزسشصضطظعغفقكلمنهوىي";

    /// <summary>The letters that join to both neighbours. All others join only to the letter before.</summary>
    const string BothSides = "ئبتثجحخسشصضطظعغفقكلمنهي";

    const char Lam = 'ل', Stretch = 'ـ';
    const char FirstMark = '\u064b', LastMark = '\u0652';
    const string Alefs = "آأإا";
    const int FirstShape = 0xfe80, FirstLamAlef = 0xfef5;

    static readonly int[] shapes = AloneShapes();

    // The fonts list the letters in this order, each with its shapes: alone, at the end, at the beginning, in the middle. Some have fewer.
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

    /// <summary>How many vowel marks the text begins with. They stand above or below a letter, and letters join as if they were not there.</summary>
    public static int MarksAtStart(ReadOnlySpan<char> text) => text.IndexOfAnyExceptInRange(FirstMark, LastMark) is >= 0 and var end ? end : text.Length;

    /// <summary>Whether this is a vowel mark. One may stand apart from its letter when a tag lies between them.</summary>
    public static bool IsMark(int code) => code is >= FirstMark and <= LastMark;

    /// <summary>
    /// The next letter of the same word, also if tags lie between: otherwise a text that appears bit by bit would change its shapes. A lam and
    /// an alef with a tag between them stay two letters.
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

    /// <summary>The shape of a letter between its neighbours. Lam and alef become one letter; TakesNext then says that the alef has to be left out.</summary>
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

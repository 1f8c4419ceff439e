using System.Globalization;
using System.Runtime.InteropServices;
using System.Text;

namespace Engine;

/// <summary>Breaks a text into lines and places its letters. It reuses its lists, so that a counter that changes every frame makes no garbage.</summary>
sealed partial class TextSetting : ICopied
{
    const string NeverFirst = "、。，．！？：；」』）】〉》〕”’ー々ぁぃぅぇぉっゃゅょァィゥェォッャュョ%)!?,.:;";
    const string NeverLast = "「『（【〈《〔“‘([$¥";

    readonly List<SetLetter> letters = [];
    readonly List<TextLine> lines = [];
    bool readFromRight, mixed;

    public Span<SetLetter> Letters => CollectionsMarshal.AsSpan(letters);
    public ReadOnlySpan<TextLine> Lines => CollectionsMarshal.AsSpan(lines);

    /// <summary>The width of the widest line, in ems.</summary>
    public float Width { get; private set; }

    /// <summary>Whether the text is written without spaces, as Chinese and Japanese are, so that a line could end after any letter.</summary>
    public bool HasNoSpaces { get; private set; }

    /// <summary>Whether a word had to be broken because no line is long enough for it.</summary>
    public bool TearsAWord { get; private set; }

    /// <summary>How far a line is moved to the right in its box. "part" is the text's alignment: 0 is left, 1 is right.</summary>
    public float Indent(in TextLine line, float boxWidth, float part) => readFromRight && part == 0
        // Lines that are read from the right begin below each other at their right end, even if the text stands at the left of its box.
        ? Width - line.Width
        : (boxWidth - line.Width) * part;

    public void Read(ReadOnlySpan<char> text, FontFamily family, float size, string language)
    {
        letters.Clear();
        (readFromRight, mixed, HasNoSpaces) = (false, false, false);
        var tags = new TextTags();
        int before = 0;
        while (text.Length > 0)
        {
            if (text[0] == '<' && tags.Read(text) is var length and > 0) { text = text[length..]; continue; }
            Rune.DecodeFromUtf16(text, out var rune, out int used);
            text = text[used..];
            int code = rune.Value;
            if (!ArabicJoining.IsArabic(code))
            {
                Add(code, family, tags, size, language);
                before = code;
                continue;
            }

            mixed = true;
            if (ArabicJoining.IsMark(code))
            {
                Add(code, family, tags, size, language);
                continue;
            }
            int marks = ArabicJoining.MarksAtStart(text);
            var (shape, takesNext) = ArabicJoining.Join(before, code, ArabicJoining.Next(text[marks..]));
            Add(shape, family, tags, size, language);
            foreach (char mark in text[..marks]) Add(mark, family, tags, size, language);
            text = text[(takesNext ? marks + 1 : marks)..];
            before = takesNext ? 0 : code;
        }
        if (!mixed) return;
        // A player's name in another script must not change the reading direction of the sentence that begins with it.
        readFromRight = Texts.RightToLeft || !letters.Exists(static letter => Direction(letter.Code) == false);
        TellDirections();
    }

    void Add(int code, FontFamily family, in TextTags tags, float size, string language)
    {
        var script = family.For(code, language);
        float scale = tags.Size > 0 ? tags.Size / size : 1;
        bool wide = IsWide(code);
        if (letters.Count > 0)
        {
            ref var last = ref Letters[^1];
            if (IsOneOf(NeverFirst, code) || code is ' ' or 0xa0) last.MayEnd = false;
            else if (wide && last.Code != 0xa0 && !IsOneOf(NeverLast, last.Code))
                (last.MayEnd, last.MayBreak, HasNoSpaces) = (!(IsKatakana(last.Code) && IsKatakana(code)), true, true);
            // Digits are not moved closer together: otherwise a running counter would tremble.
            if (last.Script == script && !(char.IsAsciiDigit((char)code) && char.IsAsciiDigit((char)last.Code)))
                last.Width += script.Font.Kerning(last.Code, code) * last.Scale;
        }
        letters.Add(new()
        {
            Script = script, Code = code, Scale = scale, Colour = tags.Colour, Bold = tags.Bold,
            Width = code == '\n' ? 0 : script.Font.Width(code) * scale,
            MayEnd = code is ' ' || code is '-' && FollowsALetter || wide && !IsOneOf(NeverLast, code),
        });
    }

    // A number keeps its minus, and what is joined to it, as in "1,4-mal".
    bool FollowsALetter => letters.Count > 0 && char.IsLetter((char)letters[^1].Code);

    // Rare letters do not fit into one char. Cut down to one, they could be taken for one of the marks.
    static bool IsOneOf(string marks, int code) => code <= char.MaxValue && marks.Contains((char)code);

    // Chinese and Japanese have no spaces: a line may end behind any letter.
    static bool IsWide(int code) => code is >= 0x2e80 and < 0xac00 or >= 0xf900 and < 0xfb00 or >= 0xff00 and < 0xffe0 or >= 0x20000;

    // Katakana is used for foreign names, which are hard to read when they are broken.
    static bool IsKatakana(int code) => code is >= 0x30a1 and <= 0x30ff and not '・';

    /// <summary>Breaks the text into lines of at most this width, in ems. 0 keeps only the text's own line breaks.</summary>
    public void Break(float widest)
    {
        lines.Clear();
        (Width, TearsAWord) = (0, false);
        int first = 0, mayEnd = -1, mayBreak = -1;
        float width = 0;
        for (int i = 0; i < letters.Count; i++)
        {
            ref var letter = ref Letters[i];
            if (letter.Code == '\n')
            {
                End(first, i);
                (first, mayEnd, mayBreak, width) = (i + 1, -1, -1, 0);
                continue;
            }
            width += letter.Width;
            int last = mayEnd >= first ? mayEnd : mayBreak;
            if (widest > 0 && width > widest && !letter.IsBlank && last >= first)
            {
                TearsAWord |= mayEnd < first;
                End(first, last + 1);
                first = last + 1;
                (i, mayEnd, mayBreak, width) = (first - 1, -1, -1, 0);
                continue;
            }
            if (letter.MayEnd) mayEnd = i;
            if (letter.MayBreak) mayBreak = i;
        }
        End(first, letters.Count);
    }

    void End(int first, int end)
    {
        int seen = end;
        while (seen > first && Letters[seen - 1].IsBlank) seen--;
        float width = 0, scale = seen > first ? 0 : 1;
        foreach (ref var letter in Letters[first..seen])
        {
            letter.X = width;
            width += letter.Width;
            scale = MathF.Max(scale, letter.Scale);
        }
        if (mixed) Reorder(Letters[first..seen], width);
        lines.Add(new(first, seen, width, scale));
        Width = MathF.Max(Width, width);
    }

    /// <summary>Places the letters of a line in which some words are read from the left and some from the right (bidirectional text).</summary>
    void Reorder(Span<SetLetter> line, float width)
    {
        float pen = readFromRight ? width : 0;
        for (int i = 0; i < line.Length;)
        {
            int end = i;
            float run = 0;
            bool fromRight = line[i].FromRight;
            while (end < line.Length && line[end].FromRight == fromRight) run += line[end++].Width;
            float left = readFromRight ? pen - run : pen, at = fromRight ? left + run : left;
            for (; i < end; i++)
            {
                if (fromRight) line[i].X = at -= line[i].Width;
                else { line[i].X = at; at += line[i].Width; }
            }
            pen = readFromRight ? left : left + run;
        }
    }

    /// <summary>
    /// Decides for each letter whether it is read from the right. Spaces and marks follow the words on both sides, or the whole text if these
    /// differ.
    /// </summary>
    void TellDirections()
    {
        bool? before = null;
        for (int i = 0; i < letters.Count; i++)
        {
            int code = letters[i].Code;
            bool figure = IsFigure(i) || code is ',' or '.' or ':' or '/' && IsFigure(i - 1) && IsFigure(i + 1)
                || IsInAPair(i) || IsPriceSign(i) || BeginsAPath(i);
            if (figure) (Letters[i].FromRight, before) = (false, FiguresGoWith(before));
            else if (Direction(code) is { } own) (Letters[i].FromRight, before) = (own, own);
            else Letters[i].FromRight = before == After(i, before) ? before ?? readFromRight : readFromRight;
        }
        foreach (ref var letter in Letters)
            if (letter.FromRight) letter.Code = letter.Code switch { '(' => ')', ')' => '(', '[' => ']', ']' => '[', '«' => '»', '»' => '«', _ => letter.Code };
    }

    bool IsFigure(int place) =>
        place >= 0 && place < letters.Count && CharUnicodeInfo.GetUnicodeCategory(letters[place].Code) == UnicodeCategory.DecimalDigitNumber;

    /// <summary>Whether the place belongs to a pair such as "3 / 6", which is read from the left just like "3/6".</summary>
    bool IsInAPair(int place)
    {
        for (int slash = Math.Max(2, place - 1); slash <= place + 1 && slash + 2 < letters.Count; slash++)
            if (letters[slash].Code == '/' && letters[slash - 1].IsBlank && letters[slash + 1].IsBlank && IsFigure(slash - 2) && IsFigure(slash + 2))
                return true;
        return false;
    }

    /// <summary>Whether this is the sign of a price such as "$3.99", which must stay in front of the number.</summary>
    bool IsPriceSign(int place) => CharUnicodeInfo.GetUnicodeCategory(letters[place].Code) == UnicodeCategory.CurrencySymbol && IsFigure(place + 1);

    /// <summary>Whether this is the first stroke of a path such as "/home/pip", which must stay in front of it.</summary>
    bool BeginsAPath(int place) => letters[place].Code == '/' && (place == 0 || letters[place - 1].IsBlank)
        && place + 1 < letters.Count && Direction(letters[place + 1].Code) == false;

    /// <summary>
    /// The direction in which the text goes on after digits. Digits do not separate words that are read from the right, but in "Pip 27" they
    /// belong to the name.
    /// </summary>
    bool FiguresGoWith(bool? before) => before != false && readFromRight;

    bool? After(int place, bool? before)
    {
        for (int i = place + 1; i < letters.Count; i++)
        {
            if (IsFigure(i)) return FiguresGoWith(before);
            if (Direction(letters[i].Code) is { } found) return found;
        }
        return null;
    }

    static bool? Direction(int code) =>
        ArabicJoining.IsArabic(code) ? true
        : CharUnicodeInfo.GetUnicodeCategory(code) <= UnicodeCategory.OtherLetter ? false
        : null;

    // A copied text is set anew, so the copy begins empty.
    object ICopied.CopyFor(Func<Node, Node> led) => new TextSetting();
}

using System.Text;

namespace Engine;

// Breaks a text into lines of similar length, without using more lines, so that no single word or letter is left on the last one.
sealed partial class TextSetting
{
    const string EndsASentence = "。！？…", EndsAPhrase = "、，：；を的了";

    /// <summary>Chinese has no spaces. These signs show where a word ends and where one begins.</summary>
    const string EndsAWord = "的了们們吗嗎呢吧", BeginsAWord = "你我它和把被也还還再从從每这這那请請让讓";

    /// <summary>How bad it is to break a line there, or to need another line. A line that is too short counts as its missing ems, squared.</summary>
    const float AfterANumber = 15, AfterAFirstWord = 30, InASentence = 20, InAPhrase = 30, InAWord = 60, InAName = 100, OneLineMore = 1e4f, InATornWord = 2e4f;

    /// <summary>For each place of a paragraph the best way to break the text up to there: its total cost, and where its last line begins.</summary>
    readonly List<(float Cost, int First)> ways = [];

    /// <summary>Whether the last line is a single short word or number.</summary>
    public bool LeavesAWordAlone
    {
        get
        {
            var last = lines[^1];
            if (last.Width > Width / 2) return false;
            // In French a space that holds together stands before "!", which is no word.
            foreach (ref var letter in Letters[last.First..last.End])
                if (letter.Code == ' ') return false;
            return true;
        }
    }

    /// <summary>Whether a line ends between a number and what it counts.</summary>
    public bool PartsANumber
    {
        get
        {
            for (int i = 1; i < lines.Count; i++)
                if (CountsWhatFollows(lines[i].First)) return true;
            return false;
        }
    }

    /// <summary>Whether a line ends after the first word of a sentence.</summary>
    public bool PartsAFirstWord
    {
        get
        {
            for (int i = 1; i < lines.Count; i++)
                if (FollowsAFirstWord(lines[i].First)) return true;
            return false;
        }
    }

    bool CountsWhatFollows(int place) =>
        !HasNoSpaces && place > 1 && place < letters.Count && letters[place - 1].Code == ' ' && IsFigure(place - 2) && Rune.IsLetter(new(letters[place].Code));

    /// <summary>Breaks the text into as few lines as possible that are at most this wide, in ems, and makes them similarly long.</summary>
    public void BreakEvenly(float widest)
    {
        lines.Clear();
        Width = 0;
        for (int first = 0, end; first <= letters.Count; first = end + 1)
        {
            end = first;
            while (end < letters.Count && letters[end].Code != '\n') end++;
            Divide(first, end, widest);
        }
    }

    void Divide(int first, int end, float widest)
    {
        ways.Clear();
        ways.Add((0, first));
        for (int i = first + 1; i <= end; i++) ways.Add(i == end || CanEnd(i) ? WayTo(i, first, end, widest) : (float.PositiveInfinity, first));
        DivideUpTo(end, first);
    }

    void DivideUpTo(int end, int start)
    {
        int first = ways[end - start].First;
        if (first > start) DivideUpTo(first, start);
        End(first, end);
    }

    (float Cost, int First) WayTo(int end, int start, int last, float widest)
    {
        var best = (Cost: float.PositiveInfinity, First: start);
        float width = 0;
        for (int first = end - 1; first >= start; first--)
        {
            if (width > 0 || !letters[first].IsBlank) width += letters[first].Width;
            // A piece that is wider than a line and cannot be broken gets a line of its own.
            if (width > widest && best.Cost < float.PositiveInfinity) break;
            if (first > start && !CanEnd(first)) continue;
            float free = widest - width, cost = ways[first - start].Cost + OneLineMore + free * free;
            if (cost < best.Cost) best = (cost, first);
        }
        return end == last ? best : (best.Cost + CostOfEnding(end), best.First);
    }

    float CostOfEnding(int place) => !letters[place - 1].MayEnd ? InATornWord : IsInBrackets(place) ? InAName : Roughness(place);

    bool CanEnd(int place) => letters[place - 1] is { MayEnd: true } or { MayBreak: true };

    /// <summary>Whether the place lies in brackets, whose words should stay together.</summary>
    bool IsInBrackets(int place)
    {
        int open = place - 1;
        while (open >= 0 && letters[open].Code is not ('（' or '）' or '\n')) open--;
        return open >= 0 && letters[open].Code == '（';
    }

    /// <summary>How bad it is to end a line before this place.</summary>
    float Roughness(int place) => BeginsACount(place) ? 0 : CountsWhatFollows(place) ? AfterANumber
        : FollowsAFirstWord(place) ? AfterAFirstWord : Roughness(letters[place - 1].Code, letters[place].Code);

    /// <summary>Whether only the first word of a sentence would stay on the line before, behind the end of another sentence.</summary>
    bool FollowsAFirstWord(int place)
    {
        int first = place - 1;
        if (HasNoSpaces || letters[first].Code is not (' ' or '-')) return false;
        while (first > 1 && letters[first - 1].Code is not (' ' or '\n')) first--;
        return first > 1 && letters[first - 1].Code == ' ' && letters[first - 2].Code is ('.' or '!' or '?' or '…');
    }

    /// <summary>How bad it is to break the text between these two letters.</summary>
    float Roughness(int last, int next) =>
        // A number after a space belongs to the name before it, as in "山岳 3".
        HasNoSpaces && last == ' ' && char.IsAsciiDigit((char)next) ? InAName
        : char.IsAsciiDigit((char)last) && IsChinese(next) ? InAName
        : IsOneOf(EndsASentence, last) || !IsWide(next) && !(IsWide(last) && char.IsAsciiDigit((char)next)) ? 0
        : IsOneOf(EndsAWord, next) || IsKatakana(last) && IsKatakana(next) || last is 'お' or 'ご' && !IsHiragana(next) ? InAName
        // In Japanese most phrases end in hiragana, and the next phrase seldom begins with it.
        : IsOneOf(EndsAPhrase, last) || IsOneOf(BeginsAWord, next) || IsHiragana(last) && !IsHiragana(next) ? InASentence
        : IsHiragana(last) || IsHiragana(next) ? InAPhrase : InAWord;

    /// <summary>Whether a number and what it counts begin after a space, as in "1日 14時間".</summary>
    bool BeginsACount(int place)
    {
        int end = place;
        while (IsFigure(end)) end++;
        return end > place && end < letters.Count && letters[place - 1].Code == ' ' && IsChinese(letters[end].Code);
    }

    static bool IsChinese(int code) => code is >= 0x4e00 and <= 0x9fff;
    static bool IsHiragana(int code) => code is >= 0x3041 and <= 0x309f;
}

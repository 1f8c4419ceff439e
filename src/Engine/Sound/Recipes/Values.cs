namespace Engine.Sound;

/// <summary>
/// Which values a word in a recipe, a score or the mixing desk can have. Files are checked as they are written, because playing a sound would
/// only find the mistakes in values that it happens to choose.
/// </summary>
static class Values
{
    static readonly HashSet<string> names = [.. "bus like mood sound switch by say mat body prog groove in volume cutoff".Split(' ')];

    static readonly Dictionary<string, string[]> choices = new() { ["wave"] = ["sine", "saw", "square"], ["color"] = ["white", "pink"] };

    /// <summary>The smallest and the largest value of each word. All other words go from 0 to the usual limit.</summary>
    static readonly (string Words, double Least, double Most)[] ranges =
    [
        ("loud gain fall vol level rest", -80, 40),
        ("pitch step lift up", -48, 48),
        ("oct", -4, 4),
        ("lo hi", 12, 120),
        ("pan", -1, 1),
        ("send swing swing16", 0, 1),
        ("f lp hp bp thudf slapf roll tilt dust", 0, 20_000),
        ("at env every over att rel release echo room", 0, 60),
        ("len dec loop speed tract usual", 0.001, 60),
        ("takes rep voices bars beats", 1, 200),
        ("tempo", 20, 300),
        ("from to", -Written.Usual, Written.Usual),
    ];

    static readonly Dictionary<string, (double Least, double Most)> rangeOf =
        ranges.SelectMany(range => range.Words.Split(' '), (range, word) => (word, (range.Least, range.Most))).ToDictionary();

    /// <summary>Words with several numbers that belong together, and the ways to write them.</summary>
    static readonly Dictionary<string, string[]> forms = new()
    {
        ["env"] = ["attack/decay", "attack/decay/sustain/release"],
        ["room"] = ["wet:seconds", "wet:seconds:size"],
        ["echo"] = ["seconds:level"],
        ["vib"] = ["rate:depth", "rate:depth:delay"],
        ["trem"] = ["rate:depth"],
        ["growl"] = ["rate:depth"],
    };

    static readonly char[] signs = ['>', '@', '~', '|', ':', '/', ','];

    /// <summary>Refuses words that are unknown here, and values that a word cannot have.</summary>
    public static void Check(Entry entry, IReadOnlyCollection<string> known, IEnumerable<string>? words = null)
    {
        foreach (string word in words ?? entry.Words)
        {
            if (!known.Contains(word)) throw entry.Wrong($"{entry.Name} knows no word \"{word}\"{Nearest.Question(word, known)}");
            if (names.Contains(word)) continue;
            try
            {
                foreach (string choice in entry[word]!.Split('|')) CheckForm(word, choice);
                foreach (string value in entry[word]!.Split(signs, StringSplitOptions.RemoveEmptyEntries)) Check(word, value);
            }
            catch (FormatException error) { throw entry.Wrong(word, error.Message); }
        }
    }

    static void CheckForm(string word, string text)
    {
        if (forms.TryGetValue(word, out string[]? right) && !right.Any(form => Partitions(form) == Partitions(text)))
            throw new FormatException($"\"{text}\" has other parts; write it like {string.Join(" or ", right)}");

        static string Partitions(string written) => string.Concat(written.Where(sign => sign is ':' or '/'));
    }

    static void Check(string word, string value)
    {
        if (choices.TryGetValue(word, out string[]? right))
        {
            if (!right.Contains(value)) throw new FormatException($"no {word} \"{value}\"{Nearest.Question(value, right)}");
        }
        else if (value != "note") RequireRangeOf(word, Signal.Pitch(value));
    }

    /// <summary>Checks a number whose name is not the word that sets its range. "kind" is that word.</summary>
    public static void Require(Entry entry, string name, string kind, float number)
    {
        try { RequireRangeOf(kind, number); }
        catch (FormatException error) { throw entry.Wrong(name, error.Message); }
    }

    static void RequireRangeOf(string word, float number)
    {
        var (least, most) = rangeOf.GetValueOrDefault(word, (0, Written.Usual));
        Written.RequireBetween("this", number, least, most);
    }
}

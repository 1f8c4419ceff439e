namespace Engine.Sound;

/// <summary>A line of a sound file: a name and then words, most of them with a value, as in "noise env=.01/.2 steep".</summary>
sealed class Entry
{
    // An array, because there are thousands of entries with a few words each. Dictionaries would take several times the memory.
    readonly KeyValuePair<string, string>[] words;

    public string File { get; }
    public int Line { get; }
    public string Name { get; }

    /// <summary>Everything after the name, as it is written.</summary>
    public string Rest { get; }

    public Entry(string file, int line, string text)
    {
        (File, Line) = (file, line);
        Name = text.Split(' ', 2)[0];
        Rest = text[Name.Length..].Trim();
        var said = new Dictionary<string, string>();
        foreach (string part in Rest.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            int equals = part.IndexOf('=');
            if (equals < 0) said[part] = "";
            else said[part[..equals]] = part[(equals + 1)..];
        }
        words = [.. said];
    }

    Entry(Entry child, Entry parent)
    {
        (File, Line, Name, Rest) = (child.File, child.Line, child.Name, child.Rest);
        var said = parent.words.Where(static word => word.Key != "part").ToDictionary();
        foreach (var (word, value) in child.words) said[word] = value;
        words = [.. said];
    }

    public IEnumerable<string> Words => words.Select(static word => word.Key);

    /// <summary>The words without a value, in the order in which they are written.</summary>
    public string[] Plain => [.. Rest.Split(' ', StringSplitOptions.RemoveEmptyEntries).Where(word => !word.Contains('='))];

    public string? this[string word]
    {
        get
        {
            foreach (var (said, value) in words)
                if (said == word) return value;
            return null;
        }
    }

    public bool Has(string word) => this[word] is not null;
    public string Text(string word, string otherwise) => this[word] ?? otherwise;

    public float Number(string word, float otherwise)
    {
        if (this[word] is not { } text) return otherwise;
        try { return Signal.Pitch(text); }
        catch (FormatException error) { throw Wrong(word, error.Message); }
    }

    /// <summary>Several numbers that belong together, as in "wet:seconds:size".</summary>
    public float[] Numbers(string word)
    {
        try { return [.. Text(word, "0").Split(':').Select(Signal.Number)]; }
        catch (FormatException error) { throw Wrong(word, error.Message); }
    }

    /// <summary>This entry with the parent's values for all words that it does not have. Only the word "part" is not inherited.</summary>
    public Entry Over(Entry parent) => new(this, parent);

    public ContentError Wrong(string reason) => new(File, Line, reason);

    public ContentError Wrong(string word, string reason) => Wrong($"{Name}: {word}: {reason}");

    /// <summary>The error for a name that does not exist.</summary>
    public ContentError Unknown(string kind, string wrong, IEnumerable<string> right) => Wrong($"no {kind} \"{wrong}\"{Nearest.Question(wrong, right)}");

    /// <summary>All lines that are not empty, with their numbers and without comments. A comment begins with " #".</summary>
    public static IEnumerable<(int Line, string Text, bool Indented)> Lines(string text)
    {
        int line = 0;
        foreach (string raw in text.Split('\n'))
        {
            line++;
            int remark = raw.StartsWith('#') ? 0 : raw.IndexOf(" #", StringComparison.Ordinal);
            string said = (remark < 0 ? raw : raw[..remark]).TrimEnd();
            if (said.Length > 0) yield return (line, said.Trim(), char.IsWhiteSpace(said[0]));
        }
    }
}

namespace Engine.Sound;

/// <summary>
/// Reads the words of a layer as numbers for one take. "a~b" is a random number between the two, "a|b" is one of them, "a>b>c" changes during
/// the sound, "@.3" puts a point at 30 percent of its length, and "note" is the pitch that the score asks for.
/// </summary>
sealed class Settings(Entry layer, Chance chance, Occasion occasion)
{
    readonly Dictionary<string, float> drawn = [];
    Envelope? envelope;

    public Chance Chance => chance;
    public Occasion Occasion => occasion;
    public Entry Layer => layer;

    public bool Has(string word) => layer.Has(word);

    public string Text(string word, string otherwise)
    {
        string text = layer.Text(word, otherwise);
        if (!text.Contains('|')) return text;
        string[] choices = text.Split('|');
        return choices[(int)(Draw() * 0.999f * choices.Length)];
    }

    /// <summary>The number behind a word. A random one is chosen only once, because the length of a sound and its content must agree.</summary>
    public float Number(string word, float otherwise)
    {
        if (layer[word] is not { } text) return otherwise;
        if (!drawn.TryGetValue(word, out float value)) drawn[word] = value = Value(word, Text(word, text));
        return value;
    }

    public float[] Numbers(string word, string otherwise, char between = ':') =>
        [.. Text(word, otherwise).Split(between, StringSplitOptions.RemoveEmptyEntries).Select(text => Value(word, text))];

    public Contour Pitches(string word, string otherwise) => Contour(word, otherwise, true);
    public Contour Levels(string word, string otherwise) => Contour(word, otherwise, false);

    public Envelope Envelope(string otherwise) => envelope ??= new Envelope(Numbers("env", otherwise, '/'));

    Contour Contour(string word, string otherwise, bool byRatio)
    {
        string[] points = Text(word, otherwise).Split('>');
        var places = new float[points.Length];
        var values = new float[points.Length];
        for (int i = 0; i < points.Length; i++)
        {
            int at = points[i].IndexOf('@');
            places[i] = at > 0 ? Value(word, points[i][(at + 1)..]) : i / MathF.Max(1, points.Length - 1);
            values[i] = Value(word, at > 0 ? points[i][..at] : points[i]);
        }
        return new Contour(places, values, byRatio);
    }

    float Value(string word, string text)
    {
        int mark = text.IndexOf('~');
        if (mark > 0)
        {
            float from = Value(word, text[..mark]), to = Value(word, text[(mark + 1)..]);
            return from + (to - from) * Draw();
        }
        if (text == "note") return occasion.Note;
        try { return Signal.Pitch(text); }
        catch (FormatException error) { throw layer.Wrong(word, error.Message); }
    }

    float Draw() => occasion.Longest ? 1 : chance.Next();
}

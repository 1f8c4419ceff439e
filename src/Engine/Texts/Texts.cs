using System.Globalization;

namespace Engine;

/// <summary>
/// Every text that a player reads, by its term. A language is a file in content/Texts, or a folder of them, so that each
/// feature can keep its own. What is not translated yet shows in English.
/// </summary>
public static class Texts
{
    const string ChoiceKey = "language";

    static readonly PerGame<Dictionary<string, Dictionary<string, string>>> books = new(() => []);

    /// <summary>What things are called by their own files: for each term its text in every language.</summary>
    static readonly PerGame<Dictionary<string, string?[]>> names = new(() => new(StringComparer.OrdinalIgnoreCase));

    static readonly PerGame<string> current = new(() => Speak(Languages.Nearest(Preferences.GetText(ChoiceKey, Application.SystemLanguage))));

    /// <summary>After another language was chosen, everything shown has to be written anew.</summary>
    public static event Action? Changed;

    /// <summary>The player's choice is kept; until there is one, the computer's language decides.</summary>
    public static string Language
    {
        get => current.Value;
        set
        {
            string code = Languages.Nearest(value);
            Preferences.SetText(ChoiceKey, code);
            Preferences.Save();
            if (code == current.Value) return;
            current.Value = Speak(code);
            Changed?.Invoke();
        }
    }

    /// <summary>How it writes numbers. For a part of one, as in "2.5 / 10".</summary>
    public static IFormatProvider Numbers => Languages.Numbers(Language);

    /// <summary>
    /// From now on $"{coins:N0}" is parted as this language parts it, wherever it stands. Nothing else changes: what files and servers read
    /// is written without such marks.
    /// </summary>
    static string Speak(string language)
    {
        CultureInfo.CurrentCulture = new("") { NumberFormat = new() { NumberGroupSeparator = Languages.Numbers(language).NumberGroupSeparator } };
        return language;
    }

    /// <summary>The player has one that he chose, or that was chosen for him.</summary>
    public static bool IsChosen => Preferences.Has(ChoiceKey);

    public static bool RightToLeft => Language == "ar";

    /// <summary>The text of a term, written in small or capital letters; empty if no language has it.</summary>
    public static string Get(string term) => Find(term) ?? "";

    public static string Get(string term, string language) => Find(term, language) ?? "";

    /// <summary>One after another, as the language parts them.</summary>
    public static string List(IEnumerable<string> things) => string.Join(Languages.Comma(Language), things);

    /// <summary>For those who have another answer where there is no text.</summary>
    public static string? Find(string term) => Find(term, Language);

    public static string? Find(string term, string language) =>
        Written(term, language) ?? (language == Languages.First ? null : Written(term, Languages.First));

    static string? Written(string term, string language) =>
        Book(language).GetValueOrDefault(term) ?? (names.Value.TryGetValue(term, out var texts) && Languages.PlaceOf(language) is >= 0 and var place ? texts[place] : null);

    /// <summary>For a thing whose own file tells what it is called. A text of the language's files goes before it.</summary>
    public static void Add(string language, string term, string text)
    {
        if (!names.Value.TryGetValue(term, out var texts)) names.Value[term] = texts = new string?[Languages.All.Count];
        texts[Languages.PlaceOf(language)] = text;
    }

    /// <summary>The text with its {0}, {1} and so on filled in.</summary>
    public static string Format(string term, params ReadOnlySpan<object?> values)
    {
        string text = Get(term);
        try { return string.Format(Numbers, text, Parted(values)); }
        catch (FormatException)
        {
            Log.Error($"The text \"{term}\" asks for more than the {values.Length} values that are there: {text}");
            return text;
        }
    }

    /// <summary>Who reads "1,975 m" on one card should not read "2000 m" on the next.</summary>
    static ReadOnlySpan<object?> Parted(ReadOnlySpan<object?> values)
    {
        object?[] parted = [.. values];
        foreach (ref object? value in parted.AsSpan())
            if (value is int or long or float) value = string.Format(Numbers, "{0:#,0.##}", value);
        return parted;
    }

    public static IEnumerable<string> Terms => Book(Languages.First).Keys;

    /// <summary>For a file that names a text: refuses a term that has none. The file may leave out how the term begins.</summary>
    public static void Require(string term, object record, string beginning = "")
    {
        if (Find(beginning + term, Languages.First) is not null) return;
        var terms = Terms.Where(known => known.StartsWith(beginning, StringComparison.Ordinal)).Select(known => known[beginning.Length..]);
        throw Content.WrongText(record, term, $"no text \"{beginning}{term}\"{Nearest.Question(term, terms)}");
    }

    static Dictionary<string, string> Book(string language)
    {
        if (!books.Value.TryGetValue(language, out var book)) books.Value[language] = book = Read(language);
        return book;
    }

    static Dictionary<string, string> Read(string language)
    {
        var book = new Dictionary<string, string>(StringComparer.OrdinalIgnoreCase);
        foreach (string file in FilesOf(language))
            foreach (var (term, text) in Content.Words(file))
                book[term] = text;
        return book;
    }

    internal static IEnumerable<string> FilesOf(string language)
    {
        string whole = $"Texts/{language}";
        if (Content.File(whole) is not null) yield return whole;
        foreach (string name in Content.Names(whole)) yield return $"{whole}/{name}";
    }
}

using System.Collections.Concurrent;
using System.Globalization;

namespace Engine;

/// <summary>
/// Every text that the player reads, by its term. A language is a file in content/Texts or a folder of files, so that each feature can have its
/// own. What is not translated yet is shown in English.
/// </summary>
public static class Texts
{
    const string ChoiceKey = "language";

    /// <summary>If no window can be opened, its thread needs a text while the game is starting on another one.</summary>
    static readonly PerGame<ConcurrentDictionary<string, Dictionary<string, string>>> books = new(() => []);

    /// <summary>Names that stand in the files of the things themselves. Each term has its text in every language.</summary>
    static readonly PerGame<Dictionary<string, string?[]>> names = new(() => new(StringComparer.OrdinalIgnoreCase));

    static readonly PerGame<string> current = new(() => Speak(Languages.Nearest(Preferences.GetText(ChoiceKey, Application.SystemLanguage))));

    /// <summary>Called when the player has chosen another language. Everything that is shown has to be written anew.</summary>
    public static event Action? Changed;

    /// <summary>The current language. The player's choice is saved, and before he has chosen, the language of his computer is used.</summary>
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

    /// <summary>How the current language writes numbers. Needed for numbers inside a text, as in "2.5 / 10".</summary>
    public static IFormatProvider Numbers => Languages.Numbers(Language);

    /// <summary>
    /// Makes $"{coins:N0}" separate thousands as this language does. This is set for all threads, because the game starts on another thread than the
    /// one that runs its frames. Nothing else changes, because numbers in files and for servers are written without separators.
    /// </summary>
    static string Speak(string language)
    {
        CultureInfo.DefaultThreadCurrentCulture = new("") { NumberFormat = new() { NumberGroupSeparator = Languages.Numbers(language).NumberGroupSeparator } };
        return language;
    }

    /// <summary>Whether a language was ever chosen on this device.</summary>
    public static bool IsChosen => Preferences.Has(ChoiceKey);

    public static bool RightToLeft => Language == "ar";

    /// <summary>The text of a term, whose upper and lower case do not matter. Empty if there is none in any language.</summary>
    public static string Get(string term) => Find(term) ?? "";

    public static string Get(string term, string language) => Find(term, language) ?? "";

    /// <summary>Joins things to a list, with the separator of the current language.</summary>
    public static string List(IEnumerable<string> things) => string.Join(Languages.Comma(Language), things);

    /// <summary>The text of a term, or null if there is none.</summary>
    public static string? Find(string term) => Find(term, Language);

    public static string? Find(string term, string language) =>
        Written(term, language) ?? (language == Languages.First ? null : Written(term, Languages.First));

    static string? Written(string term, string language) =>
        Book(language).GetValueOrDefault(term)
        ?? (names.Value.TryGetValue(term, out var texts) && Languages.PlaceOf(language) is >= 0 and var place ? texts[place] : null);

    /// <summary>Adds a name that stands in the file of the thing itself. If the language's own files have a text for the term, that one is used.</summary>
    public static void Add(string language, string term, string text)
    {
        if (!names.Value.TryGetValue(term, out var texts)) names.Value[term] = texts = new string?[Languages.All.Count];
        texts[Languages.PlaceOf(language)] = text;
    }

    /// <summary>The text of a term with its {0}, {1} and so on filled in.</summary>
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

    /// <summary>Separates thousands in all numbers, so that one card does not say "1,975 m" and the next one "2000 m".</summary>
    static ReadOnlySpan<object?> Parted(ReadOnlySpan<object?> values)
    {
        object?[] parted = [.. values];
        foreach (ref object? value in parted.AsSpan())
            if (value is int or long or float) value = string.Format(Numbers, "{0:#,0.##}", value);
        return parted;
    }

    public static IEnumerable<string> Terms => Book(Languages.First).Keys;

    /// <summary>Refuses a term in a content file if there is no text for it. "beginning" is the part of the term that the file may leave out.</summary>
    public static void Require(string term, object record, string beginning = "")
    {
        if (Find(beginning + term, Languages.First) is not null) return;
        var terms = Terms.Where(known => known.StartsWith(beginning, StringComparison.Ordinal)).Select(known => known[beginning.Length..]);
        throw Content.WrongText(record, term, $"no text \"{beginning}{term}\"{Nearest.Question(term, terms)}");
    }

    static Dictionary<string, string> Book(string language) => books.Value.GetOrAdd(language, Read);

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

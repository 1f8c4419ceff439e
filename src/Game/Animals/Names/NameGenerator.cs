using System.Globalization;

namespace Trovano;

/// <summary>
/// Gives every caught animal a name. Only a key is saved, made of a gender and four numbers, so that the player always reads the name in
/// his own language.
/// </summary>
public sealed class NameGenerator
{
    /// <summary>The longest name that has room on a photo. A player can type one as long as any that the game gives.</summary>
    public const int LongestName = 12;

    const int Patterns = 18, ShortName = 6, LongestTitle = 6, LongestSuffix = 4, LongestComposed = 11;

    NameLists names = new([], []);
    bool englishAsBackup = true;

    public NameGenerator() => Init();

    /// <summary>Loads the names of the current language. Called again when the player has changed it.</summary>
    public void Init()
    {
        string file = "Names/" + Texts.Language;
        englishAsBackup = Texts.Language == Languages.First || Content.File(file) is null;
        names = Content.Read<NameLists>(englishAsBackup ? "Names/" + Languages.First : file);
    }

    public string GenerateName(string genderString)
    {
        var dice = World.Dice;
        string gender = genderString.Equals("m", StringComparison.OrdinalIgnoreCase) ? "M" : "F";
        int name = dice.Range(0, 1000), pattern = dice.Range(0, Patterns), title = dice.Range(0, 100);
        int suffix = dice.Range(0, 30) == 1 ? dice.Range(0, 100) : -1;
        return $"{gender}_{name}_{pattern}_{title}_{suffix}";
    }

    /// <summary>The name for a key. Any other text is a name that the player has typed, with a letter before it that is cut off.</summary>
    public string GetLocalName(string? nameKey)
    {
        if (string.IsNullOrEmpty(nameKey)) return "";
        string[] parts = nameKey.Split('_');
        if (parts.Length < 5 || !Number(parts[1], out int a) || !Number(parts[2], out int b) || !Number(parts[3], out int c) || !Number(parts[4], out int d))
            return nameKey[1..];
        bool male = parts[0].Equals("m", StringComparison.OrdinalIgnoreCase);
        if (!englishAsBackup) return Pick(a, male ? names.Male : names.Female, int.MaxValue);
        string word = Compose(a, b % Patterns, c, male);
        return word.Length > ShortName || d < 0 ? word : $"{word} {Pick(d, names.Suffixes, LongestSuffix)}";
    }

    static bool Number(string text, out int number) => int.TryParse(text, CultureInfo.InvariantCulture, out number);

    string Compose(int a, int pattern, int c, bool male)
    {
        string[] first = male ? names.Male : names.Female, pets = male ? names.PetMale : names.PetFemale;
        string title = Pick(c, male ? names.TitlesMale : names.TitlesFemale, LongestTitle) + " ";
        int left = LongestComposed - title.Length;
        return pattern switch
        {
            < 0 => "",
            < 3 => Pick(a, first, LongestComposed),
            3 or 17 => title + Pick(a, pets, left, title[0]),
            4 => title + Pick(a, first, left, title[0]),
            5 => title + Pick(a, names.Surnames, left),
            _ => Pick(c, pets, LongestComposed),
        };
    }

    /// <summary>
    /// Picks a word that is short enough. With exceptLetter it begins with another letter, because names like "Count Custard" repeat
    /// themselves.
    /// </summary>
    static string Pick(int index, string[] words, int longest, char? exceptLetter = null)
    {
        string[] fitting = Array.FindAll(words, w => w.Length <= longest && w[0] != exceptLetter);
        return fitting[(uint)index % fitting.Length];
    }
}

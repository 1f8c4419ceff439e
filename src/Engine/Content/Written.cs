using System.Globalization;
using System.Text.RegularExpressions;

namespace Engine;

/// <summary>Reads the short texts of content files. What it refuses is reported with file and line.</summary>
public static partial class Written
{
    /// <summary>The largest number allowed anywhere in the content. "NaN" and "1e39" would spoil everything calculated from them.</summary>
    public const double Largest = 1e9;

    /// <summary>The usual limit for metres, seconds, degrees and counts. A larger number is taken for a mistake unless its field allows it.</summary>
    public const double Usual = 1000;

    /// <summary>Whether a word is a number. One outside the usual range is refused here, because "no number" would be a misleading message.</summary>
    public static bool IsNumber(string word, out float number)
    {
        if (!Reads(word, out number)) return false;
        number = Number(word);
        return true;
    }

    public static float Number(string word) => Number(word, "a number here", -Usual);

    public static float Number(string word, string name, double least, double most = Usual)
    {
        if (!Reads(word, out float number)) throw new FormatException($"\"{word}\" is no number; did you mean {NearestNumber(word)}?");
        RequireBetween(name, number, least, most);
        return number;
    }

    public static void RequireBetween(string name, float number, double least, double most)
    {
        if (number < (float)least || number > (float)most) throw new FormatException(OutOfRange(name, (double)(decimal)number, least, most));
    }

    static bool Reads(string word, out float number) =>
        float.TryParse(word, NumberStyles.Float, CultureInfo.InvariantCulture, out number) && Math.Abs(number) <= Largest;

    /// <summary>Reads a member of an enum by its name. Enum.Parse alone would also accept "3" or "a, b".</summary>
    public static T Choice<T>(string kind, string word) where T : struct, Enum
    {
        string[] names = Enum.GetNames<T>();
        return names.Contains(word) ? Enum.Parse<T>(word) : throw new FormatException($"no {kind} \"{word}\"{Nearest.Question(word, names)}");
    }

    internal static string NearestNumber(string word) => Digits().Match(word.Replace(',', '.')) is { Success: true } digits ? digits.Value : "0";

    internal static string OutOfRange(string name, double number, double least, double most)
    {
        string range = most == Largest && number < least ? $"is at least {Write(least)}" : $"goes from {Write(least)} to {Write(most)}";
        return $"{name} is {Write(number)}, but {range}; did you mean {Write(Math.Clamp(number, least, most))}?";
    }

    internal static string Write(double number) => number.ToString(CultureInfo.InvariantCulture);

    [GeneratedRegex(@"-?\d*\.?\d+")]
    private static partial Regex Digits();
}

using System.Globalization;
using System.Text.RegularExpressions;

namespace Engine;

/// <summary>Reads the words of a short text in a content file. What it refuses, the loader tells with file and line.</summary>
public static partial class Written
{
    /// <summary>Nothing in the game is measured or paid in more; "NaN" and "1e39" would spoil all that is reckoned with them.</summary>
    public const double Largest = 1e9;

    /// <summary>Metres, seconds, degrees and counts stay below this; more is taken for a slip unless its place says otherwise.</summary>
    public const double Usual = 1000;

    /// <summary>A number of unusual size is refused here, so that it is not told to be no number at all.</summary>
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

    /// <summary>A member by its name only: "3" or "a, b" would pass for one elsewhere.</summary>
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

using System.Globalization;

namespace Engine;

/// <summary>The languages of the game, by their codes.</summary>
public static class Languages
{
    public const string First = "en";

    static readonly string[] all = ["en", "fr", "de", "es", "it", "pt-BR", "ru", "zh-TW", "zh-CN", "ja", "ko", "ar"];

    public static IReadOnlyList<string> All => all;

    /// <summary>The place in the list of languages, or less than 0 if the game does not have this one.</summary>
    internal static int PlaceOf(string language) => Array.IndexOf(all, language);

    /// <summary>The language of the game that suits a reader of the given language best.</summary>
    public static string Nearest(string code)
    {
        code = code.Replace('_', '-');
        if (code.StartsWith("zh", StringComparison.OrdinalIgnoreCase))
            return TraditionalScript.Any(mark => code.Contains(mark, StringComparison.OrdinalIgnoreCase)) ? "zh-TW" : "zh-CN";
        return All.FirstOrDefault(own => own.Equals(code, StringComparison.OrdinalIgnoreCase))
            ?? All.FirstOrDefault(own => own.AsSpan(0, 2).Equals(code.AsSpan(0, Math.Min(2, code.Length)), StringComparison.OrdinalIgnoreCase))
            ?? First;
    }

    /// <summary>How a language writes numbers. Much of Europe writes one and a half as 1,5, and ten thousand as 10.000 or 10 000.</summary>
    internal static NumberFormatInfo Numbers(string language) => language switch
    {
        "de" or "es" or "it" or "pt-BR" => points,
        "fr" or "ru" => gaps,
        _ => NumberFormatInfo.InvariantInfo,
    };

    /// <summary>What separates the items of a list.</summary>
    internal static string Comma(string language) => language switch { "ja" or "zh-CN" or "zh-TW" => "、", "ar" => "، ", _ => ", " };

    static readonly NumberFormatInfo points = new() { NumberDecimalSeparator = ",", NumberGroupSeparator = "." };
    static readonly NumberFormatInfo gaps = new() { NumberDecimalSeparator = ",", NumberGroupSeparator = "\u00a0" };

    static readonly string[] TraditionalScript = ["TW", "HK", "MO", "Hant"];
}

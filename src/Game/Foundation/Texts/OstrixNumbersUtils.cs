using System.Globalization;

namespace Trovano;

/// <summary>Numbers out of tables and answers of servers. What is no number, or too big for its type, is 0.</summary>
public static class OstrixNumbersUtils
{
    public static int ToInt(string? text) => Parse<int>(text);

    // A comma is no decimal mark, so "1,5" must not become 15.
    public static float ToFloat(string? text) => Parse<float>(text, NumberStyles.Float);

    static T Parse<T>(string? text, NumberStyles style = NumberStyles.Number) where T : struct, INumberBase<T> =>
        T.TryParse(text, style, CultureInfo.InvariantCulture, out var value) && T.IsFinite(value) ? value : T.Zero;
}

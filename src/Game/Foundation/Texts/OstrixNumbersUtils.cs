using System.Globalization;

namespace Trovano;

/// <summary>Reads numbers from tables and servers. A text that is no number, or too large for its type, gives 0.</summary>
public static class OstrixNumbersUtils
{
    public static bool ToBool(string? text) => bool.TryParse(text, out bool value) && value;

    public static byte ToByte(string? text) => Parse<byte>(text, NumberStyles.Integer);
    public static sbyte ToSbyte(string? text) => Parse<sbyte>(text);
    public static short ToShort(string? text) => Parse<short>(text);
    public static ushort ToUShort(string? text) => Parse<ushort>(text);
    public static int ToInt(string? text) => Parse<int>(text);
    public static uint ToUInt(string? text) => Parse<uint>(text);
    public static long ToLong(string? text) => Parse<long>(text);
    public static ulong ToULong(string? text) => Parse<ulong>(text);
    public static decimal ToDecimal(string? text) => Parse<decimal>(text);

    // A comma is not a decimal point here, so "1,5" is invalid and must not become 15.
    public static float ToFloat(string? text) => Parse<float>(text, NumberStyles.Float);
    public static double ToDouble(string? text) => Parse<double>(text, NumberStyles.Float);

    static T Parse<T>(string? text, NumberStyles style = NumberStyles.Number) where T : struct, INumberBase<T> =>
        T.TryParse(text, style, CultureInfo.InvariantCulture, out var value) && T.IsFinite(value) ? value : T.Zero;
}

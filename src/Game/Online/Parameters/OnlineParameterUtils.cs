using System.Globalization;

namespace Trovano;

/// <summary>Parameters that differ from channel to channel.</summary>
public static class OnlineParameterUtils
{
    /// <summary>None for an empty text.</summary>
    public static T[]? StringToAnyTypeArray<T>(string text, char separator) => text.Length == 0
        ? null
        : [.. text.Split(separator).Select(static part => (T)Convert.ChangeType(part, typeof(T), CultureInfo.CurrentCulture))];
}

using System.Globalization;

namespace Trovano;

/// <param name="param">How strong it is; for most kinds a percentage.</param>
/// <param name="timestamp">When it ends, in seconds of the player's local clock.</param>
public sealed record BuffData(BuffType type, int param, long timestamp)
{
    /// <summary>None for what names no buff; a number that cannot be read is 0.</summary>
    public static BuffData? Parse(string text) =>
        text.Split('|') is [var name, var strength, var end, ..] && Enum.TryParse(name, ignoreCase: true, out BuffType type) && type != BuffType.None
            ? new(type, (int)Number(strength), Number(end))
            : null;

    static long Number(string text) => long.TryParse(text, CultureInfo.InvariantCulture, out long number) ? number : 0;

    public override string ToString() => FormattableString.Invariant($"{type}|{param}|{timestamp}");
}

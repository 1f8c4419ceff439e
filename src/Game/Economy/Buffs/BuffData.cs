using System.Globalization;

namespace Trovano;

/// <param name="param">The buff's strength; for most kinds a percentage.</param>
/// <param name="timestamp">When the buff ends, in seconds of the player's local clock.</param>
public sealed record BuffData(BuffType type, int param, long timestamp)
{
    /// <summary>Buffs from older saved games only have an end.</summary>
    readonly Beginning began = new($"BuffManager_began_{type}{param}");

    static long Now => EventTimer.Instance.GetCurrTimeLocal();

    /// <summary>Below 0 when the buff is over.</summary>
    public int SecondsLeft => began.Until(timestamp, Now);

    /// <summary>The end by today's clock, which may not be the one by which the buff began.</summary>
    public long EndsAt => Now + SecondsLeft;

    public static BuffData FromNow(BuffType type, int param, int seconds)
    {
        var buff = new BuffData(type, param, Now + seconds);
        buff.began.Set(Now);
        return buff;
    }

    /// <summary>Null if the text names no buff. A number that cannot be read is 0.</summary>
    public static BuffData? Parse(string text) =>
        text.Split('|') is [var name, var strength, var end, ..] && Enum.TryParse(name, ignoreCase: true, out BuffType type) && type != BuffType.None
            ? new(type, (int)Number(strength), Number(end))
            : null;

    static long Number(string text) => long.TryParse(text, CultureInfo.InvariantCulture, out long number) ? number : 0;

    public override string ToString() => FormattableString.Invariant($"{type}|{param}|{timestamp}");
}

namespace Trovano;

/// <summary>When a prize is on the wheel: always, only without or only with the chain of levels, or only in a lucky event.</summary>
public enum OpenType { all, normal, nps, luckyEvent }

/// <summary>How a prize is shown: as an effect that lasts, as amounts, or as a thing.</summary>
public enum BuffShowType { Gain, Currency, Goods }

public enum BuffEffectType { None, Coin, Energy, Continued, Ticket }

public static class OpenTypeUtils
{
    /// <summary>An unknown text gives <c>all</c>.</summary>
    public static OpenType Parse(string text) =>
        Array.Find(Enum.GetValues<OpenType>(), type => type.ToString().Equals(text, StringComparison.OrdinalIgnoreCase));
}

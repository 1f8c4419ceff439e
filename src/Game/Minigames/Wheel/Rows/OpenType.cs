namespace Trovano;

/// <summary>When a field is in play: always, without the chain of levels, with it, or in the lucky event.</summary>
public enum OpenType { all, normal, nps, luckyEvent }

/// <summary>How a prize is shown: as luck that lasts, as amounts, or as a thing.</summary>
public enum BuffShowType { Gain, Currency, Goods }

public enum BuffEffectType { None, Coin, Energy, Continued, Ticket }

public static class OpenTypeUtils
{
    /// <summary>Whatever is not known is always in play.</summary>
    public static OpenType Parse(string text) =>
        Array.Find(Enum.GetValues<OpenType>(), type => type.ToString().Equals(text, StringComparison.OrdinalIgnoreCase));
}

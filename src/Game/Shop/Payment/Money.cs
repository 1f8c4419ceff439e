using System.Globalization;

namespace Trovano;

/// <summary>Writes amounts of money as the player's language does. The store writes all prices in the English way.</summary>
static class Money
{
    /// <summary>"$4.99" becomes "4,99 $" in German. Prices in other currencies stay as they are.</summary>
    public static string Local(string price) =>
        price.StartsWith('$') && decimal.TryParse(price.AsSpan(1), NumberStyles.Number, CultureInfo.InvariantCulture, out decimal dollars)
            ? Texts.Format("dollars", dollars.ToString(price.Contains('.') ? "N2" : "N0", Texts.Numbers))
            : price;
}

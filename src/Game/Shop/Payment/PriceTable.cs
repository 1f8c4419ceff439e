using System.Globalization;

namespace Trovano;

/// <summary>What prices in dollars are in the money of other stores, and how that money is written: the table "VipExpConfig".</summary>
sealed class PriceTable
{
    internal const string Table = "Ostrix/Config/VipExpConfig";

    static readonly PerGame<PriceTable> shipped = new(static () => new());

    readonly Dictionary<(float Price, string Currency), double> amounts = [];
    readonly Dictionary<string, string> formats = [];

    public static PriceTable Shipped => shipped.Value;

    PriceTable()
    {
        if (Resources.Load<string>(Table)?.Split('\n') is not [var codes, var shown, .. var rows]) return;
        string[] currencies = codes.Split(',');
        foreach (var (currency, format) in currencies.Zip(shown.Split(','))) formats[currency] = format;
        foreach (double[] row in rows.Where(static row => row != "").Select(static row => Array.ConvertAll(row.Split(','), static cell => double.Parse(cell, CultureInfo.InvariantCulture))))
            // The price may also stand before the amounts, in a column that names no currency.
            foreach (var (currency, amount) in currencies.Zip(row.Skip(row.Length - currencies.Length))) amounts[((float)row[0], currency)] = amount;
    }

    /// <summary>A price that the table doesn't know is the same number there.</summary>
    public double In(string currency, double dollars) => amounts.GetValueOrDefault(((float)dollars, currency), dollars);

    /// <summary>"${0}".</summary>
    public string FormatOf(string currency) => formats.GetValueOrDefault(currency, currency + "{0}");
}

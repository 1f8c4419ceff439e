using System.Globalization;

namespace Trovano;

/// <summary>The table "VipExpConfig": what a price in dollars is in other currencies, and how amounts are written in them.</summary>
sealed class PriceTable
{
    internal const string Table = "Ostrix/Config/VipExpConfig";

    static readonly PerGame<PriceTable> shipped = new(static () => new());

    readonly Dictionary<(float Price, string Currency), double> amounts = [];
    readonly Dictionary<string, string> formats = [];

    public static PriceTable Shipped => shipped.Value;

    PriceTable()
    {
        if (ConfigTable.Text(Table).Split('\n') is not [var codes, var shown, .. var rows]) return;
        string[] currencies = codes.Split(',');
        foreach (var (currency, format) in currencies.Zip(shown.Split(','))) formats[currency] = format;
        foreach (double[] row in rows.Where(static row => row != "")
            .Select(static row => Array.ConvertAll(row.Split(','), static cell => double.Parse(cell, CultureInfo.InvariantCulture))))
            // A row may begin with more columns than there are currencies, so the amounts are counted from its end.
            foreach (var (currency, amount) in currencies.Zip(row.Skip(row.Length - currencies.Length))) amounts[((float)row[0], currency)] = amount;
    }

    /// <summary>The price in this currency. If the table doesn't know it, it is the same number as in dollars.</summary>
    public double In(string currency, double dollars) => amounts.GetValueOrDefault(((float)dollars, currency), dollars);

    /// <summary>The format of an amount, such as "${0}".</summary>
    public string FormatOf(string currency) => formats.GetValueOrDefault(currency, currency + "{0}");
}

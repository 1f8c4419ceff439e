/*
 * Reads from JSON what an advert earned; anything but an object gives null.
 */
using System.Globalization;
using System.Text.Json.Nodes;

namespace Trovano;

/// <summary>What ad mediation earned by showing an advert once.</summary>
public sealed record OstrixDravAdValue(string NetworkName, double Revenue, string RevenuePrecision, string Currency)
{
    public static OstrixDravAdValue? Create(JsonNode? value)
    {
        if (value is not JsonObject worth) return null;
        // The amount arrives as text and is read the same way in each device language: "0.25"
        // gives 0.25. Text that is no number gives 0.
        _ = double.TryParse(worth.Text("revenue"), CultureInfo.InvariantCulture, out double revenue);
        return new(worth.Text("networkName"), revenue, worth.Text("revenuePrecision"), worth.Text("currency"));
    }
}

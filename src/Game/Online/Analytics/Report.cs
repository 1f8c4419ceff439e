using System.Globalization;

namespace Trovano;

/// <summary>Tells those who make the game what players do: one call at the place where it happens.</summary>
static class Report
{
    public static void Event(string id, params ReadOnlySpan<(string Name, object Value)> properties)
    {
        var written = new Dictionary<string, string>();
        foreach (var (name, value) in properties) written[name] = Convert.ToString(value, CultureInfo.InvariantCulture)!;
        CustomAnalytic.CustomEvent(id, written);
    }

    /// <summary>Counted by the income's own event, and by the one that all incomes share.</summary>
    public static void CoinsEarned(string income, string source, string amount)
    {
        OstrixEventManager.Instance.PostNotify(OstrixEventKey.CUSTOM_GET_GAMECOINS_ANALYTIC, new CustomAnalyticInformation(income, CustomAnalyticInformation.defaultEventLable, amount));
        Event("VirtualCurrency_Get", ("Coin_Get_Count", amount), ("Coin_Get_Source", source));
    }

    public static void CoinsSpent(int price, string source, params ReadOnlySpan<(string Name, object Value)> more) =>
        Event("VirtualCurrency_Cost", [("Coin_Cost_Count", price), ("Coin_Cost_Source", source), .. more]);
}

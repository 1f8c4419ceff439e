using System.Globalization;

namespace Trovano;

/// <summary>What a level's price is in the money of the player's store.</summary>
public sealed class VipExpData
{
    internal const string Table = "Ostrix/Config/VipExpConfig";

    readonly Dictionary<(double Price, string Currency), double> amounts = [];
    readonly Dictionary<string, string> formats = [];
    readonly CloudString currentCurrency = new("VipUserData_currentCurrency", "USD", PersistenceType.HighestAndLatest);

    public VipExpData()
    {
        if (Resources.Load<string>(Table)?.Split('\n') is not [var codes, var shown, .. var rows]) return;
        string[] currencies = codes.Split(',');
        foreach (var (currency, format) in currencies.Zip(shown.Split(','))) formats[currency] = format;
        foreach (double[] row in rows.Where(static row => row != "").Select(static row => Array.ConvertAll(row.Split(','), static cell => double.Parse(cell, CultureInfo.InvariantCulture))))
            foreach (var (currency, amount) in currencies.Zip(row)) amounts[(row[0], currency)] = amount;
    }

    public string GetCurrentCurrency() => currentCurrency.Value;
    public double GetVipExp(double price) => amounts.GetValueOrDefault((price, currentCurrency.Value), price);
    public string GetCurrencyCharStr() => OstrixLocalization.IsChinaChannel() ? "{0}元" : formats.GetValueOrDefault(currentCurrency.Value, currentCurrency.Value + "{0}");

    public void SetCurrentCurrency(string code)
    {
        if (code == "" || code == currentCurrency.Value) return;
        currentCurrency.Value = code;
        Cloud.Provider.Storage.SaveToDisk();
        OstrixEventManager.Instance.PostNotify(OstrixEventKey.REFRESH_VIP_REWARD_STATE);
        OstrixEventManager.Instance.PostNotify(OstrixEventKey.UPDATE_CURRENCY);
    }
}

/*
 * Remembers the currency code of the player's store, "USD" until another is set, and converts and
 * words VIP prices with it. VipData asks it for the threshold and progress text of a level.
 */
namespace Trovano;

/// <summary>The price of a level in the currency of the player's store.</summary>
public sealed class VipExpData
{
    readonly CloudString currentCurrency = new("VipUserData_currentCurrency", "USD", PersistenceType.HighestAndLatest);

    public string GetCurrentCurrency() => currentCurrency.Value;
    public double GetVipExp(double price) => PriceTable.Shipped.In(currentCurrency.Value, price);
    public string GetCurrencyCharStr() => OstrixLocalization.IsChinaChannel() ? "{0}元" : PriceTable.Shipped.FormatOf(currentCurrency.Value);

    public void SetCurrentCurrency(string code)
    {
        if (code == "" || code == currentCurrency.Value) return;
        // Stored before the notices go out, so that listeners work out prices in the new currency.
        currentCurrency.Value = code;
        Cloud.Provider.Storage.SaveToDisk();
        OstrixEventManager.Instance.PostNotify(OstrixEventKey.REFRESH_VIP_REWARD_STATE);
        OstrixEventManager.Instance.PostNotify(OstrixEventKey.UPDATE_CURRENCY);
    }
}

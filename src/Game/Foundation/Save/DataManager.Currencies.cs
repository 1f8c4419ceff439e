/*
 * Gives access to the currency totals inside the local document, where a currency must be
 * initialized before its values can be set or reset.
 */
namespace Trovano;

public static partial class DataManager
{
    public static void InitializeCurrency(string key)
    {
        // An existing currency keeps its totals, and only a new entry marks the document for
        // writing.
        if (local.Value.SyncableCurrencies.TryAdd(key, new(key))) IsLocalDataDirty = true;
    }

    /// <summary>What each device earned and spent; null for an unknown currency.</summary>
    public static Dictionary<string, CurrencyValue>? GetCurrencyValues(string key) =>
        local.Value.SyncableCurrencies.GetValueOrDefault(key)?.DeviceCurrencyValues;

    public static void SetCurrencyValues(string key, Dictionary<string, CurrencyValue> values)
    {
        // An unknown key throws here, before the document is marked as changed.
        Currency(key).DeviceCurrencyValues = values;
        IsLocalDataDirty = true;
    }

    public static void ResetSyncableCurrency(string key) => Currency(key).DeviceCurrencyValues = [];

    static SyncableCurrency Currency(string key) => local.Value.SyncableCurrencies.TryGetValue(key, out var currency)
        ? currency
        : throw new KeyNotFoundException($"No saved currency is called \"{key}\"");
}

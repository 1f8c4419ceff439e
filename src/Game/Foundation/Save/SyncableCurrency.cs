namespace Trovano;

/// <summary>What each device earned and spent of one currency.</summary>
public sealed class SyncableCurrency(string currencyID)
{
    public string CurrencyID { get; } = currencyID;
    public Dictionary<string, CurrencyValue> DeviceCurrencyValues { get; set; } = new(StringComparer.Ordinal);

    /// <summary>
    /// Earnings only grow and spendings only shrink, so copies merged in any order, any number of times, give the same.
    /// True when this one changed.
    /// </summary>
    public bool MergeWith(SyncableCurrency other)
    {
        if (other.CurrencyID != CurrencyID)
        {
            Log.Error("Attempted to merge two different currencies, this is not allowed!");
            return false;
        }
        bool changed = false;
        foreach (var (device, share) in other.DeviceCurrencyValues)
        {
            if (DeviceCurrencyValues.TryGetValue(device, out var own)) changed |= own.MergeWith(share);
            else changed |= DeviceCurrencyValues.TryAdd(device, share);
        }
        return changed;
    }
}

namespace Trovano;

/// <summary>What each device earned and spent of one currency.</summary>
public sealed class SyncableCurrency(string currencyID)
{
    public string CurrencyID { get; } = currencyID;
    public Dictionary<string, CurrencyValue> DeviceCurrencyValues { get; set; } = new(StringComparer.Ordinal);

    /// <summary>
    /// Merges another copy and returns true if this one changed. As earnings only grow and spendings only shrink, the result is the same in whatever
    /// order and however often copies are merged.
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

namespace Trovano;

/// <summary>The save document: everything that the player owns, in the form that is written, sent to the cloud and merged.</summary>
public sealed partial class GameData
{
    public Dictionary<string, SyncableItem> SyncableItems { get; } = new(StringComparer.Ordinal);
    public Dictionary<string, SyncableCurrency> SyncableCurrencies { get; } = new(StringComparer.Ordinal);

    /// <summary>True if something has changed that the cloud does not have yet.</summary>
    public bool IsDirty { get; set; }

    /// <summary>Everything that differs from a new player's document, without the timestamps.</summary>
    public string Contents => string.Join('\n',
        SyncableItems.Where(static item => item.Value.ValueString != item.Value.Metadata.DefaultValue)
            .Select(static item => $"{item.Key}={item.Value.ValueString}")
            .Concat(
                SyncableCurrencies.Select(static currency => $"{currency.Key}={currency.Value.DeviceCurrencyValues.Values.Sum(static share => share.Value)}")));

    /// <summary>
    /// Takes from the other copy whatever is missing here or wins over ours, and returns the keys that changed. Nothing is ever deleted. An
    /// unreadable value throws before anything has changed.
    /// </summary>
    public string[] MergeWith(GameData other)
    {
        var won = new List<(string Key, SyncableItem Item)>();
        foreach (var (key, item) in other.SyncableItems)
        {
            if (!SyncableItems.TryGetValue(key, out var own)) won.Add((key, item));
            else if (ConflictResolver.ResolveConflict(own, item) is var best && !best.Equals(own)) won.Add((key, best));
        }

        var changed = new List<string>(won.Count);
        foreach (var (key, item) in won)
        {
            SyncableItems[key] = item;
            changed.Add(key);
        }
        foreach (var (key, currency) in other.SyncableCurrencies)
        {
            if (!SyncableCurrencies.TryGetValue(key, out var own)) SyncableCurrencies[key] = currency;
            else if (!own.MergeWith(currency)) continue;
            changed.Add(key);
        }
        return [.. changed];
    }
}

/*
 * Picks one of two items whole, without combining them, by the policy in the local metadata:
 * timestamps decide for Latest, sizes for Highest and Lowest.
 */
using System.Globalization;

namespace Trovano;

/// <summary>Decides which of two copies of a saved value survives.</summary>
public static class ConflictResolver
{
    /// <summary>
    /// With trusted time at 12:00, a stamp of 12:10 is still accepted and a later one is not.
    /// </summary>
    static readonly TimeSpan s_futureStampTolerance = TimeSpan.FromMinutes(10);

    public static SyncableItem ResolveConflict(SyncableItem localItem, SyncableItem otherItem)
    {
        var (local, other) = (localItem.Metadata, otherItem.Metadata);
        // Copies of different kinds can't be compared, so the local one stays.
        if (local.PersistenceType != other.PersistenceType || local.DataType != other.DataType) return localItem;
        // HighestAndLatest goes by time only for a string that differs from its default; otherwise
        // the higher rank wins.
        bool localWins = local.PersistenceType switch
        {
            PersistenceType.Latest => IsNewer(local, other),
            PersistenceType.Highest => IsHigher(localItem, otherItem),
            PersistenceType.Lowest => IsLower(localItem, otherItem),
            PersistenceType.HighestAndLatest when local.DataType == DataType.String && localItem.ValueString != local.DefaultValue
                => IsNewer(local, other),
            PersistenceType.HighestAndLatest => IsHigher(localItem, otherItem),
            _ => throw new ArgumentOutOfRangeException(nameof(localItem), local.PersistenceType, "No such policy"),
        };
        return localWins ? localItem : otherItem;
    }

    static bool IsNewer(SyncableItemMetaData local, SyncableItemMetaData other)
    {
        // A timestamp in the future comes from a device with a wrong clock, and would win for ever.
        if (IsFromTheFuture(other.Timestamp)) return true;
        // Strict, so on equal stamps the other copy wins.
        return local.Timestamp > other.Timestamp;
    }

    /// <summary>
    /// Without trusted time no stamp counts as being in the future.
    /// </summary>
    internal static bool IsFromTheFuture(DateTime stamp) => IsTimeTrusted() && stamp > TrustedUtcNow() + s_futureStampTolerance;

    static bool IsTimeTrusted() => EventTimer.SyncTimeStatus >= 2 && !EventTimer.DebugDisableNetworkTime;
    static DateTime TrustedUtcNow() => Time.Calendar.AddSeconds(EventTimer.NetworkTimeOffset);

    /// <summary>
    /// For a bool, the other copy wins exactly when it is true; equal numbers also go to the other.
    /// </summary>
    static bool IsHigher(SyncableItem local, SyncableItem other) =>
        local.Metadata.DataType == DataType.Bool ? !bool.Parse(other.ValueString) : Rank(local) > Rank(other);

    static bool IsLower(SyncableItem local, SyncableItem other) =>
        local.Metadata.DataType == DataType.Bool ? bool.Parse(other.ValueString) : Rank(local) < Rank(other);

    /// <summary>
    /// Strings rank by length, so "abc" counts as 3; text that is not a number throws for the other
    /// types.
    /// </summary>
    static double Rank(SyncableItem item) => item.Metadata.DataType == DataType.String
        ? item.ValueString.Length
        : double.Parse(item.ValueString, CultureInfo.InvariantCulture);
}

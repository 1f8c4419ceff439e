namespace Trovano;

/// <summary>
/// A saved whole number with 64 bits, for moments: their seconds become too large for <see cref="CloudInt"/> in 2038. Both are written alike, so each
/// can read what the other has saved.
/// </summary>
public sealed class CloudLong(string key, long value, long defaultValue, PersistenceType type) : PersistentValue<long>(
    key, value, defaultValue, type, DataManager.InitializeLong, DataManager.GetLong, DataManager.SetLong)
{
    public CloudLong(string key, long value, PersistenceType type) : this(key, value, value, type) { }
    public CloudLong(string key, PersistenceType type) : this(key, 0, type) { }

    protected override double Rank(long value) => value;
}

namespace Trovano;

/// <summary>
/// A whole number without the limit of <see cref="CloudInt"/>, for moments: their seconds outgrow that in 2038. In the save both are written
/// alike, so what one has kept the other reads.
/// </summary>
public sealed class CloudLong(string key, long value, long defaultValue, PersistenceType type) : PersistentValue<long>(
    key, value, defaultValue, type, DataManager.InitializeLong, DataManager.GetLong, DataManager.SetLong)
{
    public CloudLong(string key, long value, PersistenceType type) : this(key, value, value, type) { }
    public CloudLong(string key, PersistenceType type) : this(key, 0, type) { }

    protected override double Rank(long value) => value;
}

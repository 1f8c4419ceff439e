namespace Trovano;

/// <summary>What is needed to merge an item with another copy of it.</summary>
public sealed class SyncableItemMetaData(DataType dataType, PersistenceType persistenceType, string defaultValue, DateTime timestamp)
{
    /// <summary>Older than any save, so that an existing copy of the item wins its first merge.</summary>
    static readonly DateTime BeforeAllSaves = new(2014, 6, 30);

    public SyncableItemMetaData(DataType dataType, PersistenceType persistenceType, string defaultValue)
        : this(dataType, persistenceType, defaultValue,
            persistenceType == PersistenceType.Latest ? BeforeAllSaves : Time.Calendar) { }

    public DataType DataType { get; } = dataType;
    public PersistenceType PersistenceType { get; } = persistenceType;
    public string DefaultValue { get; } = defaultValue;
    public DateTime Timestamp { get; private set; } = timestamp;

    public bool IsUntouched => Timestamp.Ticks == BeforeAllSaves.Ticks;

    /// <summary>
    /// Sets the time of the last change. It always rises, even if the clock was turned back, or else an older copy in the cloud would bring back what
    /// has been spent since.
    /// </summary>
    public void Stamp()
    {
        var now = Time.Calendar;
        Timestamp = Timestamp < now || ConflictResolver.IsFromTheFuture(Timestamp) ? now : new(Timestamp.Ticks + 1, DateTimeKind.Utc);
    }

    public bool Equals(SyncableItemMetaData other) =>
        Timestamp.Ticks == other.Timestamp.Ticks && DataType == other.DataType &&
        PersistenceType == other.PersistenceType && DefaultValue == other.DefaultValue;
}

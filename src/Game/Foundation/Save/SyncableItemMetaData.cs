namespace Trovano;

/// <summary>What a copy of the document must know about an item to be merged with another copy.</summary>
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
    /// Whatever is written now is newer than what stood here, also if the clock was turned back in between: an older copy in the cloud would
    /// bring back what has been spent or taken since.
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

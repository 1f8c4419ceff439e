namespace Trovano;

/// <summary>One value of the save document, as text.</summary>
public sealed class SyncableItem(string value, SyncableItemMetaData metadata)
{
    public string ValueString { get; private set; } = value;
    public SyncableItemMetaData Metadata { get; } = metadata;

    public void Write(ReadOnlySpan<char> text)
    {
        if (!text.SequenceEqual(ValueString)) ValueString = text.ToString();
        Metadata.Timestamp = Time.Calendar;
    }

    public void Reset() => Write(Metadata.DefaultValue);

    public bool Equals(SyncableItem other) => ValueString == other.ValueString && Metadata.Equals(other.Metadata);
}

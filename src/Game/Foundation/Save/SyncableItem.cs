namespace Trovano;

/// <summary>One value of the save document, as text.</summary>
public sealed class SyncableItem(string value, SyncableItemMetaData metadata)
{
    public string ValueString { get; private set; } = value;
    public SyncableItemMetaData Metadata { get; } = metadata;

    /// <summary>
    /// Writes the value and a new timestamp, even if it is the same value, so that the device used last wins a merge. Only a value that was never
    /// changed keeps its old timestamp: the defaults of a new device must not replace years of progress.
    /// </summary>
    public void Write(ReadOnlySpan<char> text)
    {
        if (!text.SequenceEqual(ValueString)) ValueString = text.ToString();
        else if (Metadata.IsUntouched) return;
        Metadata.Stamp();
    }

    public void Reset()
    {
        ValueString = Metadata.DefaultValue;
        Metadata.Stamp();
    }

    public bool Equals(SyncableItem other) => ValueString == other.ValueString && Metadata.Equals(other.Metadata);
}

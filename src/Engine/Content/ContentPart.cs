namespace Engine;

/// <summary>
/// A part of a file that is read only when it is known what it describes: { "class": "AnimalCat", "runLength": 12 } sets fields of an animal of
/// that class, once there is one.
/// </summary>
public sealed class ContentPart : IShared
{
    readonly ContentValue value;

    internal ContentPart(ContentValue value)
    {
        this.value = value;
        Content.Remember(this, value);
    }

    /// <summary>Sets the object's fields by their names. A name that the object does not have is refused.</summary>
    public void Fill(object target, params ReadOnlySpan<string> except) => RecordPlan.Of(target.GetType()).Fill(target, value, except);

    public IEnumerable<string> Names => value.Fields.Keys;

    public bool HasRecord(string name) => value.Field(name)?.Kind == ContentKind.Record;

    public bool HasList(string name) => value.Field(name)?.Kind == ContentKind.List;

    /// <summary>The record of this name, or all records if it is a list. None if there is neither.</summary>
    public IEnumerable<ContentPart> Records(string name) =>
        from part in HasList(name) ? value.Field(name)!.Items : HasRecord(name) ? [value.Field(name)!] : []
        where part.Kind == ContentKind.Record
        select new ContentPart(part);

    public ContentPart? Part(string name) => Read<ContentPart?>(name, null);

    /// <summary>The value of this name, or "otherwise" if there is none.</summary>
    public T Read<T>(string name, T otherwise) => value.Field(name) is { } field ? (T)ContentReader.Read(field, typeof(T))! : otherwise;

    public ContentError Wrong(string name, string text) => (value.Field(name) ?? value).Wrong(text);
}

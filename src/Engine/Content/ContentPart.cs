namespace Engine;

/// <summary>
/// A part of a file that is kept until somebody knows what it is about: { "class": "AnimalCat", "runLength": 12 } fills
/// an animal of that class once there is one.
/// </summary>
public sealed class ContentPart : IShared
{
    readonly ContentValue value;

    internal ContentPart(ContentValue value)
    {
        this.value = value;
        Content.Remember(this, value);
    }

    /// <summary>Writes each value into the field of its name, and refuses those that have none.</summary>
    public void Fill(object target, params ReadOnlySpan<string> except) => RecordPlan.Of(target.GetType()).Fill(target, value, except);

    public IEnumerable<string> Names => value.Fields.Keys;

    public bool HasRecord(string name) => value.Field(name)?.Kind == ContentKind.Record;

    public bool HasList(string name) => value.Field(name)?.Kind == ContentKind.List;

    /// <summary>The record of this name, or those of the list.</summary>
    public IEnumerable<ContentPart> Records(string name) =>
        from part in HasList(name) ? value.Field(name)!.Items : HasRecord(name) ? [value.Field(name)!] : []
        where part.Kind == ContentKind.Record
        select new ContentPart(part);

    public ContentPart? Part(string name) => Read<ContentPart?>(name, null);

    /// <summary>A value of this part; the given one if it has none of that name.</summary>
    public T Read<T>(string name, T otherwise) => value.Field(name) is { } field ? (T)ContentReader.Read(field, typeof(T))! : otherwise;

    public ContentError Wrong(string name, string text) => (value.Field(name) ?? value).Wrong(text);
}

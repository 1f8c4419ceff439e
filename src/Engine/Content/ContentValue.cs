namespace Engine;

enum ContentKind : byte
{
    Nothing, Switch, Number, Text, List, Record,

    /// <summary>A field of a table. Its meaning depends on the type that reads it.</summary>
    Cell,
}

/// <summary>A value of a content file. It remembers the file and line where it stands.</summary>
sealed class ContentValue(string file, int line, ContentKind kind, int place = 0)
{
    public string File => file;
    public int Line => line;
    public ContentSpot Spot => new(file, line, place);
    public ContentKind Kind => kind;

    /// <summary>The value's text as it stands in the file.</summary>
    public string Text = "";

    public readonly List<ContentValue> Items = kind == ContentKind.List ? [] : noItems;
    public readonly OrderedDictionary<string, ContentValue> Fields = kind == ContentKind.Record ? new(StringComparer.OrdinalIgnoreCase) : noFields;

    static readonly List<ContentValue> noItems = [];
    static readonly OrderedDictionary<string, ContentValue> noFields = [];

    public ContentValue? Field(string name) => Fields.GetValueOrDefault(name);

    /// <summary>
    /// Adds the fields that this record does not have from the one that it is "like". Records inside it are completed in the same way, but not
    /// lists, and not records of another class, which have other fields.
    /// </summary>
    public void FillFrom(ContentValue model)
    {
        foreach (var (name, value) in model.Fields)
            if (Field(name) is not { } own) Fields.Add(name, value);
            else if (own.Kind == ContentKind.Record && value.Kind == ContentKind.Record && own.IsOfTheClassOf(value)) own.FillFrom(value);
    }

    /// <summary>A copy without the values that come from other files. Null if this value itself comes from one.</summary>
    public ContentValue? ToldIn(string own)
    {
        if (File != own) return null;
        if (Kind != ContentKind.Record) return this;
        var told = new ContentValue(File, Line, Kind, place);
        foreach (var (name, value) in Fields)
            if (value.ToldIn(own) is { } part) told.Fields.Add(name, part);
        return told;
    }

    bool IsOfTheClassOf(ContentValue model) => Field("class") is not { } own || own.Text == model.Field("class")?.Text;

    /// <summary>The value at this place: this one or one inside it.</summary>
    public ContentValue? At(ContentSpot spot) =>
        File == spot.File && Line == spot.Line && place == spot.Place ? this
        : Items.Concat(Fields.Values).Select(part => part.At(spot)).FirstOrDefault(static found => found is not null);

    /// <summary>The first value, here or inside, that has this text. It is used to find the line where a record names something.</summary>
    public ContentValue? Holding(string text)
    {
        if (Kind is ContentKind.Text or ContentKind.Cell && Text == text) return this;
        foreach (var item in Items)
            if (item.Holding(text) is { } found) return found;
        foreach (var (name, value) in Fields)
            if (name == text) return value;
            else if (value.Holding(text) is { } found) return found;
        return null;
    }

    public ContentError Wrong(string text) => new(File, Line, text);

    /// <summary>The error for a value of the wrong kind. It shows an example of a right one.</summary>
    public ContentError Instead(string wanted, Type type) => Wrong($"{wanted} belongs here, like {Expected.Example(type)}");
}

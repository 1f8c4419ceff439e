using System.Text;
using System.Text.Json;

namespace Engine;

/// <summary>Reads JSON with comments, and remembers the line of every value.</summary>
ref struct JsonFile
{
    readonly string file;
    readonly ReadOnlySpan<byte> text;
    Utf8JsonReader reader;
    int line = 1;
    int counted;

    JsonFile(string file, ReadOnlySpan<byte> text)
    {
        this.file = file;
        this.text = text;
        reader = new(text, new JsonReaderOptions { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true });
    }

    public static ContentValue Parse(string file, ReadOnlySpan<byte> text)
    {
        if (text.StartsWith(Encoding.UTF8.Preamble)) text = text[Encoding.UTF8.Preamble.Length..];
        if (text.Trim(" \t\r\n"u8).IsEmpty) throw new ContentError(file, 1, "the file is empty; did you mean { }?");
        var json = new JsonFile(file, text);
        try
        {
            json.reader.Read();
            var value = json.Value();
            json.reader.Read();
            return value;
        }
        catch (JsonException error)
        {
            string reason = error.Message;
            int place = reason.IndexOf(" LineNumber:", StringComparison.Ordinal);
            throw new ContentError(file, (int)(error.LineNumber ?? 0) + 1, place < 0 ? reason : reason[..place]);
        }
    }

    ContentValue Value()
    {
        switch (reader.TokenType)
        {
            case JsonTokenType.StartObject:
                return Record();
            case JsonTokenType.StartArray:
                var list = New(ContentKind.List);
                while (reader.Read() && reader.TokenType != JsonTokenType.EndArray) list.Items.Add(Value());
                return list;
            case JsonTokenType.String:
                var quoted = New(ContentKind.Text);
                quoted.Text = reader.GetString()!;
                return quoted;
            case JsonTokenType.Number:
                return Written(New(ContentKind.Number));
            case JsonTokenType.True or JsonTokenType.False:
                return Written(New(ContentKind.Switch));
            default:
                return New(ContentKind.Nothing);
        }
    }

    ContentValue Record()
    {
        var record = New(ContentKind.Record);
        while (reader.Read() && reader.TokenType != JsonTokenType.EndObject)
        {
            string name = reader.GetString()!;
            if (record.Field(name) is { } first) throw new ContentError(file, Line(), $"\"{name}\" stands here again; it is in line {first.Line} already");
            reader.Read();
            record.Fields.Add(name, Value());
        }
        return record;
    }

    ContentValue Written(ContentValue value)
    {
        value.Text = Encoding.UTF8.GetString(reader.ValueSpan);
        return value;
    }

    ContentValue New(ContentKind kind) => new(file, Line(), kind, (int)reader.TokenStartIndex);

    int Line()
    {
        int here = (int)reader.TokenStartIndex;
        line += text[counted..here].Count((byte)'\n');
        counted = here;
        return line;
    }
}

/*
 * Turns UTF-8 JSON into a tree of ContentValue in one forward pass. Parse moves the reader to the
 * first token, then Value and Record call each other for what is nested and leave the reader on
 * the last token they used. New gives a value its line and byte offset, so it must run while the
 * reader still stands on the value's first token. Errors go through Refuse, which throws them or
 * hands them to forgive.
 */
using System.Text;
using System.Text.Json;

namespace Engine;

/// <summary>Reads JSON with comments, and remembers the line of each value.</summary>
ref struct JsonFile
{
    readonly string file;
    readonly ReadOnlySpan<byte> text;
    readonly Action<ContentError>? forgive;
    Utf8JsonReader reader;
    ContentValue? whole;
    int line = 1;
    int counted;

    JsonFile(string file, ReadOnlySpan<byte> text, Action<ContentError>? forgive)
    {
        this.file = file;
        this.text = text;
        this.forgive = forgive;
        reader = new(text, new JsonReaderOptions { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true });
    }

    /// <param name="forgive">Gets the error if the file is wrong, and the method returns what it could read. Without it the error is thrown.</param>
    public static ContentValue Parse(string file, ReadOnlySpan<byte> text, Action<ContentError>? forgive = null)
    {
        if (text.StartsWith(Encoding.UTF8.Preamble)) text = text[Encoding.UTF8.Preamble.Length..];
        var json = new JsonFile(file, text, forgive);
        if (text.Trim(" \t\r\n"u8).IsEmpty) return json.Refuse(1, "the file is empty; did you mean { }?");
        try
        {
            json.reader.Read();
            var value = json.Value();
            // One more step makes the reader throw if anything but blanks or comments follows the
            // first value, as in "{ } 5".
            json.reader.Read();
            return value;
        }
        catch (JsonException error)
        {
            string reason = error.Message;
            int place = reason.IndexOf(" LineNumber:", StringComparison.Ordinal);
            return json.Refuse((int)(error.LineNumber ?? 0) + 1, place < 0 ? reason : reason[..place]);
        }
    }

    readonly ContentValue Refuse(int at, string reason)
    {
        var slip = new ContentError(file, at, reason);
        if (forgive is null) throw slip;
        forgive(slip);
        return whole ?? new(file, at, ContentKind.Nothing);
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
        // Keeps the first record opened, so that Refuse can return the fields finished before an
        // error. A nested value that was cut off is missing, because it is added only when
        // complete.
        whole ??= record;
        while (reader.Read() && reader.TokenType != JsonTokenType.EndObject)
        {
            string name = reader.GetString()!;
            // Field ignores case, so "Name" after "name" is a repetition. If the error is
            // forgiven, the later value replaces the first.
            if (record.Field(name) is { } first) Refuse(Line(), $"\"{name}\" stands here again; it is in line {first.Line} already");
            reader.Read();
            record.Fields[name] = Value();
        }
        return record;
    }

    ContentValue Written(ContentValue value)
    {
        value.Text = Encoding.UTF8.GetString(reader.ValueSpan);
        return value;
    }

    ContentValue New(ContentKind kind) => new(file, Line(), kind, (int)reader.TokenStartIndex);

    /// <summary>
    /// Counts only the line feeds since the last call, so offsets must never go back. Asking twice
    /// at one token adds nothing.
    /// </summary>
    int Line()
    {
        int here = (int)reader.TokenStartIndex;
        line += text[counted..here].Count((byte)'\n');
        counted = here;
        return line;
    }
}

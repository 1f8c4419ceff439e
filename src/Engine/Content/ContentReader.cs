/*
 * Turns a ContentValue into an object of the type that is asked for. Read finds the reader of that
 * type in a shared table, and Make works out a missing one at its first use. Readers of lists,
 * dictionaries and nullable types call Read again for the values inside, so nested content is read
 * from the outside in. A type without a rule of its own is parsed from one text or filled as a
 * record by RecordPlan. Refusals are made through the value concerned, so that they name its place
 * in the file.
 */
using System.Collections.Concurrent;
using System.Globalization;
using System.Reflection;

namespace Engine;

/// <summary>Turns the values of content files into the game's types. How to read a type is worked out once.</summary>
static class ContentReader
{
    /// <summary>
    /// The readers keep only their type and no value, so they can serve every file and thread. In
    /// the vector lines "is var n" is true for anything and only names the array.
    /// </summary>
    static readonly ConcurrentDictionary<Type, Func<ContentValue, object?>> readers = new()
    {
        [typeof(string)] = v => Text(v, typeof(string)),
        [typeof(bool)] = Switch,
        [typeof(int)] = v => (int)Whole(v, int.MinValue, int.MaxValue),
        [typeof(byte)] = v => (byte)Whole(v, byte.MinValue, byte.MaxValue),
        [typeof(long)] = v => (long)Whole(v, long.MinValue, long.MaxValue),
        [typeof(float)] = v => Single(v),
        [typeof(double)] = v => Number(v),
        [typeof(Vector2)] = v => Numbers(v, 2) is var n ? new Vector2(n[0], n[1]) : default,
        [typeof(Vector3)] = v => Numbers(v, 3) is var n ? new Vector3(n[0], n[1], n[2]) : default,
        [typeof(Colour)] = v => Colour.Hex(Text(v, typeof(Colour))),
        [typeof(DateTime)] = v => Date(v),
        [typeof(ContentPart)] = v => v.Kind == ContentKind.Record ? new ContentPart(v) : throw v.Instead("a record", typeof(ContentPart)),
    };

    public static object? Read(ContentValue value, Type type)
    {
        // Inner values pass through here as well, so a FormatException gets the place of the
        // innermost value, not that of the whole list around it.
        try { return readers.GetOrAdd(type, Make)(value); }
        catch (FormatException error) { throw value.Wrong(error.Message); }
    }

    /// <summary>
    /// The order of the tests matters: the record at the end takes whatever is left. Inner types
    /// are looked up only when a reader runs, so a type that contains itself does not send this
    /// method round in circles.
    /// </summary>
    static Func<ContentValue, object?> Make(Type type)
    {
        if (Nullable.GetUnderlyingType(type) is { } inner) return v => v.Kind == ContentKind.Nothing ? null : Read(v, inner);
        if (type.IsEnum) return v => Choice(v, type);
        if (type.IsArray) return v => Listed(v, type.GetElementType()!);
        if (type.IsGenericType && type.GetGenericArguments() is [.., var element] kinds)
        {
            // An interface such as IReadOnlyList accepts an array as it is. A List does not, and
            // is made from the array in the next line.
            if (type.IsAssignableFrom(element.MakeArrayType())) return v => Listed(v, element);
            if (type == typeof(List<>).MakeGenericType(element)) return v => Activator.CreateInstance(type, Listed(v, element));
            if (kinds is [var key, _] && key == typeof(string) && typeof(Dictionary<,>).MakeGenericType(kinds) is var map && type.IsAssignableFrom(map))
                return v => Named(v, map, element);
        }
        // A type with a parser can still be written as a record: a value with fields goes to
        // RecordPlan, one without goes to the parser.
        var parse = Expected.ParserOf(type);
        return v => parse is not null && v.Fields.Count == 0 ? Parsed(v, parse) : RecordPlan.Of(type).Read(v);
    }

    /// <summary>
    /// Invoke wraps whatever the parser throws, so the message is taken from the inner exception.
    /// The result is remembered with its place, so that later checks can name the line.
    /// </summary>
    static object? Parsed(ContentValue value, MethodInfo parse)
    {
        if (value.Kind is not (ContentKind.Text or ContentKind.Cell)) throw value.Instead("one text in quotes", parse.ReturnType);
        try
        {
            object parsed = parse.Invoke(null, [value.Text])!;
            Content.Remember(parsed, value);
            return parsed;
        }
        catch (TargetInvocationException error) { throw value.Wrong(error.InnerException!.Message); }
    }

    static string Text(ContentValue value, Type of) => value.Kind switch
    {
        ContentKind.Text or ContentKind.Cell => value.Text,
        ContentKind.Number or ContentKind.Switch when of == typeof(string) => throw Other(value, "a text", $"\"{value.Text}\""),
        _ => throw value.Instead("a text in quotes", of),
    };

    /// <summary>
    /// Cells of a table are more lenient: "TRUE" and "1" count as true there. Elsewhere only a bare
    /// true or false will do, and "true" in quotes is refused.
    /// </summary>
    static object Switch(ContentValue value) => (value.Kind == ContentKind.Cell ? value.Text.ToLowerInvariant() : value.Text) switch
    {
        "true" when value.Kind != ContentKind.Text => true,
        "false" when value.Kind != ContentKind.Text => false,
        "1" when value.Kind == ContentKind.Cell => true,
        "0" when value.Kind == ContentKind.Cell => false,
        _ => throw Other(value, "true or false", Nearest.To(value.Text, ["true", "false"])!),
    };

    /// <summary>
    /// The kind is tested before the text, so "12" in quotes is refused although its digits could
    /// be read.
    /// </summary>
    static double Number(ContentValue value) =>
        value.Kind is ContentKind.Number or ContentKind.Cell && TryNumber(value.Text, out double number)
            ? number
            : throw Other(value, "a number", Written.NearestNumber(value.Text));

    static float Single(ContentValue value) =>
        Number(value) is var number && Math.Abs(number) <= Written.Largest ? (float)number
        : throw value.Wrong(Written.OutOfRange("this", number, -Written.Largest, Written.Largest));

    /// <summary>
    /// A time without a zone counts as UTC and any other is converted: 01:00 at +02:00 becomes
    /// 23:00 of the day before.
    /// </summary>
    static DateTime Date(ContentValue value) =>
        DateTime.TryParse(Text(value, typeof(DateTime)), CultureInfo.InvariantCulture,
            DateTimeStyles.AdjustToUniversal | DateTimeStyles.AssumeUniversal, out var date)
            ? date
            : throw value.Wrong($"\"{value.Text}\" is no date; write one like \"2026-12-31\" or \"2026-12-31T23:59:59\"");

    /// <summary>
    /// Rejects "NaN" and infinity, which TryParse lets through. Thousands separators are not
    /// allowed either, so "2,500" is no number.
    /// </summary>
    public static bool TryNumber(string text, out double number) =>
        double.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out number) && double.IsFinite(number);

    /// <summary>
    /// Compares the number with the nearest one allowed, which also serves as the suggestion. For a
    /// byte, 300 is refused in favour of 255; 2.5 is refused in favour of 2, and 3.0 passes.
    /// </summary>
    static double Whole(ContentValue value, double least, double most)
    {
        double number = Number(value), right = Math.Clamp(Math.Round(number), least, most);
        return number == right ? number : throw Other(value, "a whole number", Written.Write(right));
    }

    /// <summary>Reads several numbers, written as "1 2 3" or [1, 2, 3].</summary>
    static float[] Numbers(ContentValue value, int count)
    {
        if (value.Kind == ContentKind.List && value.Items.Count == count) return [.. value.Items.Select(static item => Written.Number(item.Text))];
        string[] parts = value.Text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        if (parts.Length != count) throw value.Wrong($"{count} numbers belong here, like \"{string.Join(' ', Enumerable.Range(1, count))}\"");
        return Array.ConvertAll(parts, Written.Number);
    }

    /// <summary>
    /// Looks among the names first, because Enum.Parse alone would also accept a number in place of
    /// a name.
    /// </summary>
    static object Choice(ContentValue value, Type type)
    {
        string[] names = Enum.GetNames(type);
        int place = Array.FindIndex(names, n => n.Equals(value.Text, StringComparison.OrdinalIgnoreCase));
        return place >= 0 ? Enum.Parse(type, names[place]) : throw value.Wrong($"no {type.Name} \"{value.Text}\"{Nearest.Question(value.Text, names)}");
    }

    /// <summary>
    /// A cell is split at each "|", and its pieces stay cells of the same line, so they are read by
    /// the rules for cells. The array has the real element type, so callers can cast it to T[].
    /// </summary>
    static Array Listed(ContentValue value, Type element)
    {
        var items = value.Kind switch
        {
            ContentKind.List => value.Items,
            ContentKind.Cell => [.. value.Text.Split('|').Select(t => new ContentValue(value.File, value.Line, ContentKind.Cell) { Text = t })],
            _ => throw value.Instead("a list", element.MakeArrayType()),
        };
        var list = Array.CreateInstance(element, items.Count);
        for (int i = 0; i < items.Count; i++) list.SetValue(Read(items[i], element), i);
        return list;
    }

    static object Named(ContentValue value, Type type, Type element)
    {
        if (value.Kind != ContentKind.Record) throw value.Instead("a record", type);
        var map = (System.Collections.IDictionary)Activator.CreateInstance(type)!;
        foreach (var (name, item) in value.Fields) map[name] = Read(item, element);
        Content.Remember(map, value);
        return map;
    }

    /// <summary>
    /// The suggestion is inserted as it stands, so a caller that wants quotes around it must add
    /// them, as Text does.
    /// </summary>
    static ContentError Other(ContentValue value, string wanted, string nearest) =>
        value.Wrong($"{(value.Text == "" ? "this" : $"\"{value.Text}\"")} is not {wanted}; did you mean {nearest}?");
}

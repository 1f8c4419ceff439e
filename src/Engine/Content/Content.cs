using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;

namespace Engine;

/// <summary>
/// Reads the files that designers edit, by their path below the content folder. The file's ending may be left out. The fields of a record
/// are filled by their names, and anything wrong in a file is refused with its line.
/// </summary>
public static class Content
{
    static readonly string[] endings = ["", ".json", ".csv", ".txt"];
    static readonly ConditionalWeakTable<object, ContentSpot> origins = [];
    static readonly PerGame<Dictionary<(string File, DateTime Written, Type Row), object>> tables = new(static () => []);

    /// <summary>The content folder. It lies beside an installed program, and in a folder above it while developing.</summary>
    public static string Folder { get; set; } = FindFolder();

    static string FindFolder()
    {
        for (string? above = AppContext.BaseDirectory; above is not null; above = Path.GetDirectoryName(above))
            if (Directory.Exists(Path.Combine(above, "content"))) return Path.Combine(above, "content");
        return Path.Combine(AppContext.BaseDirectory, "content");
    }

    /// <summary>The full path of a content file, or null if there is no such file.</summary>
    public static string? File(string path)
    {
        string full = Path.Combine(Folder, path.Replace('\\', '/'));
        foreach (string ending in endings)
            if (System.IO.File.Exists(full + ending)) return full + ending;
        return null;
    }

    public static string? Text(string path) => File(path) is { } file ? System.IO.File.ReadAllText(file) : null;

    /// <summary>Reads a record. Its file may say that it is "like" another file of its folder, and then contain only what is different.</summary>
    public static T Read<T>(string path) => (T)ContentReader.Read(Likeness.Read(Existing(path), NameOf), typeof(T))!;

    /// <summary>
    /// The texts of a file in one language. Mistakes that the file's check refuses are only logged here: otherwise one slip would leave the game
    /// without any words.
    /// </summary>
    internal static IEnumerable<(string Term, string Text)> Words(string path)
    {
        string file = Existing(path);
        return from word in JsonFile.Parse(NameOf(file), System.IO.File.ReadAllBytes(file), static slip => Log.Error(slip.Message)).Fields
               where word.Value.Kind == ContentKind.Text
               select (word.Key, word.Value.Text);
    }

    /// <summary>Whether a part of a record comes from another file that the record is "like".</summary>
    public static bool Inherits(object record, object part) => SpotOf(part).File != SpotOf(record).File;

    /// <summary>A hash of a file and of all files that it is "like". While it is the same, anything made from them is still valid.</summary>
    public static string Recipe(string path) => Shelf.Seal(string.Concat(Likeness.Files(Existing(path), NameOf).Select(System.IO.File.ReadAllText)));

    /// <summary>The rows of a table, each as a record with a field for every column. The file is read again only if it has changed.</summary>
    public static T[] Table<T>(string path)
    {
        string file = Existing(path);
        var key = (file, System.IO.File.GetLastWriteTimeUtc(file), typeof(T));
        if (!tables.Value.TryGetValue(key, out object? known)) tables.Value[key] = known = ReadTable<T>(file);
        return (T[])known;
    }

    /// <summary>
    /// Reads a table whose single lines the game later reads with <see cref="Row"/>, so its columns must have the order of the record's fields.
    /// </summary>
    public static T[] Lines<T>(string path)
    {
        var rows = Table<T>(path);
        TableFile.Read(Existing(path), NameOf, out var heading);
        RecordPlan.Of(typeof(T)).RequirePlaces(heading);
        return rows;
    }

    static T[] ReadTable<T>(string file)
    {
        var table = TableFile.Read(file, NameOf, out var heading);
        RecordPlan.Of(typeof(T)).RefuseStrangers(heading, []);
        var records = (T[])ContentReader.Read(table, typeof(T[]))!;
        Remember(records, table);
        return records;
    }

    /// <summary>
    /// Reads a single line of a table, with its columns in the order of the record's fields. Mistakes that the table's check refuses do not stop
    /// the game: a wrong number counts as missing, and a line with a misspelt name, or without something necessary, gives null.
    /// </summary>
    public static T? Row<T>(string line) where T : class => (T?)RecordPlan.Of(typeof(T)).ReadLine(line);

    static string Existing(string path) => File(path) ?? throw Missing(path);

    /// <summary>The error for a file that the game needs and that is not there.</summary>
    public static ContentError Missing(string path)
    {
        string folder = Path.GetDirectoryName(path.Replace('\\', '/')) ?? "";
        return new("content/" + path, 0, $"this file is missing{Nearest.Question(path, Names(folder).Select(name => Path.Combine(folder, name)))}");
    }

    /// <summary>The names of the files in a folder, without their endings, in alphabetical order.</summary>
    public static string[] Names(string folder) =>
        [.. Entries(folder, Directory.EnumerateFiles).Select(f => Path.GetFileNameWithoutExtension(f)!).Distinct()];

    public static string[] Folders(string folder) => [.. Entries(folder, Directory.EnumerateDirectories).Select(f => Path.GetFileName(f)!)];

    static IEnumerable<string> Entries(string folder, Func<string, IEnumerable<string>> list) =>
        Path.Combine(Folder, folder) is var full && Directory.Exists(full) ? list(full).Order(StringComparer.Ordinal) : [];

    /// <summary>All paths that match a pattern such as "Worlds/*/Animals/*.json". One star stands for any name, two for any path.</summary>
    public static IEnumerable<string> Matching(string pattern)
    {
        var whole = Pattern(pattern);
        string below = Path.Combine(Folder, Path.GetDirectoryName(pattern.Split('*')[0]) ?? "");
        return (Directory.Exists(below) ? Directory.EnumerateFiles(below, "*", SearchOption.AllDirectories) : [])
            .Select(f => Path.GetRelativePath(Folder, f).Replace('\\', '/'))
            .Where(f => whole.IsMatch(f)).Order(StringComparer.Ordinal);
    }

    internal static readonly Func<string, Regex> Pattern = Memo.Of(static (string pattern) =>
        new Regex("^" + Regex.Escape(pattern).Replace("\\*\\*", ".*").Replace("\\*", "[^/]*") + "$"));

    /// <summary>
    /// The error for a reference to something that does not exist. It names the line where the reference stands, and the most similar right
    /// name.
    /// </summary>
    public static ContentError Unknown(string kind, string wrong, IEnumerable<string> right, object record) =>
        Origin(record, wrong).Wrong($"no {kind} \"{wrong}\"{Nearest.Question(wrong, right)}");

    /// <summary>Throws if the name is not one of the right ones.</summary>
    public static void Require(string kind, string name, IEnumerable<string> right, object record)
    {
        if (!right.Contains(name)) throw Unknown(kind, name, right, record);
    }

    /// <summary>Throws if a name that the code needs is missing from a file. If the file has a similar one, that was probably misspelt.</summary>
    public static void RequireAll(string kind, IReadOnlyCollection<string> needed, IEnumerable<string> written, object record)
    {
        if (needed.Except(written).FirstOrDefault() is not { } missing) return;
        if (Nearest.To(missing, written.Except(needed)) is not { } slip) throw Origin(record).Wrong($"the {kind} \"{missing}\" is missing");
        throw WrongText(record, slip, $"the {kind} \"{missing}\" is missing; did you mean it by \"{slip}\"?");
    }

    /// <summary>Throws if two rows have the same name, and names the line of the second.</summary>
    public static void RequireOnce<T>(IEnumerable<T> rows, Func<T, string> nameOf) where T : class
    {
        if (rows.GroupBy(nameOf).FirstOrDefault(static same => same.Count() > 1) is not { } twice) return;
        throw WrongText(twice.ElementAt(1), twice.Key, $"\"{twice.Key}\" stands here again; it is in line {Origin(twice.First()).Line} already");
    }

    /// <summary>
    /// Throws if a number is out of its range. For ranges that depend on the record's name or on other files; others have a BetweenAttribute.
    /// </summary>
    public static void RequireBetween(string name, double number, double least, double most, object record)
    {
        if (number < least || number > most) throw Wrong(record, name, Written.OutOfRange(name, number, least, most));
    }

    /// <summary>The error for one of several texts in a record. It names the line of this text.</summary>
    public static ContentError WrongText(object record, string wrong, string text) => Origin(record, wrong).Wrong(text);

    /// <summary>The error for anything else that is wrong with a field of a record.</summary>
    public static ContentError Wrong(object record, string field, string text) =>
        (Origin(record).Field(field) ?? Origin(record)).Wrong(text);

    internal static void Remember(object record, ContentValue value)
    {
        if (!record.GetType().IsValueType) origins.AddOrUpdate(record, value.Spot);
    }

    static ContentSpot SpotOf(object record) => origins.TryGetValue(record, out var spot) ? spot : new(record.GetType().Name, 0, 0);

    /// <summary>The values in the file from which a record was made. They are not kept after loading, so the file is read again to report an error.</summary>
    static ContentValue Origin(object record, string? holding = null)
    {
        var spot = SpotOf(record);
        string file = Path.Combine(Path.GetDirectoryName(Folder)!, spot.File);
        var whole = !System.IO.File.Exists(file) ? null
            : file.EndsWith(".csv", StringComparison.Ordinal) ? TableFile.Read(file, NameOf, out _)
            : Likeness.Read(file, NameOf);
        var value = whole?.At(spot) ?? new(spot.File, spot.Line, ContentKind.Nothing);
        return holding is null ? value : value.Holding(holding) ?? value;
    }

    public static string NameOf(string file) => Path.GetRelativePath(Path.GetDirectoryName(Folder)!, file).Replace('\\', '/');
}

namespace Trovano;

/// <summary>
/// Tables that the shops and the events share with the publisher's tools: a header, and then one row on each line. An invalid row is left out, so
/// that the rest of the shop still works. For a new table of the game itself use a record and <see cref="Content.Table{T}"/>, which refuses an
/// invalid row at once.
/// </summary>
static class ConfigTable
{
    /// <summary>The whole table. If it is missing the game says so, and goes on as if the table were empty.</summary>
    public static string Text(string path)
    {
        if (Resources.Load<string>(path) is { } table) return table;
        Log.Error(path, Content.Missing(path));
        return "";
    }

    /// <summary>The rows without the header and without what follows the last line feed.</summary>
    public static string[] Rows(string path) => Text(path).Split('\n') is { Length: > 2 } lines ? lines[1..^1] : [];

    public static IEnumerable<T> Rows<T>(string path) where T : class => Rows(path).Select(Content.Row<T>).OfType<T>();

    /// <summary>The first column of each row, which holds its id.</summary>
    public static IEnumerable<string> Ids(string path) => Rows(path).Select(static line => line.Split(',')[0]);
}

namespace Trovano;

/// <summary>
/// Tables that the shops and the events share with the publisher's tools: a header, then a row a line. What is wrong in a row costs the
/// player this row, and not the shop. A new table of the game's own is a record and <see cref="Content.Table{T}"/>, which refuses it at once.
/// </summary>
static class ConfigTable
{
    /// <summary>Without the header, and without the piece after the last line feed. None when there is no such table.</summary>
    public static string[] Rows(string path) => Resources.Load<string>(path)?.Split('\n') is { Length: > 2 } lines ? lines[1..^1] : [];

    public static IEnumerable<T> Rows<T>(string path) where T : class => Rows(path).Select(Content.Row<T>).OfType<T>();

    /// <summary>The first column, which names each row.</summary>
    public static IEnumerable<string> Ids(string path) => Rows(path).Select(static line => line.Split(',')[0]);
}

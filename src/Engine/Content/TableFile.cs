namespace Engine;

/// <summary>
/// Reads tables: one record a line, with the column names in the first. Fields are separated by commas, and the entries of a list by vertical
/// bars. There are no quotes, so no text in a table can contain a comma.
/// </summary>
static class TableFile
{
    /// <summary>Reads all rows except the heading, as one list.</summary>
    public static ContentValue Read(string file, Func<string, string> nameOf, out ContentValue heading)
    {
        var rows = Parse(nameOf(file), File.ReadAllText(file));
        heading = rows[0];
        var table = new ContentValue(heading.File, heading.Line, ContentKind.List);
        table.Items.AddRange(rows.Skip(1));
        return table;
    }

    /// <summary>All rows of the table. The first is the heading, whose values are the column names.</summary>
    public static List<ContentValue> Parse(string file, string text)
    {
        string[] lines = text.TrimEnd('\n').Split('\n');
        string[] columns = lines[0].Split(',');
        if (columns.GroupBy(c => c, StringComparer.OrdinalIgnoreCase).FirstOrDefault(c => c.Count() > 1) is { } twice)
            throw new ContentError(file, 1, $"two columns are called \"{twice.Key}\"");
        var rows = new List<ContentValue>(lines.Length);
        for (int i = 0; i < lines.Length; i++)
        {
            string[] fields = lines[i].Split(',');
            if (lines[i].EndsWith('\r')) throw new ContentError(file, i + 1, "the line ends in a carriage return; tables use line feeds only");
            if (fields.Length != columns.Length) throw new ContentError(file, i + 1, $"{fields.Length} fields, but the table has {columns.Length} columns");
            rows.Add(Row(file, i + 1, columns, fields));
        }
        return rows;
    }

    static ContentValue Row(string file, int line, string[] columns, string[] fields)
    {
        var row = new ContentValue(file, line, ContentKind.Record);
        for (int i = 0; i < columns.Length; i++)
            if (fields[i] != "") row.Fields.Add(columns[i], new(file, line, ContentKind.Cell) { Text = fields[i] });
        return row;
    }
}

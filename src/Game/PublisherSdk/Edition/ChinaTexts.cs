namespace Trovano;

/// <summary>The table of texts that only the edition for China has, and the keys by which the game asks for them.</summary>
static class ChinaTexts
{
    const string Table = "Ostrix/Config/OstrixLocalizationConfig";
    public const string Notice = "VERSION_INFO", OwnNotice = "VERSION_INFO_HW", PaymentCancelled = "payCancelMessage";

    /// <summary>By this and their key the game finds the texts in every language: the table is Chinese, the others have them in their files.</summary>
    public const string Term = "china";

    sealed record Row(string Key, string Text);

    /// <summary>Of two rows with one key the later one holds. Gives the keys.</summary>
    public static HashSet<string> Read(string language)
    {
        var keys = new HashSet<string>();
        foreach (var row in ConfigTable.Rows<Row>(Table))
        {
            keys.Add(row.Key);
            Texts.Add(language, Term + row.Key, row.Text.Replace("\\n", "\n"));
        }
        return keys;
    }

    /// <summary>The game itself shows nothing for a key that it does not find.</summary>
    [ContentCheck(Table + ".csv")]
    static void Check(string path)
    {
        var rows = Content.Lines<Row>(path);
        Content.RequireOnce(rows, static row => row.Key);
        Content.RequireAll("text", [Notice, OwnNotice, PaymentCancelled], rows.Select(static row => row.Key), rows);
        foreach (var row in rows) Texts.Require(row.Key, row, Term);
    }
}

namespace Trovano;

/// <summary>The table of texts that exist only in the edition for China, and the keys of some of them.</summary>
static class ChinaTexts
{
    const string Table = "Ostrix/Config/OstrixLocalizationConfig";
    public const string Notice = "VERSION_INFO", OwnNotice = "VERSION_INFO_HW", PaymentCancelled = "payCancelMessage";

    /// <summary>The prefix of these texts' ids. The table holds the Chinese ones; the other languages have theirs in the usual files.</summary>
    public const string Term = "china";

    sealed record Row(string Key, string Text);

    /// <summary>Adds the table's texts to a language and returns their keys. Of two rows with the same key the later one counts.</summary>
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

    /// <summary>Checks that all keys exist, because the game shows nothing for a missing one.</summary>
    [ContentCheck(Table + ".csv")]
    static void Check(string path)
    {
        var rows = Content.Lines<Row>(path);
        Content.RequireOnce(rows, static row => row.Key);
        Content.RequireAll("text", [Notice, OwnNotice, PaymentCancelled], rows.Select(static row => row.Key), rows);
        foreach (var row in rows) Texts.Require(row.Key, row, Term);
    }
}

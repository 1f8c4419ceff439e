namespace Trovano;

/// <summary>The table of texts that only the edition for China has, and the keys by which the game asks for them.</summary>
static class ChinaTexts
{
    public const string Table = "Ostrix/Config/OstrixLocalizationConfig";
    public const string Notice = "VERSION_INFO", OwnNotice = "VERSION_INFO_HW", PaymentCancelled = "payCancelMessage";

    sealed record Row(string Key, string Text);

    /// <summary>The game itself shows nothing for a key that it does not find, and the later of two rows.</summary>
    [ContentCheck(Table + ".csv")]
    static void Check(string path)
    {
        var rows = Content.Table<Row>(path);
        Content.RequireOnce(rows, static row => row.Key);
        Content.RequireAll("text", [Notice, OwnNotice, PaymentCancelled], rows.Select(static row => row.Key), rows);
    }
}

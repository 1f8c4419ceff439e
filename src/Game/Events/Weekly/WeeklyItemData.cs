namespace Trovano;

/// <summary>The texts about a bonus: what it does, and the notifications that remind the player of it.</summary>
sealed record WeeklyItemData(int id, [Between(10001, 10005)] int buff_id, [Filled] string text,
    [Filled] string icon, string whenItBegins, string anHourBefore, string aDayBefore)
{
    public const string Table = "Ostrix/Config/WeeklyConfig";

    /// <summary>Every bonus must have days on which it comes, and every day a bonus that has a text.</summary>
    [ContentCheck("Publisher/Online/WeeklyBuff.json")]
    static void CheckDays(string path)
    {
        var record = Content.Read<ContentPart>(path).Part(OnlineParameConstants.WEEKLY_DATA)!;
        string[] known = [.. ConfigTable.Rows<WeeklyItemData>(Table).Select(static row => $"{row.buff_id}")];
        ContentPart[] days = [.. record.Records(Publisher.Notation.Pick)];
        foreach (var some in days) Content.Require("bonus", BonusOf(some), known, some);
        Content.RequireAll("bonus", known, days.Select(BonusOf), record);

        static string BonusOf(ContentPart days) => $"{days.Read("buff_id", 0)}";
    }

    [ContentCheck(Table + ".csv")]
    static void Check(string path)
    {
        foreach (var row in Content.Lines<WeeklyItemData>(path))
        {
            if ((WeeklyBuffEffectType)row.buff_id == WeeklyBuffEffectType.SpecialEventItemsMultiplier)
                throw Content.Wrong(row, "buff_id", "festivals give no more for it, so nobody may be promised that");
            foreach (string term in (string[])[row.text, row.whenItBegins, row.anHourBefore, row.aDayBefore]) Texts.Require(term, row);
        }
    }
}

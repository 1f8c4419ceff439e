namespace Trovano;

/// <summary>What the player reads about a bonus, and what reminds him of it.</summary>
sealed record WeeklyItemData(int id, [Between(10001, 10005)] int buff_id, [Filled] string text, [Filled] string icon, string whenItBegins, string anHourBefore, string aDayBefore)
{
    public const string Table = "Ostrix/Config/WeeklyConfig";

    [ContentCheck(Table + ".csv")]
    static void Check(string path)
    {
        foreach (var row in Content.Lines<WeeklyItemData>(path))
            if ((WeeklyBuffEffectType)row.buff_id == WeeklyBuffEffectType.SpecialEventItemsMultiplier) throw Content.Wrong(row, "buff_id", "festivals give no more for it, so nobody may be promised that");
    }
}

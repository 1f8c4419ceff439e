namespace Trovano;

/// <summary>
/// How far a player should be after some hours of play. Prices and incomes are tuned to content/Zoo/FirstTenHours.csv, and a test
/// plays them against it. A practised rider needs half the time: the bot is at the row of four hours after two.
/// </summary>
sealed record Milestone(float Hours, int AirshipLevel, int Pens, int Animals)
{
    const string Plan = "Zoo/FirstTenHours.csv";

    public static Milestone[] All => Content.Table<Milestone>(Plan);

    [ContentCheck(Plan)]
    static void Check(string path)
    {
        Milestone? before = null;
        foreach (var next in Content.Table<Milestone>(path))
        {
            if (next.Hours <= before?.Hours) throw Content.Wrong(next, "hours", "time runs on from row to row");
            before = next;
        }
    }
}

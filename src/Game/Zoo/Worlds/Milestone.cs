namespace Trovano;

/// <summary>
/// How far a player should be after some hours of play: two hours at first, then three short visits a day. Prices and incomes are
/// tuned to content/Zoo/FirstTenHours.csv, and a test plays them against it. The bot rides better but never goes away, so it sees
/// fewer cruises: it keeps to the plan for four hours and then falls behind.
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

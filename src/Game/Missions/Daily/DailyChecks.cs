/*
 * Checks the two tables behind the daily challenges, because duplicates or missing amounts would
 * load in silence and then credit or pay wrongly.
 */
namespace Trovano;

static class DailyChecks
{
    /// <summary>They are credited by the first of their kind, whichever is on.</summary>
    static readonly DailyMissionType[] onlyOnce = [DailyMissionType.RunDistance, DailyMissionType.Transfer, DailyMissionType.SmashBoxObstacle];

    [ContentCheck(DailyMissionDataController.Challenges + ".csv")]
    static void CheckChallenges(string path)
    {
        var rows = Content.Table<DailyMissionData.Row>(path);
        // The id prefixes the keys of the saved values, so two rows with one id would share their
        // progress.
        Content.RequireOnce(rows, static row => row.MissionId);
        Content.RequireOnce(rows.Where(static row => onlyOnce.Contains(row.MissionType)).ToArray(), static row => $"{row.MissionType}");
        foreach (var row in rows) Texts.Require(row.DailyMissionDescribeKey, row);
    }

    [ContentCheck(DailyMissionDataController.Coins + ".csv")]
    static void CheckCoins(string path)
    {
        var rows = Content.Table<DailyMissionValue>(path);
        Content.RequireOnce(rows, static row => $"{row.ShipLevel}");
        // The extra coins are appended behind these three and read at index 3. With two amounts
        // they would be paid for a hard challenge.
        if (rows.FirstOrDefault(static row => row.Coin.Length != 3) is { } incomplete) throw Content.Wrong(incomplete, "coin", "three amounts are needed: for an easy, a medium and a hard challenge");
    }
}

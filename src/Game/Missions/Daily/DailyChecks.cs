namespace Trovano;

/// <summary>The tables of the challenges are read line by line in the game, which leaves out what makes no sense. Here it is refused.</summary>
static class DailyChecks
{
    sealed record Row([Filled] string MissionId, DailyMissionType MissionType, [Between(0.1, 100_000)] float MissionTarget, [Between(0, 2)] int Difficulty,
        [Between(0, 1)] int CalculationType, ActiveWorldState RunModel, [Filled] string DailyMissionDescribeKey);

    sealed record Value([Between(0, 100)] int ShipLevel, [Large] int[] Coin, [Large] int AdditionCoin);

    /// <summary>They are credited by the first of their kind, whichever is on.</summary>
    static readonly DailyMissionType[] onlyOnce = [DailyMissionType.RunDistance, DailyMissionType.Transfer, DailyMissionType.SmashBoxObstacle];

    [ContentCheck("Ostrix/Config/DailyMissionConfig.csv")]
    static void CheckChallenges(string path)
    {
        var rows = Content.Table<Row>(path);
        Content.RequireOnce(rows, static row => row.MissionId);
        Content.RequireOnce(rows.Where(static row => onlyOnce.Contains(row.MissionType)).ToArray(), static row => $"{row.MissionType}");
        foreach (var row in rows) Texts.Require(row.DailyMissionDescribeKey, row);
    }

    [ContentCheck("Ostrix/Config/DailyMissionValue.csv")]
    static void CheckCoins(string path)
    {
        var rows = Content.Table<Value>(path);
        Content.RequireOnce(rows, static row => $"{row.ShipLevel}");
        if (rows.FirstOrDefault(static row => row.Coin.Length != 3) is { } incomplete) throw Content.Wrong(incomplete, "coin", "three amounts are needed: for an easy, a medium and a hard challenge");
    }
}

namespace Trovano;

/// <summary>A rung of a pass: how many stars it needs after the rung below, its gift for everybody, and the better one on the golden side.</summary>
sealed record BattlePassRung(string Pass, [Between(1, 99)] int Rung, [Between(1, 1000)] int Stars, string Free, string Golden)
{
    const string Table = "Ostrix/Config/BattlePassConfig";

    /// <param name="passId">Contains the name that the table has for the pass.</param>
    public static BattlePassRung[] Of(string passId) =>
        [.. ConfigTable.Rows<BattlePassRung>(Table).Where(row => passId.Contains(row.Pass, StringComparison.Ordinal)).OrderBy(static row => row.Rung)];

    [ContentCheck(Table + ".csv")]
    static void Check(string path)
    {
        var rows = Content.Lines<BattlePassRung>(path);
        foreach (var pass in rows.GroupBy(static row => row.Pass))
            foreach (var (place, row) in pass.Index())
                if (row.Rung != place + 1) throw Content.Wrong(row, "rung", $"the pass \"{pass.Key}\" needs the rung {place + 1} here");
        foreach (var row in rows)
        {
            RewardChecks.Require(row.Free, row);
            RewardChecks.Require(row.Golden, row);
        }
    }
}

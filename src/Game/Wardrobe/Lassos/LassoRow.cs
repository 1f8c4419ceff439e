/*
 * Reads the table of lassos into records and checks it against the other content it names. All
 * gives the rows to the game, while Check, tied to the same csv by its attribute, compares them
 * with looks, texts, colours and the skills in LassoSkillRow. Number relies on the form of id that
 * Check demands.
 */
namespace Trovano;

/// <summary>A row of the table content/Ostrix/Config/Lasso.csv. How the lasso looks is described in content/People/Lassos.</summary>
sealed record LassoRow(
    string Id, bool IsOpen, bool IsUnlock, [Between(0, 3)] int Rarity, string LassoName, string PurchaseId = "", string SalePurchaseId = "",
    LassoCoinExchangeTimesData[]? CoinExchangeTimesDatas = null, int VideoExchangeTimes = 0, [Large] int[]? ExchangeTimesCD = null,
    bool IsFreeGet = false, int FreeGetTryTimes = 0, LassoSkill[]? LassoSkillDatas = null, string LassoColor = "#ffffff")
{
    const string Table = "Ostrix/Config/Lasso", Prefix = "lasso";

    public static LassoRow[] All => Content.Table<LassoRow>(Table);

    /// <summary>The number in its id: 1002 for "lasso1002".</summary>
    public int Number => int.Parse(Id.AsSpan(Prefix.Length), System.Globalization.CultureInfo.InvariantCulture);

    [ContentCheck(Table + ".csv")]
    static void Check(string path)
    {
        var rows = Content.Table<LassoRow>(path);
        Content.RequireOnce(rows, static row => row.Id);
        // All three conditions have to hold in one and the same row.
        if (!rows.Any(static row => row is { Id: LassoManager.UsualLasso, IsOpen: true, IsUnlock: true }))
            throw Content.Wrong(rows[0], "id", $"everybody needs \"{LassoManager.UsualLasso}\", open and unlocked");
        foreach (var row in rows)
        {
            // StartsWith comes first, because AsSpan would throw on an id shorter than the prefix.
            // "lasso1002" leaves "1002" and passes; "lasso" leaves nothing to parse and is
            // refused.
            if (!row.Id.StartsWith(Prefix, StringComparison.Ordinal) || !int.TryParse(row.Id.AsSpan(Prefix.Length), out _))
                throw Content.Wrong(row, "id", $"\"{row.Id}\" is no id of a lasso; write one like \"lasso1001\"");
            Content.Require("look of a lasso", row.Id, LassoLook.All, row);
            Texts.Require(row.LassoName, row);
            Colour.Hex(row.LassoColor);
            foreach (var skill in row.LassoSkillDatas ?? []) Content.Require("skill", skill.SkillID, LassoSkillRow.All.Select(static s => s.SkillID), row);
        }
    }
}

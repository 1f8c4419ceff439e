namespace Trovano;

/// <summary>A kind of skill, from content/Ostrix/Config/LassoSkills.csv. The text with this key has places for the value and the area.</summary>
sealed record LassoSkillRow(string SkillID, SkillType SkillType, UpgradeKeys PropertyType, string PropertyDescribeKey, int Rarity, string Color)
{
    const string Table = "Ostrix/Config/LassoSkills";

    public static LassoSkillRow[] All => Content.Table<LassoSkillRow>(Table);

    [ContentCheck(Table + ".csv")]
    static void Check(string path)
    {
        var rows = Content.Table<LassoSkillRow>(path);
        Content.RequireOnce(rows, static row => row.SkillID);
        foreach (var row in rows)
        {
            Colour.Hex(row.Color);
            Texts.Require(row.PropertyDescribeKey, row);
        }
    }
}

namespace Trovano;

/// <summary>What a level of the zoo costs and requires by the older rules of progression.</summary>
public sealed record NPSLegacyProgressionUpgrade(string note, [Large(0)] int cost, int missionsRequired, int enclosureUpgradesRequired)
{
    const string Table = "Progression/Legacy";

    public static NPSLegacyProgressionUpgrade[] All => Content.Table<NPSLegacyProgressionUpgrade>(Table);

    [ContentCheck(Table + ".csv")]
    static void Check(string path)
    {
        var rows = Content.Table<NPSLegacyProgressionUpgrade>(path);
        if (ChainPlan.Read().Nodes.Length is var nodes && nodes != rows.Length)
            throw Content.Wrong(rows[^1], "note", $"there are {rows.Length} rows; did you mean {nodes}, one for each node of the chain?");
    }
}

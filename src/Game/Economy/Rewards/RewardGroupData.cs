namespace Trovano;

/// <summary>Several rewards that are shown as one thing, with a title and a picture of its own.</summary>
public sealed class RewardGroupData
{
    const string Table = "Ostrix/Config/RewardGroupConfig";

    public string groupName = "", titleKey = "", iconPath = "";

    /// <summary>True if it has another picture for readers of simplified Chinese.</summary>
    public bool hasRegion;

    public static List<RewardGroupData> LoadRewardGroupData() => [.. ConfigTable.Rows(Table).Select(Create).OfType<RewardGroupData>()];

    public static RewardGroupData? Create(string line)
    {
        var row = new RewardGroupData();
        return row.Init(line) ? row : null;
    }

    [ContentCheck(Table + ".csv")]
    static void Check(string path)
    {
        var rows = Content.Lines<Row>(path);
        Content.RequireOnce(rows, static row => row.Group);
        foreach (var row in rows) Content.Require("text", row.Title, Texts.Terms, row);
    }

    sealed record Row(string Group, string Title, string Icon, string Region = "");

    public bool Init(string line)
    {
        if (Content.Row<Row>(line) is not { } row) return false;
        (groupName, titleKey, iconPath) = (row.Group, row.Title, row.Icon);
        hasRegion = row.Region.Trim().ToLowerInvariant() is not ("" or "no" or "0" or "off" or "false");
        return true;
    }
}

using System.Globalization;

namespace Trovano;

/// <summary>The boards of one world, one for each store: "3,jungle,Android|IOS,id for Android,id for IOS".</summary>
public sealed class LeaderboardModel
{
    const int Columns = 5;

    public int leaderboardId;
    public Area mapID;
    public LeaderboardConfig[] submitList = [];

    /// <summary>None for a line of no world, or without a number.</summary>
    public static LeaderboardModel? Create(string line)
    {
        string[] fields = line.TrimEnd('\r').Split(',');
        if (fields.Length < Columns || !int.TryParse(fields[0], NumberStyles.Integer, CultureInfo.InvariantCulture, out int id)) return null;
        if (!Enum.TryParse<Area>(fields[1], ignoreCase: true, out var area) || !Enum.IsDefined(area)) return null;
        return new()
        {
            leaderboardId = id,
            mapID = area,
            submitList = [.. fields[2].Split('|').Select(store => store switch
            {
                "Android" => new LeaderboardConfig(LeaderboardPlatform.GooglePay, fields[3]),
                "IOS" => new LeaderboardConfig(LeaderboardPlatform.IOS, fields[4]),
                _ => new LeaderboardConfig(LeaderboardPlatform.None, ""),
            })],
        };
    }

    sealed record Row(int Id, Area Area, string Stores, string Android, string Ios);

    [ContentCheck(LeaderboardManager.Table + ".csv")]
    static void Check(string path)
    {
        var rows = Content.Table<Row>(path);
        Content.RequireOnce(rows, static row => $"{row.Id}");
        Content.RequireOnce(rows, static row => $"{row.Area}");
        foreach (var row in rows)
            foreach (string store in row.Stores.Split('|')) Content.Require("store", store, ["Android", "IOS"], row);
    }
}

public sealed record LeaderboardConfig(LeaderboardPlatform platform, string submitId);

public enum LeaderboardPlatform { None, GooglePay, IOS }

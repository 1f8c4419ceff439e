/*
 * Turns a line of the leaderboard table into a model that links a world to its leaderboard ids,
 * one per store. Create reads the line, and Check tests the whole table for repeated or unknown
 * entries.
 */
namespace Trovano;

/// <summary>The leaderboards of one world, one for each store.</summary>
public sealed class LeaderboardModel
{
    public int leaderboardId;
    public Area mapID;
    /// <summary>
    /// Follows the order of the Stores column: "Android|IOS" gives a GooglePay entry, then an IOS
    /// entry. An unknown store name still takes a place, as None with an empty id.
    /// </summary>
    public LeaderboardConfig[] submitList = [];

    /// <summary>Null for an invalid line.</summary>
    public static LeaderboardModel? Create(string line) => Content.Row<Row>(line) is not { } row ? null : new()
    {
        leaderboardId = row.Id,
        mapID = row.Area,
        submitList = [.. row.Stores.Split('|').Select(store => store switch
        {
            "Android" => new LeaderboardConfig(LeaderboardPlatform.GooglePay, row.Android),
            "IOS" => new LeaderboardConfig(LeaderboardPlatform.IOS, row.Ios),
            _ => new LeaderboardConfig(LeaderboardPlatform.None, ""),
        })],
    };

    /// <param name="Stores">The stores that have this leaderboard.</param>
    /// <param name="Android">The leaderboard's id in that store.</param>
    sealed record Row(int Id, Area Area, string Stores, string Android, string Ios);

    [ContentCheck(LeaderboardManager.Table + ".csv")]
    static void Check(string path)
    {
        var rows = Content.Lines<Row>(path);
        Content.RequireOnce(rows, static row => $"{row.Id}");
        // LeaderboardManager sends a score to each model of an area, so a repeated area would
        // submit it twice.
        Content.RequireOnce(rows, static row => $"{row.Area}");
        foreach (var row in rows)
            foreach (string store in row.Stores.Split('|')) Content.Require("store", store, ["Android", "IOS"], row);
    }
}

public sealed record LeaderboardConfig(LeaderboardPlatform platform, string submitId);

public enum LeaderboardPlatform { None, GooglePay, IOS }

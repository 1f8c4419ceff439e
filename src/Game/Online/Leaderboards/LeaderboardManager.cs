namespace Trovano;

/// <summary>Knows which leaderboard of the publisher belongs to which world. They keep the best distances.</summary>
public sealed class LeaderboardManager : Singleton<LeaderboardManager>
{
    internal const string Table = "Ostrix/Config/LeaderboardConfig";

    public List<LeaderboardModel> LeaderboardList { get; } = [];

    public override void OnCreate() => LeaderboardList.AddRange(ConfigTable.Rows(Table).Select(LeaderboardModel.Create).OfType<LeaderboardModel>());

    public void LeaderboardsOpen() => OstrixPackage.LeaderboardsOpen();

    /// <summary>Sends a distance to this store's leaderboard. Those of other stores are never used.</summary>
    public void UpdateScore(LeaderboardModel? model, long score)
    {
        if (model is null || score <= 0) return;
        if (Array.Find(model.submitList, static board => board.platform == LeaderboardPlatform.GooglePay) is { } ours)
            OstrixPackage.UpdateScore(ours.submitId, score);
    }

    public void UpdateScore(Area area, long score)
    {
        foreach (var model in LeaderboardList)
            if (model.mapID == area) UpdateScore(model, score);
    }

    /// <param name="mapID">The number of a world.</param>
    public void UpdateScore(int mapID, long score)
    {
        if (score > 0 && WorldManager.Instance.GetWorldMetaByIdx(mapID) is { } world) UpdateScore(world.area, score);
    }

    /// <summary>The leaderboard's name in the player's language.</summary>
    public string NameOf(string submitId) =>
        LeaderboardList.ElementAtOrDefault(PlaceOf(submitId)) is { } model ? ZooAirshipUpgradeManager.Instance.GetAreaDesc(model.mapID) : submitId;

    /// <summary>The leaderboard's index in the order of the worlds; -1 if it is unknown.</summary>
    public int PlaceOf(string submitId) => LeaderboardList.FindIndex(model => model.submitList.Any(board => board.submitId == submitId));
}

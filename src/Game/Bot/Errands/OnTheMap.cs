namespace Trovano;

/// <summary>How the bot finds a land on the regular ship's map and rides there. The map opens at the newest land.</summary>
static class OnTheMap
{
    const float ToTheNext = 0.4f;

    public static ZooAirshipUpgradeControllerBase? Levels => ZooAirshipUpgradeManager.Instance.GetUpgradeController(ZooAirshipType.REGULAR);

    public static bool IsOpen(Area land) => Levels is { } levels && levels.IsAreaUnlocked(land);

    /// <summary>The land in which the next ride from the regular ship would begin.</summary>
    public static Area Chosen => WorldManager.Instance.GetSelectedWorld(ZooAirshipType.REGULAR)?.area ?? Area.None;

    public static Wish[] WayTo(Area land) => [new($"levelSelect/Play{land}", 90), new("bar_bot/Map", 50)];

    public static Vector2 DragTo(Area land, Glass glass)
    {
        if (ZooAirshipUpgradeManager.Instance.ActiveUpgradeMap is not ZooAirshipUpgradeMapRegular map || !glass.HasInTheMiddle(map)) return default;
        return new(0, ToTheNext * Math.Sign(map.currentNearest - Array.FindIndex(map.islands, island => island.area == land)));
    }
}

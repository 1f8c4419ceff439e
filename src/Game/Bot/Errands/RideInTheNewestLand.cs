namespace Trovano;

/// <summary>
/// Two of four rides lead the bot to its newest land, because a player wants to ride there too and finds there what the next level requires. The
/// other two are for missions, boards, clans and the other ships. A festival with its own map takes one of the first two.
/// </summary>
sealed class RideInTheNewestLand : Errand
{
    static Area Land => OnTheMap.Levels is { LastUnlockedAreaIdx: > 0 and var newest } levels ? levels.ConvertIndexToArea(newest) : Area.None;
    static bool IsOnTheFirstShip => ZooAirshipManager.Instance.lastAirshipLoaded == ZooAirshipType.REGULAR;

    public override int Urgency => 33;
    public override bool IsDue =>
        GM.Instance.TotalGameCount % 4 is 1 or 2 && npsManager.Existing is not { IsActive: true } && Land is not (Area.None or Area.Tutorial or Area.Savannah);

    public override Wish[] Way => !IsOnTheFirstShip ? [new("GoRegular", 60), new("Ships", 40), new("Button_Zoo", 30)]
        : Land == OnTheMap.Chosen ? new Ride().Way
        : [.. OnTheMap.WayTo(Land), new("Button_Zoo", 30)];

    public override Vector2 Drag(Glass glass) => IsOnTheFirstShip && Land != OnTheMap.Chosen ? OnTheMap.DragTo(Land, glass) : default;
}

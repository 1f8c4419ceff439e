namespace Trovano;

/// <summary>
/// Whoever has opened a new land wants to ride there. Missions, boards and clans of other lands get every other ride: each of them
/// sends the bot off once it is back.
/// </summary>
sealed class RideInTheNewestLand : Errand
{
    static Area Land => OnTheMap.Levels is { LastUnlockedAreaIdx: > 0 and var newest } levels ? levels.ConvertIndexToArea(newest) : Area.None;

    public override int Urgency => 12;

    public override bool IsDue => ZooAirshipManager.Instance.lastAirshipLoaded == ZooAirshipType.REGULAR && npsManager.Existing is not { IsActive: true }
        && Land is var land && land is not (Area.None or Area.Tutorial) && land != OnTheMap.Chosen;

    public override Wish[] Way => [.. OnTheMap.WayTo(Land), new("Button_Zoo", 30)];
    public override Vector2 Drag(Glass glass) => OnTheMap.DragTo(Land, glass);
}

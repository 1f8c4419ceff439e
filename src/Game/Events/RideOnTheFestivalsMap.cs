namespace Trovano;

/// <summary>Where a festival has a map of its own, the bot sets out for that one: only there lies what the festival is paid in.</summary>
sealed class RideOnTheFestivalsMap : Errand
{
    static SpecialEventBase? Festival => SpecialEventManager.Existing?.Festival;

    /// <summary>Before any other ride, and after all that waits at home.</summary>
    public override int Urgency => 1;
    public override bool IsDue => GM.Instance.gameState == GameState.Zoo && Festival?.zoneConfig is not null && IsItsTurn;

    /// <summary>On the sea and among the stars every other ride: else their air and energy would never be used up, and it would not come home.</summary>
    static bool IsItsTurn => ZooAirshipManager.Instance.lastAirshipLoaded == ZooAirshipType.REGULAR || GM.Instance.TotalGameCount % 2 == 0;

    public override Wish[] Way => [new("Footer/Start", 60), new($"SpecialEvent_{Festival?.eventId}", 40)];
}

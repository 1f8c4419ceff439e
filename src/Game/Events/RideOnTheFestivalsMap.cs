namespace Trovano;

/// <summary>Where a festival has a map of its own, every other ride of the bot leads there: only there lies what the festival is paid in.</summary>
sealed class RideOnTheFestivalsMap : Errand
{
    static SpecialEventBase? Festival => SpecialEventManager.Existing?.Festival;

    /// <summary>Before missions and clans send it to other lands, and after all that waits at home.</summary>
    public override int Urgency => 34;
    public override bool IsDue => Festival is { zoneConfig: not null } && GM.Instance.TotalGameCount % 2 == 0;

    public override Wish[] Way => [new("Footer/Start", 60), new($"SpecialEvent_{Festival?.eventId}", 40), new("Button_Zoo", 30)];
}

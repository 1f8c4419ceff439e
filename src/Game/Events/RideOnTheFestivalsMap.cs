namespace Trovano;

/// <summary>While a festival has a map of its own, every other ride of the bot goes there, because its tokens are found nowhere else.</summary>
sealed class RideOnTheFestivalsMap : Errand
{
    static SpecialEventBase? Festival => SpecialEventManager.Existing?.Festival;

    /// <summary>More urgent than missions and clans, which send the bot to other worlds, and less urgent than all that waits in the zoo.</summary>
    public override int Urgency => 34;
    public override bool IsDue => Festival is { zoneConfig: not null } && GM.Instance.TotalGameCount % 2 == 0;

    public override Wish[] Way => [new("Footer/Start", 60), new($"SpecialEvent_{Festival?.eventId}", 40), new("Button_Zoo", 30)];
}

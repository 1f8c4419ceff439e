namespace Trovano;

/// <summary>During a round of the tournament that counts in one land only, the bot chooses that land on the map and rides there.</summary>
sealed class RideInTheRound : ClanErrand
{
    static Area Land => ClansDay.Round is { } round && ClansDay.LeadsElsewhere(round.modeEnmu, round.scene) ? round.scene : Area.None;

    public override int Urgency => 32;
    protected override bool IsWanted => Land != Area.None && npsManager.Existing is not { IsActive: true };
    protected override Wish[] There => OnTheMap.WayTo(Land);
    public override Vector2 Drag(Glass glass) => OnTheMap.DragTo(Land, glass);
}

namespace Trovano;

/// <summary>The bot races because the next level of the ship requires it.</summary>
sealed class RaceForTheShip : Errand
{
    static bool IsAskedFor => OnTheMap.Levels is { } levels && levels.GetNextUpgrade() is { } next
        && next.requirements.Any(need => need.type == UpgradeRequirementType.PVPPlayCount && !levels.CheckUpgradeRequirement(need));

    public override int Urgency => 40;
    public override bool IsDue => RaceOthers.CanRace && IsAskedFor;
    public override Wish[] Way => RaceOthers.ToARace;
}

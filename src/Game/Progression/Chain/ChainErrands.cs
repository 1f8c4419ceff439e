namespace Trovano;

/// <summary>The bot opens the next node of the progression chain as soon as it can pay for it.</summary>
sealed class OpenTheNextNode : Errand
{
    public override int Urgency => 60;
    public override bool IsDue => npsManager.Existing is { IsActive: true } chain && chain.UnlockRequirementsMet(checkCost: true);
    public override Wish[] Way => [new("npsUIProgression/Build", 60), new("bar_bot/Map", 40)];
}

/// <summary>The bot enlarges pens when the next node of the progression chain requires that.</summary>
sealed class EnlargeForTheNextNode : PenErrand
{
    public override int Urgency => 41;
    public override AnimalMeta? Pen => npsManager.Existing is { IsActive: true } chain && !chain.CheckRequirementsEnclosureUpgrades()
        && !Keeper.SavesForAPen && Keeper.Cheapest(static _ => true) is { } species && Keeper.CanPay(species, share: 1) ? species : null;
}

/// <summary>With the progression chain, the play button opens the choice of worlds before a ride.</summary>
sealed class RideByTheChain : Errand
{
    public override int Urgency => 1;
    public override bool IsDue => npsManager.Existing is { IsActive: true };
    public override Wish[] Way => [new("npsUIAreaSelection/PlayWorld", 60), new("Retry", 20), new("bar_bot/Play", 20)];
}

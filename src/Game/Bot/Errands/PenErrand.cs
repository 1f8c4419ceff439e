namespace Trovano;

/// <summary>There is a pen to spend coins on: the bot looks for it on the deck, or pages on to it, and pays.</summary>
abstract class PenErrand : Errand
{
    /// <summary>The species whose pen is meant; none while there is none to be paid.</summary>
    public abstract AnimalMeta? Pen { get; }

    /// <summary>Also after a ride, so that the bot goes home for it. In the zoo it waits until the ship can be touched.</summary>
    public override bool IsDue => Pen is not null && (GM.Instance.gameState != GameState.Zoo || ZooAirshipManager.Instance.IsAtRest);

    public override Wish[] Way => IsOpen
        ? [new("Build", 60), new("Upgrade", 60), new("tabEnclosure", 35)]
        : Keeper.WayTo(Pen);

    public override Vector2? Touch(Glass glass) => IsOpen ? null : glass.FindPen(Pen);

    bool IsOpen => ZooAirshipManager.Instance.GetAirship()?.selectedEnclosure.Live?.genus == Pen?.genusName;
}

/// <summary>Animals without a pen bring no visitors.</summary>
sealed class BuildAPen : PenErrand
{
    public override int Urgency => 100;
    public override AnimalMeta? Pen => Keeper.Homeless is { } species && Keeper.CanPay(species, share: 1) ? species : null;
}

/// <summary>The next level of the ship asks for larger pens.</summary>
sealed class EnlargeWhatTheShipNeeds : PenErrand
{
    public override int Urgency => 40;
    public override AnimalMeta? Pen => !Keeper.SavesForAPen && Keeper.Cheapest(Keeper.IsAskedFor) is { } species && Keeper.CanPay(species, share: 1) ? species : null;
}

/// <summary>A pen that nothing asks for is enlarged from pocket money, unless the ship waits for the last coins.</summary>
sealed class EnlargeAPen : PenErrand
{
    public override int Urgency => 20;
    public override AnimalMeta? Pen => !Keeper.SavesForAPen && !Keeper.SavesForTheShip
        && Keeper.Cheapest(static _ => true) is { } any && ZooManager.Instance.GetNextStepCost(any) <= Keeper.PocketMoney
        ? any : null;
}

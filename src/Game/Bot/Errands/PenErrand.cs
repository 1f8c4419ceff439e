namespace Trovano;

/// <summary>An errand that spends coins on a pen. The bot looks for the pen on the deck, or uses the arrows, and then pays.</summary>
abstract class PenErrand : Errand
{
    /// <summary>The species with this pen; null if there is nothing to pay for.</summary>
    public abstract AnimalMeta? Pen { get; }

    /// <summary>Also true after a ride, so that the bot returns to the zoo for it. In the zoo it waits until the ship can be touched.</summary>
    public override bool IsDue => Pen is not null && (GM.Instance.gameState != GameState.Zoo || ZooAirshipManager.Instance.IsAtRest);

    public override Wish[] Way => IsOpen
        ? [new("Build", 60), new("Upgrade", 60), new("tabEnclosure", 35)]
        : Keeper.WayTo(Pen);

    public override Vector2? Touch(Glass glass) => IsOpen ? null : glass.FindPen(Pen);

    bool IsOpen => ZooAirshipManager.Instance.GetAirship()?.selectedEnclosure.Live?.genus == Pen?.genusName;
}

/// <summary>Builds a pen. Without one an animal brings no visitors.</summary>
sealed class BuildAPen : PenErrand
{
    public override int Urgency => 100;
    public override AnimalMeta? Pen => Keeper.Homeless is { } species && Keeper.CanPay(species, share: 1) ? species : null;
}

/// <summary>Enlarges a pen because the next level of the ship requires it.</summary>
sealed class EnlargeWhatTheShipNeeds : PenErrand
{
    public override int Urgency => 40;
    public override AnimalMeta? Pen =>
        !Keeper.SavesForAPen && Keeper.Cheapest(Keeper.IsAskedFor) is { } species && Keeper.CanPay(species, share: 1) ? species : null;
}

/// <summary>Enlarges any pen with spare coins, unless the bot is saving the last coins for the ship.</summary>
sealed class EnlargeAPen : PenErrand
{
    public override int Urgency => 20;
    public override AnimalMeta? Pen => !Keeper.SavesForAPen && !Keeper.SavesForTheShip
        && Keeper.Cheapest(static _ => true) is { } any && ZooManager.Instance.GetNextStepCost(any) <= Keeper.PocketMoney
        ? any : null;
}

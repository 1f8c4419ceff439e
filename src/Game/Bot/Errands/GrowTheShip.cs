namespace Trovano;

/// <summary>The bot buys the next level of the ship, which opens new worlds.</summary>
sealed class GrowTheShip : Errand
{
    public override int Urgency => 60;
    public override bool IsDue => npsManager.Existing is not { IsActive: true } && !Keeper.SavesForAPen
        && ZooAirshipUpgradeManager.Instance.GetActiveUpgradeController()?.IsCurrentUpgradeReady(hasMoneyAsWell: true) == true;
    public override Wish[] Way => [new("levelSelect/Upgrade", 40), new("bar_bot/Map", 20)];
}

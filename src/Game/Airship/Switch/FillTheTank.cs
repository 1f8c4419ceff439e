namespace Trovano;

/// <summary>
/// An errand of the test bot: buys energy for coins until the space airship has its first upgrade. Later it only uses what visitors bring,
/// because it would never save coins for anything else.
/// </summary>
sealed class FillTheTank : Errand
{
    const int ShortFlight = 60;
    const float Spare = 0.9f;

    public override int Urgency => 39;

    public override bool IsDue => GM.Instance.gameState == GameState.Zoo && EnergyManager.Instance.Energy < ShortFlight
        && ZooAirshipManager.Instance.IsAirshipUnlocked(ZooAirshipType.SPACE) && EnergyManager.IsNeeded && !Keeper.SavesForAPen
        && ZooAirshipUpgradeManager.Instance.GetUpgradeController(ZooAirshipType.SPACE) is ZooAirshipUpgradeControllerSpace { TotalUpgradeCount: 0,
            PendingUpgradeCount: 0 }
        && Keeper.CanPay(EconomyManager.Instance.GetNiceScaledZooTourFraction(1), Spare);

    public override Wish[] Way => [new("energy_small/Buy", 90), new("Counters/Energy", 60), new("Panel/Close", 30)];
}

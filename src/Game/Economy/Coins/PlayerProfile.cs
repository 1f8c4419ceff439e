namespace Trovano;

/// <summary>What the publisher is told about the player's progress and his currencies.</summary>
static class PlayerProfile
{
    public static void Refresh() => OstrixPackage.UpdatePlayerProfile(
        ZooAirshipUpgradeManager.Instance.GetRegularAirshipLevel(),
        EconomyManager.Instance.CurrentMoney, EnergyManager.Instance.EnergyCount, EvolutionManager.Instance.Diamond, BoostedRunManager.Instance.TicketCount);
}

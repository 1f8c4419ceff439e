namespace Trovano;

/// <summary>What the publisher knows of how far the player has come and what he owns.</summary>
static class PlayerProfile
{
    public static void Refresh() => OstrixPackage.UpdatePlayerProfile(
        ZooAirshipUpgradeManager.Instance.GetRegularAirshipLevel(),
        EconomyManager.Instance.CurrentMoney, EnergyManager.Instance.EnergyCount, EvolutionManager.Instance.Diamond, BoostedRunManager.Instance.TicketCount);
}

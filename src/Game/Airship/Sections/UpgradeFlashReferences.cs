namespace Trovano;

/// <summary>The parts of a side panel that flash when the ship reaches a level.</summary>
public sealed class UpgradeFlashReferences : Component
{
    public ShipLevelUpgradeItems[] upgradeItems = [];
}

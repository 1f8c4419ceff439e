namespace Trovano;

/// <summary>Tells which parts of a side panel light up when a level of the ship is reached.</summary>
public sealed class UpgradeFlashReferences : Component
{
    public ShipLevelUpgradeItems[] upgradeItems = [];
}

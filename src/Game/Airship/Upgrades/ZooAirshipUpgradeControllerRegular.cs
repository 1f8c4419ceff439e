namespace Trovano;

public sealed class ZooAirshipUpgradeControllerRegular : ZooAirshipUpgradeControllerBase
{
    public void UnlockWorld() { }
    public void DEBUG_QuickUpgradeShip() { }
}

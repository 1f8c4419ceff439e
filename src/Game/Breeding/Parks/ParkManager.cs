namespace Trovano;

/// <summary>Parks of the worlds. -1 keeps the airship's own look and builds no parks.</summary>
public sealed class ParkManager : Singleton<ParkManager>
{
    public const int unlockShipLevel = -1;

    public int parkLevelMax => 0;
    public bool AreParksUnlocked() => false;
    public bool IsBuilt(Area area) => false;
    public int GetParkLevel(int park) => 0;
    public int GetTicketValue(Area area, bool ignoreCashCow) => 0;
    public int GetUpgradeParkCost(Area area) => 0;
    public int GetAirshipThemeOverride() => -1;
}

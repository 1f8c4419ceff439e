namespace Trovano;

/// <summary>Counts the levels of one airship and sells the next.</summary>
public class ZooAirshipUpgradeControllerBase : Component
{
    public ZooAirshipType airshipOwnerType;
    public List<Area> areaUnlockOrder = [];

    public int AreaCount => areaUnlockOrder.Count;
    public int LastUnlockedAreaIdx => 0;

    public virtual ShipLevelUpgrade? GetNextUpgrade() => null;
    public virtual bool CheckUpgradeRequirement(UpgradeRequirement requirement) => false;
    public virtual void OnGameEnd() { }
    public virtual int GetAirshipUpgradeLevel() => 0;
    public virtual int GetAirshipMaxUpgradeLevel() => 0;
    public virtual bool IsAtMaxUpgrade() => false;
    public virtual bool IsAreaUnlocked(Area area) => false;
    public virtual bool IsUnlockableArea(Area area) => areaUnlockOrder.Contains(area);
    public virtual int GetAreaUpgradeLevel(Area area) => 0;
    public virtual bool IsAnimalUnlocked(GenusName genus) => false;
    public virtual GenusName[] GetAnimalsUnlockedAtLevel(int level) => [];
    public virtual bool IsCurrentUpgradeReady(bool hasMoneyAsWell) => false;
    public Area ConvertIndexToArea(int index) => index >= 0 && index < AreaCount ? areaUnlockOrder[index] : Area.None;
}

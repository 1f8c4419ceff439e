namespace Trovano;

static class AirshipUpgradeControllers
{
    /// <summary>The other airships get theirs when they are built; until then all that lives on them is locked.</summary>
    [Template("Scene/ZooAirshipUpgradeManager")]
    static GameObject Build()
    {
        var all = new GameObject("ZooAirshipUpgradeManager");
        var regular = all.Add(new GameObject("Regular")).Add<ZooAirshipUpgradeControllerRegular>(static c =>
        {
            c.airshipOwnerType = ZooAirshipType.REGULAR;
            c.areaUnlockOrder = [Area.Tutorial, Area.Savannah, Area.jungle, Area.alpine, Area.outback, Area.arctic];
        });
        return all.And<ZooAirshipUpgradeManager>(m => m.upgradeControllers.Add(regular));
    }
}

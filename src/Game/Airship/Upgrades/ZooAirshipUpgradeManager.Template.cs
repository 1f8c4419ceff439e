/*
 * Builds the object tree of the upgrade system: a root with the manager, and a child with its own
 * controller for each of three airships. World lists come from here and the ocean and space level
 * settings from EarnedLevels, then the controllers go into the manager's list.
 */
namespace Trovano;

static class AirshipUpgradeControllers
{
    [Template("Scene/ZooAirshipUpgradeManager")]
    static GameObject Build()
    {
        var all = new GameObject("ZooAirshipUpgradeManager");
        var earned = EarnedLevels.Read();
        var regular = all.Add(new GameObject("Regular")).Add<ZooAirshipUpgradeControllerRegular>(static c =>
        {
            c.airshipOwnerType = ZooAirshipType.REGULAR;
            // Position counts: at unlocked index 1 Savannah is the newest world and jungle comes
            // next. Reordering changes which world an index means.
            c.areaUnlockOrder = [Area.Tutorial, Area.Savannah, Area.jungle, Area.alpine, Area.outback, Area.arctic];
        });
        var ocean = all.Add(new GameObject("Ocean")).Add<ZooAirshipUpgradeControllerOcean>(c =>
        {
            (c.airshipOwnerType, c.areaUnlockOrder) = (ZooAirshipType.OCEAN, [Area.ocean]);
            (c.TargetDistances, c.shipUpgradeFrequency) = (earned.PearlDistances, earned.PearlsForALevel);
        });
        var space = all.Add(new GameObject("Space")).Add<ZooAirshipUpgradeControllerSpace>(c =>
        {
            (c.airshipOwnerType, c.areaUnlockOrder) = (ZooAirshipType.SPACE, [Area.jurassic, Area.olympus, Area.insect, Area.greatwall]);
            c.shipUpgradeFrequency = earned.SetsForALevel;
        });
        return all.And<ZooAirshipUpgradeManager>(m => m.upgradeControllers.AddRange([regular, ocean, space]));
    }
}

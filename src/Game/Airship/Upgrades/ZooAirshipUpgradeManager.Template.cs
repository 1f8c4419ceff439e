namespace Trovano;

static class AirshipUpgradeControllers
{
    [Template("Scene/ZooAirshipUpgradeManager")]
    static GameObject Build()
    {
        var all = new GameObject("ZooAirshipUpgradeManager");
        var regular = all.Add(new GameObject("Regular")).Add<ZooAirshipUpgradeControllerRegular>(static c => c.airshipOwnerType = ZooAirshipType.REGULAR);
        return all.And<ZooAirshipUpgradeManager>(m => m.UpgradeControllers.Add(regular));
    }
}

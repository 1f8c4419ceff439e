namespace Trovano;

/// <summary>The space airship: each finished set of missions earns an upgrade. Usually it is for a pen, and regularly for the world itself.</summary>
public sealed class ZooAirshipUpgradeControllerSpace : ZooAirshipUpgradeControllerMission
{
    /// <summary>One in this many upgrades is a level of the world.</summary>
    public int shipUpgradeFrequency;

    readonly CloudInt
        pending = new("airshipSpacePendingUpgrades", 0, PersistenceType.Latest),
        total = new("airshipSpaceTotalUpgrades", 0, PersistenceType.Highest);

    public override int PendingUpgradeCount { get => pending.Value; set => pending.Value = value; }
    public override int TotalUpgradeCount { get => total.Value; set => total.Value = value; }

    [Reported]
    static int MissionSets =>
        ZooAirshipUpgradeManager.Existing?.GetUpgradeControllerTyped<ZooAirshipUpgradeControllerSpace>(ZooAirshipType.SPACE)?.TotalUpgradeCount ?? 0;

    protected override string GetCloudKeyUpgradeLevels() => "shipUpgradeSpace";
    protected override string GetCloudKeyUnlockedWorld() => "worldsUnlockedSpace";

    public override void Initialise()
    {
        base.Initialise();
        foreach (var area in areaUnlockOrder)
        {
            if (WorldManager.Instance.GetWorldMetaByArea(area) is null) continue;
            areaUpgradesTillShipUpgrade[area] = new("upgradesTillShip" + area, shipUpgradeFrequency - 2, PersistenceType.Latest);
            areaUpgradesSinceShipUpgrade[area] = new("upgradesSinceShip" + area, -2, PersistenceType.Latest);
        }
    }

    public void OnMissionSetComplete() => PendingUpgradeCount++;

    public int GetAreaUpgradesSinceShipUpgrade(Area area)
    {
        if (areaUpgradesSinceShipUpgrade.TryGetValue(area, out var since)) return since.Value;
        Log.Error($"ASKING FOR AREA NOT IN SINCE UPGRADE DICTIONARY: {area}");
        return 0;
    }

    /// <summary>Never true, because a level of the world is a choice of its own here and is shown at once.</summary>
    protected override bool OnUpgradeSpent(Area area)
    {
        if (areaUpgradesTillShipUpgrade.TryGetValue(area, out var till) && areaUpgradesSinceShipUpgrade.TryGetValue(area, out var since))
            (till.Value, since.Value) = till.Value == 0 ? (shipUpgradeFrequency - 1, -1) : (till.Value - 1, since.Value - 1);
        return false;
    }
}

namespace Trovano;

/// <summary>The ocean airship: the metres of all runs in the ocean count towards the next pearl, and each pearl upgrades a tank.</summary>
public sealed class ZooAirshipUpgradeControllerOcean : ZooAirshipUpgradeControllerMission
{
    /// <summary>After this many upgrades the ship itself gets a level and a new species.</summary>
    public int shipUpgradeFrequency;

    /// <summary>How many metres the first upgrade takes, the second and so on. The last value applies to all that follow.</summary>
    public int[] TargetDistances = [];

    readonly CloudInt
        pending = new("airshipOceanPendingUpgrades", 0, PersistenceType.Latest),
        total = new("airshipOceanTotalUpgrades", 0, PersistenceType.Highest),
        distance = new("airshipOceanDistanceProgress", 0, PersistenceType.Latest);

    public override int PendingUpgradeCount { get => pending.Value; set => pending.Value = value; }
    public override int TotalUpgradeCount { get => total.Value; set => total.Value = value; }

    [Reported]
    static int Pearls =>
        ZooAirshipUpgradeManager.Existing?.GetUpgradeControllerTyped<ZooAirshipUpgradeControllerOcean>(ZooAirshipType.OCEAN)?.TotalUpgradeCount ?? 0;

    public int DistanceProgress => distance.Value;
    public int TargetDistance => TargetDistances[Math.Clamp(TotalUpgradeCount + PendingUpgradeCount, 0, TargetDistances.Length - 1)];
    public int RemainingDistance => Math.Max(TargetDistance - DistanceProgress, 0);

    protected override string GetCloudKeyUpgradeLevels() => "shipUpgradeOcean";
    protected override string GetCloudKeyUnlockedWorld() => "worldsUnlockedOcean";

    /// <summary>A run earns at most one upgrade. The remaining metres count towards the next.</summary>
    public override void OnGameEnd()
    {
        distance.Value += GM.Instance.RunMetres;
        int target = TargetDistance;
        if (distance.Value <= target) return;
        distance.Value -= target;
        PendingUpgradeCount++;
    }

    protected override bool OnUpgradeSpent(Area area)
    {
        if (TotalUpgradeCount % shipUpgradeFrequency != 0 || GetAreaUpgradeLevel(area) >= GetAreaMaxUpgradeLevel(area)) return false;
        RaiseAreaLevel(area);
        return true;
    }
}

namespace Trovano;

public sealed class ZooAirshipSpace : ZooAirshipFarther
{
    public override void OnAirshipLoaded(ZooTransitionReason reason)
    {
        base.OnAirshipLoaded(reason);
        OwnMissions?.LoadTrackedMissions();
        OwnMissions?.TrackRefreshMissions();
    }

    /// <summary>Each time that the ship arrives one of the earned upgrades is spent.</summary>
    public override Steps CheckForUpgrades(IEarnedUpgrades? upgrades)
    {
        if (upgrades?.IsUpgradeAvailable() == true) yield return All(SpendOne(upgrades));
    }

    /// <summary>For developers: the ship grows although its next level is not earned.</summary>
    internal void ForceUpgrade()
    {
        if (Earned is { PendingUpgradeCount: > 0 } upgrades) Run(SpendOne(upgrades));
    }
}

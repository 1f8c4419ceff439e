namespace Trovano;

public sealed class ZooAirshipSpace : ZooAirshipFarther
{
    public override void OnAirshipLoaded(ZooTransitionReason reason)
    {
        base.OnAirshipLoaded(reason);
        OwnMissions?.LoadTrackedMissions();
        OwnMissions?.TrackRefreshMissions();
    }

    /// <summary>Uses one of the earned upgrades each time the player arrives.</summary>
    public override Steps CheckForUpgrades(IEarnedUpgrades? upgrades)
    {
        if (upgrades?.IsUpgradeAvailable() == true) yield return All(SpendOne(upgrades));
    }

    /// <summary>For tests: uses one of the earned upgrades at once.</summary>
    internal void ForceUpgrade()
    {
        if (Earned is { PendingUpgradeCount: > 0 } upgrades) Run(SpendOne(upgrades));
    }
}

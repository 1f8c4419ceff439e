namespace Trovano;

/// <summary>"Ride in this world". Every button that starts a ride in a certain world calls this.</summary>
public sealed partial class GM
{
    /// <summary>
    /// Changes to the airship that flies to this world, and starts a ride there. A player who may not ride yet is told why, and one who has
    /// not unlocked the world is shown how to.
    /// </summary>
    public void RideIn(Area area) => Run(GoAndRide(area));

    /// <summary>Rides in the world that is selected on the current airship.</summary>
    public void RideHere()
    {
        if (WorldManager.Instance.GetSelectedWorld() is { } world) RideIn(world.area);
    }

    Steps GoAndRide(Area area)
    {
        if (gameState != GameState.Zoo) yield break;
        var (levels, ships) = (ZooAirshipUpgradeManager.Instance, ZooAirshipManager.Instance);
        var ship = levels.GetZooAirshipTypeByArea(area);
        if (!levels.IsAreaUnlocked(area))
        {
            ShowWayToShip(ship);
            yield break;
        }
        if (WorldManager.Instance.GetWorldMetaByArea(area) is not { } world) yield break;
        if (world.assetBundleMeta is { } bundle)
        {
            yield return All(AssetBundleManager.Instance.Bring(bundle));
            if (bundle.status != AssetBundleStatus.Loaded) yield break;
        }
        WorldManager.Instance.SetSelectedWorld(ship, world);
        BossMissionManager.Instance.DeactivateBossMission();
        SpecialBossManager.Instance.DeactivateSpecialBossMission();
        activeWorldState = ActiveWorldState.Normal;
        if (ships.lastAirshipLoaded != ship) yield return All(ZooToZooCoroutine(ship, ZooTransitionReason.None));
        // A choice of airship upgrades may have been waiting there. The ride starts after the player has made it.
        while (gameState == GameState.Zoo && ships.GetAirship() is { currentState: ZooAirshipState.UPGRADING }) yield return NextFrame;
        if (gameState != GameState.Zoo || ships.lastAirshipLoaded != ship || !PlayPlace.MayRide()) yield break;
        if (ships.GetAirship() is { currentState: ZooAirshipState.MAPSCREEN }) TransitionMapToGame();
        else if (npsManager.Instance.IsActive) npsTransitionZooToGame();
        else TransitionZooToGame();
    }
}

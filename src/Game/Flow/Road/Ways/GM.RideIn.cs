namespace Trovano;

/// <summary>"Ride in this world": the one way for every button that leads into a certain world.</summary>
public sealed partial class GM
{
    /// <summary>
    /// From the ship that flies there, and only if a ride may begin now. Who lacks energy or a calm sea is told so, and who has not
    /// opened that world yet sees how.
    /// </summary>
    public void RideIn(Area area) => Run(GoAndRide(area));

    /// <summary>Where the ship on screen would ride anyhow.</summary>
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
        // A choice of improvements may have waited for him there. He makes it, and rides.
        while (gameState == GameState.Zoo && ships.GetAirship() is { currentState: ZooAirshipState.UPGRADING }) yield return NextFrame;
        if (gameState != GameState.Zoo || ships.lastAirshipLoaded != ship || !PlayPlace.MayRide()) yield break;
        if (ships.GetAirship() is { currentState: ZooAirshipState.MAPSCREEN }) TransitionMapToGame();
        else if (npsManager.Instance.IsActive) npsTransitionZooToGame();
        else TransitionZooToGame();
    }
}

/*
 * Carries the player from one airship to another while the screen is covered. Both entry points
 * run SwitchShip, which checks the lock, fetches missing bundles, leaves and unloads the old
 * airship, waits for the new one, and then boards and uncovers it. Nothing of the old airship is
 * touched until the lock and the download are settled, so an early end there leaves the player
 * where he was. The reason is passed through the steps because a cruise differs in its error
 * message, music and camera.
 */
namespace Trovano;

/// <summary>From one airship to another.</summary>
public sealed partial class GM
{
    public void TransitionZooToZoo(ZooAirshipType airshipType, Action? action = null)
    {
        // The action is dropped, not run, if no airship is present or the player is already on one
        // of this type.
        if (ZooAirshipManager.Instance.GetAirship() is { } ship && ship.airshipType != airshipType)
            Travel(SwitchShip(airshipType, ZooTransitionReason.None, action));
    }

    /// <summary>Like <see cref="TransitionZooToZoo"/>, as a routine for callers that have more to do before or after it.</summary>
    public Steps ZooToZooCoroutine(ZooAirshipType airshipType, ZooTransitionReason reason, Action? action = null) =>
        WatchOver(SwitchShip(airshipType, reason, action));

    Steps SwitchShip(ZooAirshipType airshipType, ZooTransitionReason reason, Action? arrived)
    {
        var ships = ZooAirshipManager.Instance;
        if (!ships.IsAirshipUnlocked(airshipType))
        {
            ShowWayToShip(airshipType);
            yield break;
        }
        // The download runs on the manager, and this routine only polls its status once a frame.
        ships.Run(ships.DownloadMissingBundles(airshipType));
        while (ships.missingBundleStatus == ContentDownloadStatus.incomplete) yield return NextFrame;
        if (ships.missingBundleStatus == ContentDownloadStatus.error)
        {
            // A cruise sails on to the next airship without a message.
            if (reason != ZooTransitionReason.Cruise) Apologise("wayClosed");
            yield break;
        }

        yield return All(LeaveTheShip(airshipType, reason));
        // LeaveTheShip ends with the cover, so the old airship goes behind it. The clean-up
        // follows the unloading, so that what only that airship used can be freed.
        ships.UnloadAirship();
        yield return FrameEnd;
        yield return Resources.CleanUp();
        yield return All(ShipIsThere(airshipType, reason));
        if (ships.GetAirship() is not { } ship) yield break;

        EnterShip(ship, reason);
        Tell(shipArrival);
        var hud = UIController.Instance;
        yield return All(Uncover(zooToZooFadeOutDuration));
        SetGameState(GameState.Zoo);
        while (reason == ZooTransitionReason.None && ship is { Alive: true, currentState: ZooAirshipState.TRANSITION_IN }) yield return NextFrame;
        while (hud.screenWipe is { Object.On: true }) yield return NextFrame;

        // Reached only after a complete switch: a locked airship or a failed download ends the
        // routine earlier, without this call.
        arrived?.Invoke();
        Tell(shipReady);
        AutoTuneManager.Instance.EndWorldLoading();
    }

    /// <summary>
    /// Shows where the player gets an airship or a world that he doesn't have yet. Worlds are unlocked with levels of the first airship.
    /// </summary>
    static void ShowWayToShip(ZooAirshipType type)
    {
        // Only SPACE can lead to the shop, and only while RemoveAllAds isn't bought. Other types
        // open the map.
        if (type != ZooAirshipType.SPACE || EconomyManager.Instance.GetProductPurchased(EconomyProductId.RemoveAllAds)) UnlockAreaManager.Instance.OpenMapUI();
        else UIController.Instance.ShowShopUnlockMap();
        if (type != ZooAirshipType.SPACE) return;
        Report.Event(ThinkingDataIapConstants.IAP_SHOP, (ThinkingDataIapConstants.ENTRANCE, ThinkingDataIapConstants.ROCKET_BUTTOM));
    }

    Steps LeaveTheShip(ZooAirshipType next, ZooTransitionReason reason)
    {
        var hud = UIController.Instance;
        SetGameState(GameState.Transitioning);
        hud.zooAnimalInfoPanel.Live?.Hide();
        hud.HideZooMissions();
        hud.InvokeAnimation(UIController.animTriggerTransitioning);
        if (reason != ZooTransitionReason.Cruise) AudioGlobal.ChangeMusicZoo(next);
        TutorialTextBox.Hide("all");
        var camera = CameraTarget.Instance;
        // Runs on the camera and isn't waited for; only the cover below holds up the switch.
        camera.Run(camera.TransitionToPosition(camera.Position + new Vector3(9, 30, -45), CameraLeavesFor, Ease.SineInOut));
        yield return All(Cover(zooToZooFadeInDuration));
    }

    static void EnterShip(ZooAirshipBase ship, ZooTransitionReason reason)
    {
        bool cruises = reason == ZooTransitionReason.Cruise;
        UIEvents.Arrive();
        CameraTargetZoo.Instance.ResetCameraToDefaultPos();
        // Comes after the reset, so that the default position doesn't replace the view of the bow.
        if (cruises) LookAtTheBow(ship);
        CameraTarget.Instance.SnapToState(CameraTargetState.zoo);
        CameraTargetZoo.Instance.EnterZoo(startCruise: cruises);
        CameraController.Instance.SetupLights(inGame: false);
        CameraController.Instance.SetAmbientPfx(inGame: false);
        AudioGlobal.BoardShip(ship.airshipType);
    }
}

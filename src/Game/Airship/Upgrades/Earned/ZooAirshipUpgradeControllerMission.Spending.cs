namespace Trovano;

// Uses one earned upgrade: the player chooses, and the ship shows the result.
public abstract partial class ZooAirshipUpgradeControllerMission
{
    public Steps TriggerUpgrade()
    {
        if (upgradeUI is not { } panel)
        {
            Log.Error("Upgrade UI unassigned");
            yield break;
        }
        var ship = ZooAirshipManager.Instance.GetAirship();
        // In this state no other window opens over the choice.
        ship?.currentState = ZooAirshipState.UPGRADING;
        yield return Waits.All(panel.WaitForDecision(this, airshipOwnerType == ZooAirshipType.OCEAN));
        // If the player has left the airship, he chooses at his next visit.
        if (!ship.Alive) yield break;
        var chosen = panel.GetSelectedUpgradeBar();
        if (chosen is null || !HandleUpgradeBar(chosen))
        {
            if (chosen is not null) Log.Error("Upgrade failed");
            ship.currentState = ZooAirshipState.INTERACTABLE;
            UIController.Instance.ShowZooUI();
            yield break;
        }
        if (OwnWorld is not { } world) yield break;
        PendingUpgradeCount--;
        TotalUpgradeCount++;
        bool grows = OnUpgradeSpent(world.area);
        Cloud.Provider.Storage.Save();
        if (!grows) yield break;
        while (ZooAirshipManager.Instance.GetAirship() is { currentState: ZooAirshipState.UPGRADING }) yield return Waits.NextFrame;
        yield return Waits.All(ShipUpgradeSequence());
    }

    /// <summary>
    /// Counts the choice towards the next level of the world. True if the ship has reached a new level with it, which is then shown after
    /// the pen.
    /// </summary>
    protected abstract bool OnUpgradeSpent(Area area);

    bool HandleUpgradeBar(ZooAirshipSpaceUI_UpgradeBarBase chosen)
    {
        if (ZooAirshipManager.Instance.GetAirship() is not ZooAirshipFarther ship) return false;
        ship.DeselectAll();
        switch (chosen)
        {
            case ZooAirshipSpaceUI_UpgradeBarEnclosures { AnimalToUpgrade: { } species } when ship.GetEnclosureForAnimalMeta(species) is not null:
                ship.currentState = ZooAirshipState.UPGRADING;
                ship.UpgradeEnclosure(species, prepaidUpgrade: true);
                return true;
            case ZooAirshipSpaceUI_UpgradeBarShip { AreaToUpgrade: var area } when GetAreaUpgradeLevel(area) < GetAreaMaxUpgradeLevel(area):
                ship.currentState = ZooAirshipState.UPGRADING;
                RaiseAreaLevel(area);
                Run(ShipUpgradeSequence());
                return true;
            default:
                return false;
        }
    }

    public override void AreaToUnlock(Area area) => Run(ShipUpgradeSequence());

    /// <summary>Shows how the ship grows and the new species gets its pen.</summary>
    Steps ShipUpgradeSequence()
    {
        if (ZooAirshipManager.Instance.GetAirship() is not { } ship) yield break;
        var (camera, hud) = (CameraTargetZoo.Instance, UIController.Instance);
        ship.DeselectAll();
        ship.currentState = ZooAirshipState.TRANSITION_IN;
        hud.HideZooUI();
        ship.LookWhereItGrows();
        camera.StartShipExpand();
        yield return Waits.All(ship.AirshipUpgradeSequence(GetAirshipUpgradeLevel() + 1));
        yield return Waits.Seconds(cameraHoldDuration - textAppearDelay);
        AudioGlobal.SwitchToUnpaused(camera.startCameraDuration);
        camera.ShipExpandReturnToDefault();
        yield return Waits.Seconds(camera.startCameraDuration);
        hud.ShowZooUI();
        ship.Live?.currentState = ZooAirshipState.INTERACTABLE;
    }
}

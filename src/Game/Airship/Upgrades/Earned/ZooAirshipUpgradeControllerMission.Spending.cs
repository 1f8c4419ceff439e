namespace Trovano;

// One earned improvement is spent: the player chooses, and the ship shows what came of it.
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
        // No window or page that waits for a ship at rest comes up over the choice.
        ship?.currentState = ZooAirshipState.UPGRADING;
        yield return Waits.All(panel.WaitForDecision(this, airshipOwnerType == ZooAirshipType.OCEAN));
        // Whoever has gone elsewhere chooses on his next visit.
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

    /// <summary>What one choice more means for the levels of the world. True when the ship has grown with it, and is to show that after the pen.</summary>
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

    /// <summary>The ship grows before the player's eyes; the new species gets its pen.</summary>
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

namespace Trovano;

// Shows a new world on the map of its ship.
public sealed partial class UnlockAreaManager
{
    /// <summary>Always calls back at the end, because the code that gives the reward waits for it.</summary>
    public void TransitioToMap(Area area, Action? onAniEnd) => Run(Move(area, onAniEnd));

    Steps Move(Area area, Action? onAniEnd)
    {
        var (ships, home) = (ZooAirshipManager.Instance, ZooAirshipUpgradeManager.Instance.GetZooAirshipTypeByArea(area));
        // A ship that is not unlocked yet can't be visited.
        bool isThere = ships.lastAirshipLoaded == home || ships.IsAirshipUnlocked(home);
        yield return All(ships.Welcome(isThere ? home : ships.lastAirshipLoaded, _ => ShowOnMap(area)));
        onAniEnd?.Invoke();
        if (IsPurchasedUnlockArea(area) && GM.Instance.gameState == GameState.Zoo) ZooAirshipManager.Instance.OnPurchaseUnlockArea();
    }

    /// <summary>Does nothing for a ship that is not unlocked yet.</summary>
    static Steps GoToShip(ZooAirshipType ship)
    {
        var ships = ZooAirshipManager.Instance;
        if (ships.lastAirshipLoaded == ship || !ships.IsAirshipUnlocked(ship)) yield break;
        yield return All(GM.Instance.ZooToZooCoroutine(ship, ZooTransitionReason.None));
    }

    static Steps ShowOnMap(Area area)
    {
        var levels = ZooAirshipUpgradeManager.Instance;
        if (levels.GetZooAirshipTypeByArea(area) != ZooAirshipManager.Instance.lastAirshipLoaded) yield break;
        levels.AreaToUnlock(area);
        WorldManager.Instance.SetSelectedWorld(ZooAirshipManager.Instance.lastAirshipLoaded, WorldManager.Instance.GetWorldMetaByArea(area));
        UIController.Instance.ShowLevelSelect();
        levels.ScrollToArea(area);
    }

    public void OpenMapUI()
    {
        // The player wants to see the map now, and no offer on the way out of the shop.
        UIController.Instance.HideShop(UIController.eShopClosedReason.PURCHASE_ZOO_AREA);
        if (GM.Instance.gameState == GameState.Zoo) Run(OpenMap());
    }

    Steps OpenMap()
    {
        yield return All(GoToShip(ZooAirshipType.REGULAR));
        UIController.Instance.ShowLevelSelect();
    }
}

/*
 * Answers questions about worlds and levels by searching the list of controllers, by airship type
 * or by world, and passing the question on to the one found. While NPS is active, the unlock check
 * and the user level come from npsManager instead, and lookups by type only log a warning and go
 * on. OnCreate initialises the controllers that are in the list by then.
 */
namespace Trovano;

/// <summary>Manages the levels of all airships. The whole game asks it which worlds are unlocked, and what the player's level is.</summary>
public sealed partial class ZooAirshipUpgradeManager : Singleton<ZooAirshipUpgradeManager>
{
    /// <summary>One for each airship. A world belongs to the first one that lists it.</summary>
    public List<ZooAirshipUpgradeControllerBase> upgradeControllers = [];

    static bool Chain => npsManager.Instance.IsActive;

    public List<ZooAirshipUpgradeControllerBase> UpgradeControllers
    {
        get
        {
            if (Chain) Log.Warning("[Zoo Airship Upgrade Manager] Shouldn't be accessing upgrade controllers while NPS is active");
            return upgradeControllers;
        }
    }

    public override void OnCreate()
    {
        foreach (var controller in upgradeControllers) controller.Initialise();
    }

    public ZooAirshipUpgradeControllerBase? GetUpgradeController(ZooAirshipType type)
    {
        WarnInTheChain();
        foreach (var controller in upgradeControllers)
            if (controller.airshipOwnerType == type) return controller;
        return null;
    }

    /// <summary>
    /// Follows lastAirshipLoaded, so the answer changes with the airship. Callers must still handle
    /// null, which is logged as an error.
    /// </summary>
    public ZooAirshipUpgradeControllerBase? GetActiveUpgradeController()
    {
        if (GetUpgradeController(ZooAirshipManager.Instance.lastAirshipLoaded) is { } active) return active;
        Log.Error("No active upgrade map, chec");
        return null;
    }

    static void WarnInTheChain()
    {
        if (Chain) Log.Warning("[NPS] Shouldn't be accessing upgrade controllers while NPS is active");
    }

    /// <summary>
    /// Asks in list order and stops at the first match. It does not warn, so questions about a
    /// world stay quiet while NPS is active.
    /// </summary>
    ZooAirshipUpgradeControllerBase? OwnerOf(Area area)
    {
        foreach (var controller in upgradeControllers)
            if (controller.IsUnlockableArea(area)) return controller;
        return null;
    }

    public T? GetActiveUpgradeControllerTyped<T>() where T : ZooAirshipUpgradeControllerBase => GetActiveUpgradeController() as T;
    public T? GetUpgradeControllerTyped<T>(ZooAirshipType type) where T : ZooAirshipUpgradeControllerBase => GetUpgradeController(type) as T;

    public ZooAirshipUpgradeControllerBase? GetUpgradeControllerForWorld(WorldMeta? worldMeta)
    {
        WarnInTheChain();
        return worldMeta is null ? null : OwnerOf(worldMeta.area);
    }

    /// <summary>Also true for worlds that the player may try for a while.</summary>
    public bool IsAreaUnlocked(Area area) => Chain
        ? npsManager.Instance.IsAreaUnlocked(area)
        : OwnerOf(area)?.IsAreaUnlocked(area) == true || TryManager.Instance.IsRewardTarget(area);

    public void AreaToUnlock(Area area) => GetActiveUpgradeController()?.AreaToUnlock(area);
    public int GetRegularAirshipLevel() => GetUpgradeController(ZooAirshipType.REGULAR)?.GetAirshipUpgradeLevel() ?? 0;
    public int GetRegularAirshipMaxLevel() => GetUpgradeController(ZooAirshipType.REGULAR)?.GetAirshipMaxUpgradeLevel() ?? 0;
    /// <summary>
    /// Airship levels count from 0 and user levels from 1, so airship level 0 gives user level 1.
    /// The NPS level is returned without adding 1.
    /// </summary>
    public int GetUserLevel() => Chain ? npsManager.Instance.UnlockLevel : GetRegularAirshipLevel() + 1;
    /// <summary>
    /// A world that no controller lists counts as REGULAR, so this answer alone does not prove that
    /// the regular airship has it.
    /// </summary>
    public ZooAirshipType GetZooAirshipTypeByArea(Area area) => OwnerOf(area)?.airshipOwnerType ?? ZooAirshipType.REGULAR;

    /// <summary>
    /// A new list in unlock order, empty if the type has no controller. It asks the controller
    /// itself, so a world that is only on trial still counts as locked.
    /// </summary>
    public List<Area> GetLockedArea(ZooAirshipType type) =>
        GetUpgradeController(type) is { } controller ? controller.areaUnlockOrder.FindAll(a => !controller.IsAreaUnlocked(a)) : [];

    public string GetAreaDesc(Area area)
    {
        // Raises the first letter to form the key: jungle becomes "areaJungle". The rule would
        // turn greatwall into "areaGreatwall", hence the exception. Without a text the plain enum
        // name is returned.
        string name = area.ToString(), term = area == Area.greatwall ? "areaGreatWall" : $"area{char.ToUpperInvariant(name[0])}{name[1..]}";
        return Texts.Find(term) ?? name;
    }
}

namespace Trovano;

// New ships and worlds, the parks and the breeding pen are announced once, one after another.
public sealed partial class ZooAirshipManager
{
    readonly CloudBool
        SpaceAirshipPopupShown = new("SpaceAirshipPopupShown", false, PersistenceType.Latest),
        OlympusPopupShown = new("OlympusPopupShown", false, PersistenceType.Latest),
        InsectPopupShown = new("InsectPopupShown", false, PersistenceType.Latest),
        GreatWallPopupShown = new("GreatWallPopupShown", false, PersistenceType.Latest),
        ParksPopupShown = new("ParksPopupShown", false, PersistenceType.Latest),
        BreedingPenPopupShown = new("BreedingPenPopupShown", false, PersistenceType.Latest),
        OceanAirshipPopupShown = new("OceanAirshipPopupShown", false, PersistenceType.Latest);

    /// <summary>To which the player said "Let's go!".</summary>
    internal ZooAirshipType? ShipToSee { private get; set; }

    /// <summary>Over the open zoo: behind the wipe nobody could close them.</summary>
    public Steps OnZooTransition() => TellTheNews();
    public void OnPurchaseUnlockArea() => Run(TellTheNews());

    Steps TellTheNews()
    {
        yield return All(UnlockCheck());
        GoToSeeIt();
    }

    /// <summary>After a new level of the ship.</summary>
    public Steps OnZooUpgrade()
    {
        OstrixEventManager.Instance.PostNotify(OstrixEventKey.MAP_UPGRADE);
        yield return All(UnlockCheck());
        yield return All(BadgeManager.Instance.ShowBadgeNoticeMapUpdate(showGuide: ShipToSee is null));
        GoToSeeIt();
    }

    /// <summary>For a zoo that did not grow by play.</summary>
    internal void SkipNotices()
    {
        foreach (var shown in (ReadOnlySpan<CloudBool>)[SpaceAirshipPopupShown, OlympusPopupShown, InsectPopupShown, GreatWallPopupShown, ParksPopupShown, BreedingPenPopupShown, OceanAirshipPopupShown])
            shown.Value = true;
    }

    Steps UnlockCheck()
    {
        MapDiscountManager.Instance.UpdateMapDiscountData();
        if (IsAirshipUnlocked(ZooAirshipType.SPACE))
        {
            yield return All(OnSpaceAreaUnlocked(SpaceAirshipPopupShown, "notice/SpaceZooRoot", Area.jurassic));
            yield return All(OnSpaceAreaUnlocked(OlympusPopupShown, "notice/OlympusUpdateRoot", Area.olympus));
            yield return All(OnSpaceAreaUnlocked(InsectPopupShown, "notice/InsectWorldUpdateRoot", Area.insect));
            yield return All(OnSpaceAreaUnlocked(GreatWallPopupShown, "notice/GreatWallWorldUpdateRoot", Area.greatwall));
        }
        if (IsAirshipUnlocked(ZooAirshipType.OCEAN)) yield return All(OnAreaUnlocked(OceanAirshipPopupShown, "notice/OceanZooRoot", Area.ocean, GrantCannisters));
        if (ParkManager.Instance.AreParksUnlocked()) yield return All(PopupCheck(ParksPopupShown, "notice/ParksRoot", null));
        if (BreedingManager.Instance.IsBreedingPenUnlocked()) yield return All(PopupCheck(BreedingPenPopupShown, "notice/BreedingPenRoot", null));
    }

    void GoToSeeIt()
    {
        if (ShipToSee is not { } ship) return;
        ShipToSee = null;
        GM.Instance.TransitionZooToZoo(ship);
    }

    Steps OnSpaceAreaUnlocked(CloudBool shown, string path, Area area) => OnAreaUnlocked(shown, path, area, () => GiveSpaceBonus(area));

    Steps OnAreaUnlocked(CloudBool shown, string path, Area area, Action action)
    {
        if (WorldManager.Instance.IsAreaUnlockPrerequisiteComplete(area)) yield return All(PopupCheck(shown, path, action));
    }

    /// <summary>Without such a notice the player gets his gift all the same, and the next notice is not held up.</summary>
    Steps PopupCheck(CloudBool shown, string path, Action? action)
    {
        if (shown.Value) yield break;
        action?.Invoke();
        var notice = new GameWindow(path);
        notice.Open();
        shown.Value = true;
        Cloud.Provider.Storage.SaveToDisk();
        while (notice.IsOpen) yield return NextFrame;
    }

    static void GrantCannisters() => EnergyManager.Instance.EarnCannisters(EnergyManager.Instance.cannisterMaximum / 2, cannisterCap: false);

    /// <summary>The first visit must not fail for want of energy, and the new world waits to be ridden.</summary>
    void GiveSpaceBonus(Area area)
    {
        var energy = EnergyManager.Instance;
        if (energy.Energy <= 0) energy.EarnEnergy(energy.energyMaximum / 4 * (area == Area.jurassic ? 2 : 1), energyCapped: false);
        AchievementManager.Instance.CheckAchievement(AchievementType.UnlockMap, AchievementCheckModel.Create(area));
        Report.Event(UnlockAreaEventConstants.SWRVE_EVENT_UNLOCK_AREA,
            (SwrvePreloadKey.USER_PROPERTY_UNLOCK_AREA_LEVEL, ZooAirshipUpgradeManager.Instance.GetUserLevel()), (SwrvePreloadKey.AREA_ID, (int)area));
        WorldManager.Instance.SetSelectedWorld(ZooAirshipType.SPACE, WorldManager.Instance.GetWorldMetaByArea(area));
        if (MissionManager.Instance.GetActiveMissionController() is { airshipOwnerType: ZooAirshipType.SPACE } missions) missions.TrackRefreshMissions();
    }
}

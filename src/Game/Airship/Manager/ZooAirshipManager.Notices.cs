namespace Trovano;

// Tells the player once about each new airship and world, the parks and the breeding pen.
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

    /// <summary>The airship that the player wants to see after reading about it.</summary>
    internal ZooAirshipType? ShipToSee { private get; set; }

    /// <summary>Runs when the zoo is visible, because the player could not close the notices behind the wipe.</summary>
    public Steps OnZooTransition() => TellTheNews();
    public void OnPurchaseUnlockArea() => Run(TellTheNews());

    Steps TellTheNews()
    {
        yield return All(UnlockCheck());
        GoToSeeIt();
    }

    /// <summary>Runs after the airship has reached a new level.</summary>
    public Steps OnZooUpgrade()
    {
        OstrixEventManager.Instance.PostNotify(OstrixEventKey.MAP_UPGRADE);
        yield return All(UnlockCheck());
        yield return All(BadgeManager.Instance.ShowBadgeNoticeMapUpdate(showGuide: ShipToSee is null));
        GoToSeeIt();
    }

    /// <summary>For a zoo that was made by a test or a scene.</summary>
    internal void SkipNotices()
    {
        foreach (var shown in (ReadOnlySpan<CloudBool>)[SpaceAirshipPopupShown, OlympusPopupShown,
            InsectPopupShown, GreatWallPopupShown, ParksPopupShown, BreedingPenPopupShown, OceanAirshipPopupShown])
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
        if (IsAirshipUnlocked(ZooAirshipType.OCEAN))
            yield return All(OnAreaUnlocked(OceanAirshipPopupShown, "notice/OceanZooRoot", Area.ocean, GrantCannisters));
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

    /// <summary>
    /// Shows a notice and waits until it is closed. If the window is missing, the player still gets his gift, and the next notice follows.
    /// </summary>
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

    /// <summary>Gives the player some energy for his first visit, and selects the new world for the next run.</summary>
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

namespace Trovano;

/// <summary>
/// Each world of the first ship may have a park: it has no animals, but visitors pay for it. The player builds it and raises its level, and
/// may dress the whole ship in the manner of its world.
/// </summary>
public sealed class ParkManager : Singleton<ParkManager>
{
    public const int unlockShipLevel = 24;
    const int Unbuilt = -1, NoTheme = -1;

    readonly ParkLevel[] plan = ParkPlan.Read().Levels;

    readonly Dictionary<Area, CloudInt> parkLevels = Enum.GetValues<Area>().ToDictionary(
        static area => area, static area => new CloudInt($"park{area}", Unbuilt, PersistenceType.Highest));

    readonly Dictionary<ZooAirshipType, CloudInt> themes = Enum.GetValues<ZooAirshipType>().ToDictionary(
        static type => type, static type => new CloudInt($"{type}_themeOverride", NoTheme, PersistenceType.Latest));

    static ZooAirshipUpgradeControllerBase? Levels(ZooAirshipType type) => ZooAirshipUpgradeManager.Instance.GetUpgradeController(type);

    public bool AreParksUnlocked() => Progress.Reached(unlockShipLevel, npsManager.Instance.NodeCount);

    /// <summary>Called when the progression chain has gone on: its last node brings the parks.</summary>
    public void npsOnActiveNodeUnlocked()
    {
        if (npsManager.Instance.IsAtLevelMax) ZooAirshipManager.Instance.GetAirship<ZooAirshipRegular>()?.npsUnlockParkEnclosure();
    }

    public int GetParkLevel(Area area) => parkLevels.GetValueOrDefault(area)?.Value ?? Unbuilt;

    /// <summary>The level of the park of the world that has this place in the order of the first ship.</summary>
    public int GetParkLevel(int areaIdx) => Levels(ZooAirshipType.REGULAR) is { } levels ? GetParkLevel(levels.ConvertIndexToArea(areaIdx)) : Unbuilt;

    public bool IsBuilt(Area area) => GetParkLevel(area) >= 0;
    public int parkLevelMax => plan.Length - 1;
    public bool CanUpgradePark(Area area) => GetParkLevel(area) < parkLevelMax;

    public int UpgradeParkLevel(Area area)
    {
        if (!parkLevels.TryGetValue(area, out var level)) return Unbuilt;
        level.Value++;
        Cloud.Provider.Storage.Save();
        return level.Value;
    }

    public int GetUpgradeParkCost(Area area) => plan[Math.Min(GetParkLevel(area) + 1, parkLevelMax)].Cost;

    public int GetTicketValue(Area area, bool ignoreCashCow) =>
        IsBuilt(area) ? plan[Math.Min(GetParkLevel(area), parkLevelMax)].Ticket * (ignoreCashCow ? 1 : ZooManager.Instance.TicketRadio) : 0;

    /// <summary>For developers: takes all parks away.</summary>
    public void ResetEnclosures()
    {
        foreach (var level in parkLevels.Values) level.Reset();
    }

    /// <summary>The world whose colours the player has chosen for the ship, as its place in the order of that ship; -1 if he has chosen none.</summary>
    public int GetAirshipThemeOverride(ZooAirshipType type) => themes[type].Value;

    public Area GetAirshipThemeOverrideAsArea(ZooAirshipType type) =>
        GetAirshipThemeOverride(type) is >= 0 and var place && Levels(type) is { } levels ? levels.ConvertIndexToArea(place) : Area.None;

    public void SetAirshipThemeOverride(ZooAirshipType type, Area area)
    {
        if (Levels(type)?.ConvertAreaToIndex(area) is not (>= 0 and var place)) return;
        themes[type].Value = place;
        Cloud.Provider.Storage.Save();
    }

    /// <summary>Gives the ship back the look that it has without a chosen world.</summary>
    public void RemoveAirshipThemeOverride(ZooAirshipType type)
    {
        themes[type].Value = NoTheme;
        Cloud.Provider.Storage.Save();
    }
}

namespace Trovano;

/// <summary>
/// Each world of the first ship may have a park: no animals, but visitors pay for it. The player builds it and lets it grow, and may
/// dress the whole ship in the manner of its world.
/// </summary>
public sealed class ParkManager : Singleton<ParkManager>
{
    public const int unlockShipLevel = 24;
    const int Unbuilt = -1, NoTheme = -1;

    public int parkLevelMax = 4;

    /// <summary>Coins for the next level; the first builds it.</summary>
    public int[] upgradeCosts = [100_000, 200_000, 300_000, 400_000, 500_000];

    /// <summary>What a visitor pays, by the level.</summary>
    public int[] ticketValues = [3, 6, 8, 10, 12];

    readonly Dictionary<Area, CloudInt> parkLevels = Enum.GetValues<Area>().ToDictionary(
        static area => area, static area => new CloudInt($"park{area}", Unbuilt, PersistenceType.Highest));

    readonly Dictionary<ZooAirshipType, CloudInt> themes = Enum.GetValues<ZooAirshipType>().ToDictionary(
        static type => type, static type => new CloudInt($"{type}_themeOverride", NoTheme, PersistenceType.Latest));

    static ZooAirshipUpgradeControllerBase? Levels(ZooAirshipType type) => ZooAirshipUpgradeManager.Instance.GetUpgradeController(type);

    public bool AreParksUnlocked() =>
        npsManager.Instance.IsActive ? npsManager.Instance.IsAtLevelMax : Levels(ZooAirshipType.REGULAR)?.GetAirshipUpgradeLevel() >= unlockShipLevel;

    /// <summary>The last node of the progression chain brings them.</summary>
    public void npsOnActiveNodeUnlocked()
    {
        if (npsManager.Instance.IsAtLevelMax) ZooAirshipManager.Instance.GetAirship<ZooAirshipRegular>()?.npsUnlockParkEnclosure();
    }

    public int GetParkLevel(Area area) => parkLevels.GetValueOrDefault(area)?.Value ?? Unbuilt;

    /// <summary>By the world's place in the order of the first ship.</summary>
    public int GetParkLevel(int areaIdx) => Levels(ZooAirshipType.REGULAR) is { } levels ? GetParkLevel(levels.ConvertIndexToArea(areaIdx)) : Unbuilt;

    public bool IsBuilt(Area area) => GetParkLevel(area) >= 0;
    public bool CanUpgradePark(Area area) => GetParkLevel(area) < parkLevelMax;

    public int UpgradeParkLevel(Area area)
    {
        if (!parkLevels.TryGetValue(area, out var level)) return Unbuilt;
        level.Value++;
        Cloud.Provider.Storage.Save();
        return level.Value;
    }

    public int GetUpgradeParkCost(Area area)
    {
        int next = GetParkLevel(area) + 1;
        if (next < upgradeCosts.Length) return upgradeCosts[next];
        Log.Error("Upgrade level out of bounds");
        return upgradeCosts[^1];
    }

    public int GetTicketValue(Area area, bool ignoreCashCow) =>
        IsBuilt(area) ? ticketValues[Math.Min(GetParkLevel(area), ticketValues.Length - 1)] * (ignoreCashCow ? 1 : ZooManager.Instance.TicketRadio) : 0;

    /// <summary>For developers: no park was ever built.</summary>
    public void ResetEnclosures()
    {
        foreach (var level in parkLevels.Values) level.Reset();
    }

    /// <summary>By the world's place in the order of its ship; -1 leaves the ship as it is.</summary>
    public int GetAirshipThemeOverride(ZooAirshipType type) => themes[type].Value;

    public Area GetAirshipThemeOverrideAsArea(ZooAirshipType type) =>
        GetAirshipThemeOverride(type) is >= 0 and var place && Levels(type) is { } levels ? levels.ConvertIndexToArea(place) : Area.None;

    public void SetAirshipThemeOverride(ZooAirshipType type, Area area)
    {
        if (Levels(type)?.ConvertAreaToIndex(area) is not (>= 0 and var place)) return;
        themes[type].Value = place;
        Cloud.Provider.Storage.Save();
    }
}

namespace Trovano;

/// <summary>
/// Counts the levels of one airship. Its worlds follow each other in the order in which they are unlocked, each with its own levels. The
/// place of the first lesson is in the list too, but has no levels.
/// </summary>
public abstract partial class ZooAirshipUpgradeControllerBase : Component
{
    public ZooAirshipType airshipOwnerType;
    public List<Area> areaUnlockOrder = [];
    public ContentDownloadStatus contentDownloadStatus = ContentDownloadStatus.complete;

    readonly Dictionary<Area, CloudInt> areaUpgradeLevels = [];
    CloudInt? unlocked;
    CloudBool _isOpenUpgradeTimeAnalytic => field ??= new("_isOpenUpgradeTimeAnalytic", false, PersistenceType.Latest);

    /// <summary>True if the days between two levels are reported. Only for players who began with the lesson.</summary>
    public bool IsOpenUpgradeTimeAnalytic
    {
        get => _isOpenUpgradeTimeAnalytic.Value;
        set => _isOpenUpgradeTimeAnalytic.Value = value;
    }

    protected abstract string GetCloudKeyUpgradeLevels();
    protected abstract string GetCloudKeyUnlockedWorld();

    /// <summary>Prepares the saved levels of all worlds. Worlds without a saved value have level 0.</summary>
    public virtual void Initialise()
    {
        areaUpgradeLevels.Clear();
        foreach (var area in areaUnlockOrder)
            if (WorldManager.Instance.GetWorldMetaByArea(area) is null) Log.Error("World Meta is Null");
            else areaUpgradeLevels[area] = new(GetCloudKeyUpgradeLevels() + area, 0, PersistenceType.Highest);
    }

    public CloudInt UnlockedAreaIdx => unlocked ??= new(GetCloudKeyUnlockedWorld(), 0, PersistenceType.Highest);
    public int LastUnlockedAreaIdx => Math.Clamp(UnlockedAreaIdx.Value, 0, Math.Max(AreaCount - 1, 0));
    public int AreaCount => areaUnlockOrder.Count;

    public Area ConvertIndexToArea(int index)
    {
        if (index >= 0 && index < AreaCount) return areaUnlockOrder[index];
        Log.Error($"Area index {index} is out of range");
        return Area.None;
    }

    public int ConvertAreaToIndex(Area area) => areaUnlockOrder.IndexOf(area);
    public bool IsUnlockableArea(Area area) => areaUnlockOrder.Contains(area);
    public virtual bool IsAreaUnlocked(Area area) => ConvertAreaToIndex(area) is >= 0 and var index && index <= LastUnlockedAreaIdx;

    /// <summary>The newest world. Its prices and requirements apply.</summary>
    public WorldMeta? CurrentWorld => AreaCount > 0 ? WorldManager.Instance.GetWorldMetaByArea(areaUnlockOrder[LastUnlockedAreaIdx]) : null;

    public int GetAreaUpgradeLevel(Area area) =>
        areaUpgradeLevels.TryGetValue(area, out var level) ? Math.Clamp(level.Value, 0, Math.Max(GetAreaMaxUpgradeLevel(area), 0)) : 0;

    public int GetAreaUpgradeLevel(int areaIdx) => areaIdx >= 0 && areaIdx < AreaCount ? GetAreaUpgradeLevel(areaUnlockOrder[areaIdx]) : 0;

    public int GetAreaMaxUpgradeLevel(Area area) =>
        IsUnlockableArea(area) && WorldManager.Instance.GetWorldMetaByArea(area) is { } world ? world.shipLevelUpgrades.Length - 1 : 0;

    public void UpdateAreaLevel(int areaIndex, int level)
    {
        if (areaIndex < AreaCount && areaUpgradeLevels.TryGetValue(areaUnlockOrder[areaIndex], out var saved)) saved.Value = level;
    }

    protected void RaiseAreaLevel(Area area) => areaUpgradeLevels[area].Value++;

    // The levels of a world's pens also count towards completing it.

    public int GetAreaEnclosureUpgradeLevel(Area area) => SpeciesOf(area).Sum(static s => ZooManager.Instance.GetGenusUpgradeLevel(s.genusName));
    public int GetAreaEnclosureMaxUpgradeLevel(Area area) => SpeciesOf(area).Sum(static s => ZooManager.Instance.GetGenusMaxUpgradeLevel(s.genusName));
    public int GetAreaTotalUpgradeLevel(Area area) => GetAreaEnclosureUpgradeLevel(area) + GetAreaUpgradeLevel(area);
    public int GetAreaTotalMaxUpgradeLevel(Area area) => GetAreaEnclosureMaxUpgradeLevel(area) + GetAreaMaxUpgradeLevel(area);

    AnimalMeta[] SpeciesOf(Area area) => IsUnlockableArea(area) ? AnimalManager.Instance.SpeciesOf(area) : [];

    // The methods below differ between the airships.

    public virtual void OnGameEnd() { }
    public virtual GenusName[] GetNextAnimalsUnlocked() => GetAnimalsUnlockedAtLevel(GetAirshipUpgradeLevel());
    public virtual void AreaToUnlock(Area area) { }
    public virtual Steps DownloadMissingBundles()
    {
        yield return Waits.NextFrame;
    }
}

namespace Trovano;

/// <summary>The farther ships have three places for missions in each of their worlds. Those of the chosen world are active.</summary>
public abstract class MissionControllerOfWorlds : MissionControllerBase
{
    protected abstract string KeyStart { get; }

    protected Area? SelectedArea => WorldManager.Instance.GetSelectedWorld(airshipOwnerType)?.area;

    public override string GetCloudKey() => SelectedArea is { } area ? KeyOf(area) : "";
    public override string GetCloudKey(int slotIdx) => SelectedArea is { } area ? KeyOf(area, slotIdx) : "";
    string KeyOf(Area area) => $"{KeyStart}_{area}";
    string KeyOf(Area area, int slotIdx) => $"{KeyOf(area)}_{slotIdx}";

    /// <summary>Each world counts its own missions.</summary>
    public override int PaidOnAllItsWorlds =>
        SpeciesBook.WorldsOf(airshipOwnerType).Sum(area => new CloudInt(KeyOf(area) + CountKey, 0, PersistenceType.Highest).Value);

    /// <summary>
    /// Whether missions were ever chosen for this world. One that has gone from the table since leaves its place free,
    /// so it does not count as unfinished.
    /// </summary>
    public override bool HasDrawnMissions(Area area) =>
        Enumerable.Range(0, MaxTrackedMissionCount).Any(i => OstrixPrefs.GetInt(KeyOf(area, i) + "ID", -1) >= 0);

    public override int GetTrackedMissionCountForArea(Area area)
    {
        int count = 0;
        for (int i = 0; i < MaxTrackedMissionCount; i++)
        {
            string key = KeyOf(area, i);
            if (missionPool?.GetById(OstrixPrefs.GetInt(key + "ID", -1)) is not null
                && OstrixPrefs.GetInt(key + "Status", (int)MissionStatus.rewarded) == (int)MissionStatus.active) count++;
        }
        return count;
    }

    public override void OnAreaChanged()
    {
        LoadTrackedMissions();
        TrackRefreshMissions();
    }
}

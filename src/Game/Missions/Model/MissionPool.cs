namespace Trovano;

/// <summary>All missions of an airship, in the order of their table.</summary>
public sealed class MissionPool
{
    public delegate bool MissionFilter(Mission mission);

    readonly List<Mission> missionPool = [], filtered = [];

    public int Count => missionPool.Count;
    public IReadOnlyList<Mission> All => missionPool;

    public void Add(Mission? mission)
    {
        if (mission is not null) missionPool.Add(mission);
    }

    public Mission? GetById(int id) => missionPool.Find(m => m.id == id);

    /// <summary>Returns the same list each time, so use it before the next call.</summary>
    public List<Mission> GetFilteredList(MissionFilter filter)
    {
        filtered.Clear();
        foreach (var mission in missionPool)
            if (filter(mission)) filtered.Add(mission);
        return filtered;
    }
}

namespace Trovano;

public sealed class WorldManager : Singleton<WorldManager>
{
    public List<WorldMeta> WorldList { get; } = [];
    public int WorldCount => WorldList.Count;
    public bool IsOcean => GetSelectedWorld()?.area == Area.ocean;

    public WorldMeta? GetWorldMetaByIdx(int idx) => idx >= 0 && idx < WorldList.Count ? WorldList[idx] : null;
    public WorldMeta? GetWorldMetaByArea(Area area) => WorldList.Find(w => w.area == area);
    public WorldMeta? GetSelectedWorld() => GetSelectedWorld(ZooAirshipManager.Instance.lastAirshipLoaded);
    public WorldMeta? GetSelectedWorld(ZooAirshipType airshipType) => WorldList.FirstOrDefault();
    public WorldMeta? GetWorldToLoad(ZooAirshipType airshipType, ActiveWorldState state) => GetSelectedWorld(airshipType);
    public void SetSelectedWorld(ZooAirshipType airshipType, WorldMeta world) { }
    public bool IsFullyUpgraded(Area area) => false;
}

namespace Trovano;

/// <summary>Lays the track ahead of the rider and takes it up behind.</summary>
[Order(-30)]
public sealed class LevelSpawner : Singleton<LevelSpawner>
{
    public WorldDef? currentWorld;
    public List<CloudInt> bestDistances { get; } =
        [.. Enum.GetValues<Area>().Where(a => a != Area.None).Select(a => new CloudInt("bestDistance" + a, 0, PersistenceType.Highest))];

    public Steps LoadWorld(ZooAirshipType airshipType, ActiveWorldState activeWorldState, bool retry) { yield break; }
    public void PackUpWorld(bool retry) { }
    public void ForceTransitionForTutorial(int zone) { }
    public int GetNextUnlockCost() => 0;
    public int GetNextUnlockCost(ShipLevelUpgrade? upgrade, Area area) => upgrade?.cost ?? 0;
    public ZoneDef? GetZoneDefAtDepth(float depth) => null;
    public int TotalMissionCount => 0;
}

namespace Trovano;

/// <summary>The missions of one airship.</summary>
public class MissionControllerBase(ZooAirshipType owner)
{
    public ZooAirshipType airshipOwnerType => owner;
    public List<MissionProgress> trackedMissions { get; } = [];
    public MissionProgress? TrackedBossMission => null;
    public int missionCount => 0;
    public int difficultyMin => 0;
    public int difficultyMax => 0;
    public int MissionsSinceWorldUnlock => 0;

    public int GetTrackedMissionCountForArea(Area area) => 0;

    /// <summary>Without missions nobody can fulfil any, so levels of the airship ask for none of them.</summary>
    public float GetABTestMissionRequirementMultiplier() => 0;

    public void OnAreaChanged() { }
    public void LoadTrackedMissions() { }
    public void TrackRefreshMissions() { }
    public void RewardCompletedMissions() { }
}

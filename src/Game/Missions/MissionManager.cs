namespace Trovano;

/// <summary>Keeps the missions of all airships.</summary>
public sealed class MissionManager : Singleton<MissionManager>
{
    readonly MissionControllerBase[] controllers = [new(ZooAirshipType.REGULAR), new(ZooAirshipType.SPACE), new(ZooAirshipType.OCEAN)];

    /// <summary>Seconds until a new mission comes, unless the publisher says otherwise.</summary>
    public int missionCooldown = 900;

    public int TimeTillNextMission => 0;

    public MissionControllerBase GetMissionController(ZooAirshipType type) => controllers[(int)type];
    public MissionControllerBase GetActiveMissionController() => GetMissionController(ZooAirshipManager.Instance.lastAirshipLoaded);
    public IReadOnlyList<MissionControllerBase> GetMissionControllers() => controllers;
    public int GetRawMissionValue(int difficulty) => 0;
    public MissionProgress? TryTrackingMission(int missionId) => null;
    public bool RewardMission(int slotIdx, bool resolveRewards) => false;

    public void Initialise() { }
    public void InitialiseBackwardsCompatibility() { }
    public void StartRun() { }
    public void EndRun() { }
    public void ResetStreakMissions() { }
    public void AddMissionProgress(MissionTask task, float progress) { }
}

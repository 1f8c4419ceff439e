namespace Trovano;

/// <summary>The first airship's missions come one after another, and from time to time a boss is among them, whichever way leads through the game.</summary>
public abstract class MissionControllerOfFirstShip : MissionControllerBase
{
    CloudInt? sinceThrowback;

    /// <summary>Chosen from the newest world since the last one from an older world.</summary>
    public CloudInt missionsSinceThrowback => sinceThrowback ??= new("missionsSinceThrowback", 0, PersistenceType.HighestAndLatest);

    public override string GetCloudKey() => "mission";
    public override string GetCloudKey(int slotIdx) => $"mission{slotIdx}";
    public override float GetABTestMissionRequirementMultiplier() => MissionTrial.RequirementMultiplier;

    public override void Initialise(ZooAirshipType controllerType, string? missionFile)
    {
        base.Initialise(controllerType, missionFile);
        foreach (var boss in BossMissionManager.Instance.bossMissions)
        {
            if (boss.mission is null) break;
            missionPool?.Add(boss.mission);
        }
    }

    /// <summary>Two places may have become free while the player was away.</summary>
    public override void LoadTrackedMissions()
    {
        base.LoadTrackedMissions();
        TrackRefreshMissions();
    }

    public override Mission? GetNextBossMission()
    {
        var bosses = BossMissionManager.Instance;
        return TrackedBossMission is null && bosses.MissionsTillNextBossMission() == 0 && bosses.ChooseRandomBossMission() is >= 0 and var id ? missionPool?.GetById(id) : null;
    }
}

namespace Trovano;

/// <summary>
/// The rules that the first airship has with and without the progression chain: missions come one after another, and
/// from time to time a boss is among them.
/// </summary>
public abstract class MissionControllerOfFirstShip : MissionControllerBase
{
    protected const int HardestOnly = 2;

    /// <summary>
    /// After this many missions in the newest world, one from an older world comes now and then. After very
    /// many, it may come from any world.
    /// </summary>
    protected const int Many = 40, VeryMany = 90;

    CloudInt? sinceThrowback;

    /// <summary>How many missions have come from the newest world since the last one from an older world.</summary>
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

    public override Mission? GetNextBossMission()
    {
        var bosses = BossMissionManager.Instance;
        return TrackedBossMission is null && bosses.MissionsTillNextBossMission() == 0 && bosses.ChooseRandomBossMission() is >= 0 and var id
            ? missionPool?.GetById(id) : null;
    }

    protected bool IsLikeATracked(Mission mission) =>
        trackedMissions.Exists(slot => !slot.IsComplete && slot.missionInstance!.missionStructure == mission.missionStructure);

    protected static int GetMissionsSinceAreaUnlocked(Area area)
    {
        int count = area == Area.None ? 0 : LevelSpawner.Instance.missionsInWorld[(int)area].Value;
        if (count < 0) Log.Error("Negative Mission Count");
        return Math.Max(count, 0);
    }

    /// <summary>
    /// Depends on how far the player has ridden in this world, how many missions he has done there, and how
    /// many of its animals he has tamed.
    /// </summary>
    protected static (int Least, int Most) DifficultyIn(Area area, int done)
    {
        const int metresAPoint = 700, sharePoints = 5;
        int score = LevelSpawner.Instance.bestDistances[(int)area].Value / metresAPoint
            + done / (area <= Area.Savannah ? 10 : 20)
            + (int)MathF.Floor(sharePoints * ZooManager.Instance.RatioOfAnimalsTamed(area));
        return (score < 7 ? 0 : score < 13 ? 1 : 2, score < 5 ? 0 : score < 10 ? 1 : 2);
    }
}

namespace Trovano;

// Chooses the next mission.
public sealed partial class MissionControllerRegular
{
    int missionArea;

    public override Mission? GetRandomMission()
    {
        if (missionPool is null) return null;
        if (GetNextBossMission() is { } boss) return boss;
        UpdateMissionDifficulty();
        missionArea = GetMissionArea();
        return PickNew(missionPool.GetFilteredList(IsCandidate));
    }

    /// <summary>Bosses are chosen by a rule of their own, so they are never drawn here.</summary>
    bool IsCandidate(Mission mission) => !mission.isBossMission && !FeatureDifferencesManager.Instance.IsIgnoreMissions(mission)
        && !IsLikeATracked(mission) && SuitsTheWorld(mission) && MissionRules.AreStarsThere(mission)
        && Airship is { } airship && MissionRules.Allow(mission, airship, out _) && MissionRules.AreAnimalsInReach(mission, airship);

    bool SuitsTheWorld(Mission mission)
    {
        if ((int)mission.areaReq != missionArea) return false;
        if (Airship is not { } airship) return true;
        return missionArea == airship.LastUnlockedAreaIdx
            ? mission.difficulty >= difficultyMin && mission.difficulty <= difficultyMax
            : mission.difficulty == HardestOnly;
    }

    public override bool VerifyTrackedMission(Mission mission, out bool isComplete)
    {
        isComplete = false;
        return mission.isBossMission || Airship is { } airship && MissionRules.Allow(mission, airship, out isComplete);
    }

    /// <summary>Missions are easy on the first days. After that it depends on the newest world.</summary>
    public void UpdateMissionDifficulty()
    {
        int days = EventTimer.Instance.GetDaysSinceFirstAppStart();
        if (days <= 3) (difficultyMin, difficultyMax) = (0, days < 1 ? 0 : 1);
        else if (Airship is { } airship) (difficultyMin, difficultyMax) = DifficultyIn((Area)airship.LastUnlockedAreaIdx, MissionsSinceWorldUnlock);
    }

    /// <summary>Usually the newest world, and from time to time an older one. Worlds are numbered in the order in which they open.</summary>
    int GetMissionArea()
    {
        if (Airship is not { } airship) return -1;
        int newest = airship.LastUnlockedAreaIdx, done = MissionsSinceWorldUnlock;
        if (newest <= 0) return newest;
        if (done > VeryMany) return ThrowBack(newest + 1);
        if (done > Many && (newest == 2 && missionsSinceThrowback.Value > 4 || newest > 2 && missionsSinceThrowback.Value > 3) && World.Dice.Range(0, 3) == 1)
            return ThrowBack(newest);
        missionsSinceThrowback.Value++;
        return newest;
    }

    int ThrowBack(int below)
    {
        missionsSinceThrowback.Value = 0;
        return World.Dice.Range(1, below);
    }
}

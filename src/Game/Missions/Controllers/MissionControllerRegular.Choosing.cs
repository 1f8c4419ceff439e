namespace Trovano;

// Which mission comes next.
public sealed partial class MissionControllerRegular
{
    const int HardestOnly = 2;

    int missionArea;

    public override Mission? GetRandomMission()
    {
        if (missionPool is null) return null;
        if (GetNextBossMission() is { } boss) return boss;
        UpdateMissionDifficulty();
        missionArea = GetMissionArea();
        return PickNew(missionPool.GetFilteredList(IsCandidate));
    }

    /// <summary>Bosses have a rule of their own, so chance never draws one early.</summary>
    bool IsCandidate(Mission mission) => !mission.isBossMission && !IsLikeATracked(mission) && SuitsTheWorld(mission)
        && Airship is { } airship && MissionRules.Allow(mission, airship, out _) && MissionRules.AreAnimalsInReach(mission, airship);

    bool IsLikeATracked(Mission mission) =>
        trackedMissions.Exists(slot => !slot.IsComplete && slot.missionInstance!.missionStructure == mission.missionStructure);

    bool SuitsTheWorld(Mission mission)
    {
        if ((int)mission.areaReq != missionArea) return false;
        if (Airship is not { } airship) return true;
        return missionArea == airship.LastUnlockedAreaIdx ? mission.difficulty >= difficultyMin && mission.difficulty <= difficultyMax : mission.difficulty == HardestOnly;
    }

    public override bool VerifyTrackedMission(Mission mission, out bool isComplete)
    {
        isComplete = false;
        return mission.isBossMission || Airship is { } airship && MissionRules.Allow(mission, airship, out isComplete);
    }

    /// <summary>Easy at first; after that by how far the player rides, how many missions he has done, and how full his zoo is.</summary>
    public void UpdateMissionDifficulty()
    {
        const int metresAPoint = 700, sharePoints = 5;
        int days = EventTimer.Instance.GetDaysSinceFirstAppStart();
        if (days <= 3)
        {
            SetDifficulty(0, days < 1 ? 0 : 1);
            return;
        }
        if (Airship is not { } airship) return;
        int newest = airship.LastUnlockedAreaIdx;
        int score = LevelSpawner.Instance.bestDistances[newest].Value / metresAPoint
            + MissionsSinceWorldUnlock / (newest <= 1 ? 10 : 20)
            + (int)MathF.Floor(sharePoints * ZooManager.Instance.RatioOfAnimalsTamed((Area)newest));
        SetDifficulty(score < 7 ? 0 : score < 13 ? 1 : 2, score < 5 ? 0 : score < 10 ? 1 : 2);
    }

    void SetDifficulty(int least, int most) => (difficultyMin, difficultyMax) = (least, most);

    /// <summary>The newest world, and from time to time an older one. Worlds are numbered in the order in which they open.</summary>
    int GetMissionArea()
    {
        const int many = 40, verymany = 90;
        if (Airship is not { } airship) return -1;
        int newest = airship.LastUnlockedAreaIdx, done = MissionsSinceWorldUnlock;
        if (newest <= 0) return newest;
        if (done > verymany) return ThrowBack(newest + 1);
        if (done > many && (newest == 2 && missionsSinceThrowback.Value > 4 || newest > 2 && missionsSinceThrowback.Value > 3) && World.Dice.Range(0, 3) == 1)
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

namespace Trovano;

/// <summary>Knows all challenges, and which three belong to today: an easy one, a medium one and a hard one.</summary>
public sealed partial class DailyMissionDataController
{
    const int Difficulties = 3;
    const string key = "dailyChallange";
    internal const string Challenges = "Ostrix/Config/DailyMissionConfig", Coins = "Ostrix/Config/DailyMissionValue";

    /// <summary>Whether the player gets messages about partial progress. For metres and minutes they would never stop.</summary>
    static bool TellsProgress(DailyMissionType type) => type is not (DailyMissionType.RunDistance or DailyMissionType.RunTotalTime);

    public readonly List<DailyMissionData> missionConfigDatas = [];
    readonly List<DailyMissionData>[] missionPoolsByDifficulty = [[], [], []];
    readonly CloudString[] currentMissionIDs =
        [
            .. Enumerable.Range(0, Difficulties)
                .Select(static difficulty => new CloudString($"{CloudKeyConstants.DAILY_MISSION_ID}_{difficulty}_{key}", PersistenceType.Latest))
        ];
    readonly CloudInt adCount = new(CloudKeyConstants.DAILY_MISSION_ADCOUNT, PersistenceType.Latest);
    readonly CloudBool extraRewardClaimed = new(CloudKeyConstants.DAILY_MISSION_EXTRA_CLAIMED, false, PersistenceType.Latest);

    /// <summary>For each level of the airship: the coins for the three difficulties, and the extra coins for doing all three.</summary>
    readonly Dictionary<int, int[]> missionValueDic = [];
    readonly List<DailyMissionData> activeMissionList = [];

    /// <summary>For developers who want to see a certain kind of challenge.</summary>
    public DailyMissionType? forcedMissionType;

    /// <summary>How many films have replaced challenges today.</summary>
    public int AdCount { get => adCount.Value; set => adCount.Value = value; }
    public bool IsExtraRewardClaimed { get => extraRewardClaimed.Value; set => extraRewardClaimed.Value = value; }

    public void InitConfig()
    {
        missionConfigDatas.AddRange(ConfigTable.Rows(Challenges).Select(DailyMissionData.Create).OfType<DailyMissionData>());
        foreach (var challenge in missionConfigDatas) missionPoolsByDifficulty[challenge.difficulty].Add(challenge);
        foreach (var row in ConfigTable.Rows<DailyMissionValue>(Coins)) missionValueDic.TryAdd(row.ShipLevel, [.. row.Coin, row.AdditionCoin]);
    }

    public int GetMissionReward(int shipLevel, int difficulty) => missionValueDic.GetValueOrDefault(shipLevel)?.ElementAtOrDefault(difficulty) ?? 0;
    public int GetMissionAdditionReward(int shipLevel) => GetMissionReward(shipLevel, Difficulties);

    /// <summary>
    /// Today's challenges, the easiest first. Missing ones are chosen now and stay for the day. There are none before the end of the
    /// lesson, because what the player did in it would be forgotten.
    /// </summary>
    public List<DailyMissionData> GetUnselectedMissions()
    {
        activeMissionList.Clear();
        if (!TutorialController.Instance.IsComplete) return [];
        for (int difficulty = 0; difficulty < Difficulties; difficulty++)
            if (GetUnselectedMission(difficulty) is { } challenge) activeMissionList.Add(challenge);
        Cloud.Provider.Storage.Save();
        return [.. activeMissionList];
    }

    public DailyMissionData? GetUnselectedMission(int difficulty)
    {
        if ((uint)difficulty >= Difficulties) return null;
        string chosen = currentMissionIDs[difficulty].Value;
        return missionPoolsByDifficulty[difficulty].Find(c => chosen != "" && c.missionId == chosen) ?? Choose(difficulty, without: "");
    }

    /// <summary>Replaces a challenge for the rest of the day. Null if there is no other. The old one does not come back today.</summary>
    public DailyMissionData? RefreshMissionOfDifficulty(int difficulty, string oldMissionId)
    {
        if ((uint)difficulty >= Difficulties || Choose(difficulty, oldMissionId) is not { } other) return null;
        int place = activeMissionList.FindIndex(c => c.missionId == oldMissionId);
        if (place >= 0) activeMissionList[place] = other;
        Cloud.Provider.Storage.Save();
        return other;
    }

    DailyMissionData? Choose(int difficulty, string without)
    {
        var candidates = missionPoolsByDifficulty[difficulty].FindAll(c =>
        {
            // Checked again each time, because a feature may have opened or closed since the morning.
            c.UnableSelect = ChallengeRules.IsPointless(c);
            return !c.IsAlreadySelect && !c.UnableSelect && c.missionId != without;
        });
        if (candidates.Count == 0) return null;
        if (candidates.FindAll(c => !IsOfToday(c.missionType, difficulty)) is { Count: > 0 } ofOtherKinds) candidates = ofOtherKinds;
        var chosen = PickMission(candidates);
        chosen.IsAlreadySelect = true;
        currentMissionIDs[difficulty].Value = chosen.missionId;
        return chosen;
    }

    /// <summary>Whether another of today's challenges asks for the same thing. That would make the day monotonous.</summary>
    bool IsOfToday(DailyMissionType type, int besides)
    {
        for (int difficulty = 0; difficulty < Difficulties; difficulty++)
        {
            string chosen = currentMissionIDs[difficulty].Value;
            if (difficulty != besides && missionPoolsByDifficulty[difficulty].Exists(c => c.missionId == chosen && c.missionType == type)) return true;
        }
        return false;
    }

    DailyMissionData PickMission(List<DailyMissionData> available)
    {
        if (forcedMissionType is not { } wanted) return World.Dice.Pick(available);
        if (available.Find(c => c.missionType == wanted) is { } forced)
        {
            Log.Info($"[DailyMission] 强制选中 {forced.missionId}");
            return forced;
        }
        Log.Warning($"[DailyMission] {wanted} 不在候选池里，回退随机");
        return World.Dice.Pick(available);
    }

    /// <summary>The target of the first challenge of this type; -1 if there is none.</summary>
    public float GetMissionTargetByType(DailyMissionType type)
    {
        foreach (var challenge in missionConfigDatas)
            if (challenge.missionType == type) return challenge.missionTarget;
        return -1;
    }

    public void SetNewDay()
    {
        if (missionConfigDatas.Count == 0) return;
        AdCount = 0;
        foreach (var challenge in missionConfigDatas) challenge.ResetData();
        foreach (var chosen in currentMissionIDs) chosen.Value = "";
        IsExtraRewardClaimed = false;
        activeMissionList.Clear();
        Cloud.Provider.Storage.Save();
    }
}

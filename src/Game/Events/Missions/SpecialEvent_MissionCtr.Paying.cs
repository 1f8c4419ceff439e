namespace Trovano;

// What the festival's missions pay.
public sealed partial class SpecialEvent_MissionCtr
{
    CloudDailyRecord films = null!;

    /// <summary>Gives the rewards of a mission. Its mark, the tokens and all else go into one save.</summary>
    public void Take(EventMissionStatusData mission, int times = 1)
    {
        if (!mission.CanBeTaken) return;
        Pay(mission, static (source, rewards) => RewardManager.Instance.HandleRewards(source, rewards, null), times);
        Cloud.Provider.Storage.Save();
        OstrixEventManager.Instance.PostNotify(OstrixEventKey.REFRESH_SPECIAL_EVENT_MISSION_GET_STATE);
    }

    /// <summary>Takes the rewards of a mission and gives them. Tokens go straight to the festival.</summary>
    void Pay(EventMissionStatusData mission, Action<string, List<RewardInfo>> give, int times = 1)
    {
        List<RewardInfo> rewards = mission.Take(), others = rewards.FindAll(static reward => reward.Type != RewardType.SpeicalPresent);
        specialEvent.EarnTokens(TokensIn(rewards) * times);
        for (int i = 0; i < times && others.Count > 0; i++) give(Source, others);
    }

    static int TokensIn(List<RewardInfo> rewards) =>
        rewards.Where(static reward => reward.Type == RewardType.SpeicalPresent).Sum(static reward => reward.RewardCount);

    /// <summary>
    /// A new day replaces the missions, but takes nothing that was earned. Hats and the like are shown when the
    /// player is greeted the next time.
    /// </summary>
    void PayUnfetched()
    {
        foreach (var mission in missions)
            if (mission.CanBeTaken && mission.missionData!.typeData?.calculationType != EventMissionCalculationType.Cumulative)
                Pay(mission, static (source, rewards) => RewardManager.Instance.Owe(source, rewards));
    }

    // Films either bring the day's missions once more, or double a reward.

    public bool CanWatchForMore => films[0] == 0 && Daily.Any() && Daily.All(static mission => mission.rewarded);

    IEnumerable<EventMissionStatusData> Daily =>
        missions.Where(static mission => mission.missionData!.typeData?.calculationType != EventMissionCalculationType.Cumulative);

    public void WatchForMore(Action then) => Watch("add_event_mission", () =>
    {
        films[0]++;
        BeginAnew();
        Cloud.Provider.Storage.Save();
        then();
    });

    public void WatchForDouble(EventMissionStatusData mission) => Watch("SpecialEventMissionGetRewardVideo", () => Take(mission, times: 2));

    /// <summary>Missions that count films don't count these.</summary>
    static void Watch(string placement, Action gift)
    {
        AdManager.Instance.WatchADMission = false;
        AdManager.Instance.GiveForVideo(placement, gift);
    }

    // What the player still gets when the festival ends.

    public int TokensUnfetched => missions.Where(static mission => mission.CanBeTaken).Sum(static mission => TokensIn(mission.missionData!.rewards));

    public IEnumerable<string> Unfetched() => missions.Where(static mission => mission.CanBeTaken)
        .SelectMany(static mission => mission.Rewards)
        .Where(static reward => reward.Type != RewardType.SpeicalPresent).Select(static reward => reward.RewardId);

    public void CountAsPaid()
    {
        foreach (var mission in missions)
            if (mission.IsDone) mission.rewarded = true;
    }
}

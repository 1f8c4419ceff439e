using static Trovano.MediumEventsType;

namespace Trovano;

/// <summary>One goal of a challenge, and how far the player has come. Another challenge begins at 0 with the same goal.</summary>
sealed class MediumEventsData
{
    readonly MediumEventsRow row;
    readonly List<RewardInfo> rewardMainInfos, rewardRpInfos;
    readonly CloudInt curProgress;
    readonly int wanted;

    /// <summary>Some goals grow with the zoo. From the first step on they stay as they were, or one that is reached would not be by tomorrow.</summary>
    readonly CloudInt agreed;

    readonly CloudBool hasReward;

    /// <summary>What was paid, which may be another thing than the same goal would bring now.</summary>
    readonly CloudString saveRewardList;

    /// <param name="place">Its place in the publisher's list, from 1 on; reports name it so.</param>
    public MediumEventsData(OnlineMediumEventsData.Goal goal, MediumEventsRow row, string window, int place)
    {
        this.row = row;
        (wanted, StatisticsId, rewardMainInfos, rewardRpInfos) = (goal.Target, $"mission_{place}_complete", goal.Main, goal.InTheirPlace);
        string key = $"{window}_{goal.Id.Replace('&', '_')}_MediumEventsData_";
        (hasReward, curProgress, agreed) = (new(key + "hasReward", false, PersistenceType.Highest), new(key + "progress", 0, PersistenceType.HighestAndLatest), new(key + "target", 0, PersistenceType.Latest));
        saveRewardList = new(key + "saveRewardList", PersistenceType.Latest);
    }

    public string StatisticsId { get; }
    public int FinalProgress => agreed.Value > 0 ? agreed.Value : wanted;
    public int CurProgress => curProgress.Value;
    public MediumEventsType EventsType => row.Type;
    public string Title => Texts.Format(row.Title, $"{FinalProgress:N0}");
    public string Desc => Texts.Format(row.About, $"{FinalProgress:N0}");

    public bool IsComplete => CurProgress >= FinalProgress;
    public bool HasRewarded => hasReward.Value;
    public bool CanBeTaken => IsComplete && !HasRewarded;

    /// <summary>The rest of its rewards is paid once all the same.</summary>
    public bool HasPartnerCode => rewardMainInfos.Exists(static reward => reward.Type == RewardType.Code);

    /// <summary>False when there is too little left of what it counts, because the player has nearly everything.</summary>
    public bool CanBeReached => FinalProgress - CurProgress <= row.Type switch
    {
        None or Iap => 0,
        Tame => ChallengeRules.AnimalsToTame,
        Breed => ChallengeRules.BabiesToBreed,
        Video when !AdManager.HasFilms => 0,
        _ => int.MaxValue,
    };

    /// <summary>What was paid, or what would be paid now.</summary>
    public IEnumerable<RewardInfo> Rewards
    {
        get
        {
            if (saveRewardList.Value == "") return rewardMainInfos.SelectMany(reward => IsUseless(reward) ? rewardRpInfos : [reward]);
            // Of the same goods there may be an amount of its own and one that replaces something.
            List<RewardInfo> left = [.. rewardMainInfos, .. rewardMainInfos.SelectMany(_ => rewardRpInfos)], paid = [];
            foreach (string goods in saveRewardList.Value.Split('|'))
            {
                if (left.Find(reward => reward.GoodsId == goods) is not { } reward) continue;
                paid.Add(reward);
                left.Remove(reward);
            }
            return paid;
        }
    }

    static bool IsUseless(RewardInfo reward) => reward.Type is RewardType.Animal or RewardType.Hat or RewardType.Decoration ? reward.IsOwn() : reward.IsMaxLevel();

    /// <summary>False if nothing has changed.</summary>
    public bool UpdateEventProgress(int value)
    {
        int left = FinalProgress - CurProgress;
        if (value < 1 || left < 1) return false;
        agreed.Value = FinalProgress;
        curProgress.Value += Math.Min(value, left);
        return true;
    }

    /// <summary>It is marked as paid; whoever calls this gives the rewards in the same frame.</summary>
    public List<RewardInfo> Take()
    {
        List<RewardInfo> rewards = [.. Rewards];
        saveRewardList.Value = string.Join('|', rewards.Select(static reward => reward.GoodsId));
        hasReward.Value = true;
        return rewards;
    }
}

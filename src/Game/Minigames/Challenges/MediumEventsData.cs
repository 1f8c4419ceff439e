using static Trovano.MediumEventsType;

namespace Trovano;

/// <summary>One goal of a challenge, and the player's progress. The same goal begins at 0 in the next challenge.</summary>
sealed class MediumEventsData
{
    readonly MediumEventsRow row;
    readonly List<RewardInfo> rewardMainInfos, rewardRpInfos;
    readonly CloudInt curProgress;
    readonly int wanted;

    /// <summary>
    /// What has to be reached. Some goals grow with the zoo, so the number is saved at the first step: otherwise a goal that is reached today could
    /// be out of reach tomorrow.
    /// </summary>
    readonly CloudInt agreed;

    readonly CloudBool hasReward;

    /// <summary>The rewards that were paid. The same goal may bring other things by now.</summary>
    readonly CloudString saveRewardList;

    /// <param name="place">The goal's place in the publisher's list, counted from 1. Reports use it as the goal's name.</param>
    public MediumEventsData(OnlineMediumEventsData.Goal goal, MediumEventsRow row, string window, int place)
    {
        this.row = row;
        (wanted, StatisticsId, rewardMainInfos, rewardRpInfos) = (goal.Target, $"mission_{place}_complete", goal.Main, goal.InTheirPlace);
        string key = $"{window}_{goal.Id.Replace('&', '_')}_MediumEventsData_";
        (hasReward, curProgress, agreed) = (new(key + "hasReward", false, PersistenceType.Highest),
            new(key + "progress", 0, PersistenceType.HighestAndLatest), new(key + "target", 0, PersistenceType.Latest));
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

    /// <summary>True if one of the rewards is a code for a partner's game. The others are paid once, as usual.</summary>
    public bool HasPartnerCode => rewardMainInfos.Exists(static reward => reward.Type == RewardType.Code);

    /// <summary>False when the player can't reach the goal any more, because he already has nearly everything that it counts.</summary>
    public bool CanBeReached => FinalProgress - CurProgress <= row.Type switch
    {
        None or Iap => 0,
        Tame => ChallengeRules.AnimalsToTame,
        Breed => ChallengeRules.BabiesToBreed,
        Video when !AdManager.HasFilms => 0,
        _ => int.MaxValue,
    };

    /// <summary>The rewards that were paid, or that would be paid now.</summary>
    public IEnumerable<RewardInfo> Rewards
    {
        get
        {
            if (saveRewardList.Value == "") return rewardMainInfos.SelectMany(reward => IsUseless(reward) ? rewardRpInfos : [reward]);
            // The same goods may be in the list twice, as a reward of their own and in place of another one.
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

    static bool IsUseless(RewardInfo reward) =>
        reward.Type is RewardType.Animal or RewardType.Hat or RewardType.Decoration ? reward.IsOwn() : reward.IsMaxLevel();

    /// <summary>False if nothing has changed.</summary>
    public bool UpdateEventProgress(int value)
    {
        int left = FinalProgress - CurProgress;
        if (value < 1 || left < 1) return false;
        agreed.Value = FinalProgress;
        curProgress.Value += Math.Min(value, left);
        return true;
    }

    /// <summary>Marks the goal as paid and returns its rewards. The caller has to give them in the same frame.</summary>
    public List<RewardInfo> Take()
    {
        List<RewardInfo> rewards = [.. Rewards];
        saveRewardList.Value = string.Join('|', rewards.Select(static reward => reward.GoodsId));
        hasReward.Value = true;
        return rewards;
    }
}

namespace Trovano;

// Finds rewards by the name of their group or their row in the tables.
public sealed partial class RewardManager
{
    /// <summary>
    /// The ids of each group's rewards. The rewards themselves are not kept, because the first one that the
    /// player lacks may be another each time.
    /// </summary>
    readonly Dictionary<string, List<string>> _rewardInfoGroupDict = [];
    List<RewardData> _rewardDatas = [];
    List<RewardGroupData> _rewardGroupsConfig = [];

    public IReadOnlyList<RewardData> rewardDatas => _rewardDatas;
    public IReadOnlyList<RewardGroupData> rewardGroupsConfig => _rewardGroupsConfig;

    public override void OnCreate()
    {
        RewardButtons.Add();
        _rewardDatas = RewardData.LoadRewardData();
        _rewardGroupsConfig = RewardGroupData.LoadRewardGroupData();
        foreach (var row in _rewardDatas)
        {
            Group(row.groupName).Add(row.reward);
            if (row.parentGroupName != row.groupName) Group(row.parentGroupName).Add(row.reward);
        }
    }

    List<string> Group(string name)
    {
        if (!_rewardInfoGroupDict.TryGetValue(name, out var group)) _rewardInfoGroupDict[name] = group = [];
        return group;
    }

    /// <summary>Each id may be a group, a row of the table, or a reward.</summary>
    public List<RewardInfo> GetRewards(params string[] ids)
    {
        var rewards = new List<RewardInfo>();
        foreach (string id in ids)
        {
            if (id == "") continue;
            if (_rewardInfoGroupDict.TryGetValue(id, out var group))
            {
                rewards.AddRange(group.Select(GetReward).OfType<RewardInfo>());
                continue;
            }
            rewards.AddRange(_rewardDatas.Where(row => row.id == id).Select(static row => row.rewardInfo));
            if (GetReward(id) is { } reward) rewards.Add(reward);
        }
        return rewards;
    }

    public string GetRewardDesc(string id) => _rewardGroupsConfig.Find(g => g.groupName == id) is { } group
        ? Texts.Get(group.titleKey)
        : GetReward(id)?.GetRewardsDesc(false) ?? "";

    /// <summary>Random rewards have no name of their own, but the table has one for them.</summary>
    public string Describe(RewardInfo reward) =>
        _rewardGroupsConfig.Exists(g => g.groupName == reward.GoodsId) ? GetRewardDesc(reward.GoodsId) : reward.GetRewardsDesc(false);

    /// <summary>Adds a group of rewards. Festivals bring their own.</summary>
    public void RegisterRewardGroup(string name, string iconPath, List<string>? rewards, string titleKey, bool hasRegion)
    {
        if (name == "" || iconPath == "" || rewards is not { Count: > 0 }) return;
        _rewardGroupsConfig.RemoveAll(g => g.groupName == name);
        _rewardGroupsConfig.Add(new() { groupName = name, titleKey = titleKey, iconPath = iconPath, hasRegion = hasRegion });
        Group(name).AddRange(rewards);
    }

    public bool IsRewardsLocked(params string[] ids) => GetRewards(ids) is var rewards && (rewards.Count == 0 || rewards.Exists(static r => r.IsLocked()));
}

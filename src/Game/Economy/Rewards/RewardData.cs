namespace Trovano;

/// <summary>A row of the table of rewards: something that exchange shops sell, with its price.</summary>
public sealed class RewardData
{
    const string Table = "Ostrix/Config/RewardConfig";

    public string id = "", groupName = "", parentGroupName = "";
    public int cost;
    internal string reward = "";

    /// <summary>If the row names several rewards, this is the first that the player lacks now.</summary>
    public RewardInfo rewardInfo => RewardManager.Instance.GetReward(reward)!;

    public string title => rewardInfo.GetRewardsDesc(false);
    public bool IsOwn => rewardInfo.IsOwn();
    public bool IsLock => rewardInfo.IsLocked();
    public bool HasAnimal => rewardInfo.Type == RewardType.Animal;

    public string GetLockedInfo() => title;
    public Sprite? GetIcon() => rewardInfo.GetIcon();
    public void DoReward() => rewardInfo.Handle(RewardInfo.EXCHANGE, true, null);

    public static List<RewardData> LoadRewardData() => [.. ConfigTable.Rows(Table).Select(Create).OfType<RewardData>()];

    /// <summary>Null for a row without a reward.</summary>
    public static RewardData? Create(string line)
    {
        var row = new RewardData();
        return row.Init(line) ? row : null;
    }

    [ContentCheck(Table + ".csv")]
    static void Check(string path)
    {
        var rows = Content.Lines<Row>(path);
        Content.RequireOnce(rows, static row => row.Id);
        foreach (var row in rows) RewardChecks.Require(row.Reward, row);
    }

    sealed record Row(string Id, string Reward, string Group, [Large] int Cost = 0);

    public bool Init(string line)
    {
        if (Content.Row<Row>(line) is not { } row || RewardManager.Instance.GetReward(row.Reward) is null) return false;
        (id, groupName, cost, reward) = (row.Id, row.Group, row.Cost, row.Reward);
        parentGroupName = string.Concat(groupName.Where(static letter => !char.IsAsciiDigit(letter)));
        return true;
    }
}

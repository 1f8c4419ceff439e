namespace Trovano;

/// <summary>What the game itself adds to the server's calendar.</summary>
public sealed class CheckInPlan
{
    internal const string File = "Offers/Calendar";

    [Filled] public required string DailyReplaceReward;
    [Filled] public required DailyCheckInTotalRewardData[] TotalRewardConfigs;

    [ContentCheck(File + ".json")]
    static void Check(string path)
    {
        var plan = Content.Read<CheckInPlan>(path);
        RewardChecks.Require(plan.DailyReplaceReward, plan);
        Content.RequireOnce(plan.TotalRewardConfigs, static milestone => $"{milestone.Days}");
        foreach (var milestone in plan.TotalRewardConfigs)
            foreach (string reward in (string[])[milestone.RewardItem, milestone.ReplaceRewardItem]) RewardChecks.Require(reward, milestone);
    }
}

/// <summary>Waits for whoever has come on so many days.</summary>
public sealed class DailyCheckInTotalRewardData
{
    [Between(1, 366)] public required int Days;
    [Filled] public required string RewardItem;

    /// <summary>For those who have the other already.</summary>
    [Filled] public required string ReplaceRewardItem;

    /// <summary>Without a day between them.</summary>
    public bool Consecutive;
}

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

/// <summary>A gift for players who have come on this many days.</summary>
public sealed class DailyCheckInTotalRewardData
{
    [Between(1, 366)] public required int Days;
    [Filled] public required string RewardItem;

    /// <summary>The gift for players who own the other one already.</summary>
    [Filled] public required string ReplaceRewardItem;

    /// <summary>True if the days must follow each other without a gap.</summary>
    public bool Consecutive;
}

using System.Text.RegularExpressions;

namespace Trovano;

/// <summary>Checks the short texts that name rewards. A misspelt one would bring next to nothing, and nobody would notice.</summary>
static partial class RewardChecks
{
    /// <summary>"try_3_" and "sub_7_" at the beginning lend something for this many days.</summary>
    [GeneratedRegex("^(try|sub)_[1-9][0-9]*_")]
    private static partial Regex Days { get; }

    /// <summary>"x5" at the end means five of it; "buff_moregold50x3" is 50 percent more gold for three days.</summary>
    [GeneratedRegex("[0-9]*(x[0-9]+)?$")]
    private static partial Regex Numbers { get; }

    /// <summary>A festival's tokens may have the year in their name, but the tables must last longer than a year.</summary>
    [GeneratedRegex("^special_token_[A-Za-z]+[0-9]{4,6}(?=x)")]
    private static partial Regex OfOneFestival { get; }

    /// <summary>Refuses a text that names no reward. Several may stand there with "|" between them: the player gets the first that he lacks.</summary>
    public static void Require(string rewards, object record)
    {
        foreach (string one in rewards.Split(RewardInfo.Or))
        {
            string reward = OfOneFestival.Replace(one, RewardInfoUtils.REWARD_TYPE_SPECIAL_TOKEN_PREFIX);
            if (Days.Match(reward) is { Success: true } days) Content.Require("reward to lend", reward[days.Length..], Lendable, record);
            else Content.Require("reward", reward, Like(reward), record);
        }
    }

    static IEnumerable<string> Lendable => RewardKinds.All.Where(static kind => kind.IsLendable).SelectMany(static kind => kind.Goods!());

    /// <summary>All rewards that there are, each with the number of this one.</summary>
    static IEnumerable<string> Like(string reward)
    {
        string numbers = Numbers.Match(reward).Value, count = "x" + numbers[(numbers.IndexOf('x') + 1)..];
        return RewardKinds.All.SelectMany(kind => kind switch
        {
            { Own: not null, Goods: null } => kind.Begins.Any(word => reward.StartsWith(word, StringComparison.Ordinal)) ? [reward] : [],
            { Own: not null, Goods: { } things } => things(),
            { Type: RewardType.Buff, Goods: { } buffs } => buffs().Select(buff => buff + numbers),
            { Add: null, Goods: { } signs } => signs(),
            { Goods: { } words } => words().Select(word => word + count),
            { Add: not null } => kind.Begins.Concat(kind.Has).Select(word => word + count),
            _ => [],
        });
    }
}

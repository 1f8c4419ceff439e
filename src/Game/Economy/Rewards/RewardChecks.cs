using System.Text.RegularExpressions;

namespace Trovano;

/// <summary>Rewards are written as short texts. One that is misspelt would bring next to nothing, and nobody would say so.</summary>
static partial class RewardChecks
{
    /// <summary>"try_3_" and "sub_7_" lend for so many days.</summary>
    [GeneratedRegex("^(try|sub)_[1-9][0-9]*_")]
    private static partial Regex Days { get; }

    /// <summary>"x5" are five of it; "buff_moregold50x3" is half as much gold again, for three days.</summary>
    [GeneratedRegex("[0-9]*(x[0-9]+)?$")]
    private static partial Regex Numbers { get; }

    /// <summary>The name of a festival's tokens may hold its year, and tables last longer than a year.</summary>
    [GeneratedRegex("^special_token_[A-Za-z]+[0-9]{4,6}(?=x)")]
    private static partial Regex OfOneFestival { get; }

    /// <summary>Refuses what names no reward. Of several with "|" between them the player gets the first that he lacks.</summary>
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

    /// <summary>All that there is, with the same number.</summary>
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

using System.Globalization;

namespace Trovano;

/// <summary>A reward that the player was promised and does not have yet, in the form in which it is saved.</summary>
/// <param name="Source">The feature that gives it.</param>
public sealed record OwedReward(string Source, RewardInfo Reward)
{
    /// <summary>Written once, because the code that shows the reward may change it.</summary>
    readonly string line = string.Create(CultureInfo.InvariantCulture,
        $"{Text(Source)}|{Reward.Type}|{Text(Reward.GoodsId)}|{Reward.rewardCount}|{Reward.Radio}|{Reward.TryDay}|{Reward.SubscribeTryDay}|{Text(Reward.UiIcon)}|{Text(Reward.Replacement)}");

    public override string ToString() => line;

    static string Text(string text) => Uri.EscapeDataString(text);

    /// <summary>In earlier versions one of the hats had the same name as an animal.</summary>
    static string NameNow(RewardType type, string goods) => (type, goods) is (RewardType.Hat, "unicorn") ? "unicornhood" : goods;

    /// <summary>Null if the text cannot be read. The other promises are kept all the same.</summary>
    public static OwedReward? Parse(string text)
    {
        if (text.Split('|') is not [var source, var kind, var goods, var each, var times, var days, var subscribed, .. var more]) return null;
        if (!Enum.TryParse(kind, out RewardType type) || !Enum.IsDefined(type)) return null;
        return new(Uri.UnescapeDataString(source), new()
        {
            Type = type, GoodsId = NameNow(type, Uri.UnescapeDataString(goods)),
            rewardCount = OstrixNumbersUtils.ToInt(each), Radio = OstrixNumbersUtils.ToFloat(times),
            TryDay = OstrixNumbersUtils.ToInt(days), SubscribeTryDay = OstrixNumbersUtils.ToInt(subscribed),
            // Promises that were saved by earlier versions end here.
            UiIcon = Uri.UnescapeDataString(more.ElementAtOrDefault(0) ?? ""), Replacement = Uri.UnescapeDataString(more.ElementAtOrDefault(1) ?? ""),
        });
    }
}

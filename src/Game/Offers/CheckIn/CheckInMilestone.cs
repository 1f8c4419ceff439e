/*
 * Builds one row from the controller's present state: a tick once the gift is taken, a label to
 * take it when it is ready, otherwise a progress bar. The row keeps no state of its own, so it
 * must be built again after a claim, which the calendar window does when it hears the change
 * events.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>The row for a gift that the player gets after a number of days, with his progress.</summary>
static class CheckInMilestone
{
    const float Height = 62;

    static DailyCheckInDataController Data => DailyCheckInManager.Instance.data;

    public static GameObject Build(DailyCheckInTotalRewardData milestone)
    {
        bool isReady = Data.IsReady(milestone), isTaken = Data.IsTotalRewardClaimed(milestone.Days);
        var row = Kit.Panel($"Milestone{milestone.Days}", Look.Card, isReady ? Hue.Gold : isTaken ? Hue.Grey : null, 18).AsRow(Height);
        if (Data.RewardOf(milestone) is not { } reward) return row;
        int progress = Math.Min(Data.Progress(milestone), milestone.Days);
        row.With(RewardPicture.Of(reward, 52).At(Left, 10),
            isTaken ? Kit.Tick("Taken", 44).At(Right, -12)
                : isReady ? Kit.Text("Take", "", Theme.Label.At(26).On(Hue.Gold)).Term("takeGift").BestFit().Fill(72, 0, 12, 0)
                : Kit.Bar("Bar", progress / (float)milestone.Days, Hue.Blue, $"{progress}/{milestone.Days}").Wide(Left, 0, 34, 76, 14))
            .OnClick(() => Press(milestone, reward));
        return isReady ? row.ComesFirst() : row;
    }

    static void Press(DailyCheckInTotalRewardData milestone, RewardInfo reward)
    {
        // TakeMilestone returns false if too few days are reached or the gift was claimed before,
        // and then the press shows what the gift is.
        if (!DailyCheckInManager.Instance.TakeMilestone(milestone)) RewardManager.Instance.ShowUncalimedRewardUI([reward]);
    }
}

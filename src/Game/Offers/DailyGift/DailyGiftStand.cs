/*
 * Builds one card for a milestone from its state at that moment: gold with a button when ready,
 * grey with a tick when taken, otherwise a progress bar. The button calls CickItem on the manager,
 * and the page builds new cards afterwards.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>A gift that the player gets after a number of films: badges, or his own rider with the hat that he can win.</summary>
static class DailyGiftStand
{
    const float Width = 218, Size = 214;

    public static GameObject Build(DailyGiftManager.Milestone milestone)
    {
        var reward = milestone.Reward;
        var card = Kit.Panel($"Stand{milestone.Videos}", Look.Card, milestone.IsReady ? Hue.Gold : milestone.IsTaken ? Hue.Grey : null, 26).Sized(Width, 0)
            .With(
                Picture(reward),
                Kit.Text("Name", RewardManager.Instance.Describe(reward), Theme.Head.At(23), wraps: true).BestFit().Wide(Bottom, 96, 56, 8, 8));
        // With 12 films, the stand for 15 shows "12/15" and a bar at 0.8. Without the cast to
        // float, the division would give 0.
        int videos = Math.Min(DailyGiftManager.Instance.VideoCount, milestone.Videos);
        return card.With(
            milestone.IsTaken ? Kit.Tick("Taken", 62).At(Bottom, 0, 20)
            : milestone.IsReady ? Kit.Button("Take", Hue.Green, "", style: Theme.Label.At(26)).Term("takeGift").At(Bottom, 0, 16, Width - 30, 70)
                .OnClick(() => DailyGiftManager.Instance.CickItem(milestone))
            : Kit.Bar("Bar", videos / (float)milestone.Videos, Hue.Violet, $"{videos}/{milestone.Videos}").Wide(Bottom, 34, 36, 16, 16));
    }

    /// <summary>
    /// For a hat, GoodsId is what the rider wears; other rewards get a flat picture.
    /// </summary>
    static GameObject Picture(RewardInfo reward) => reward.Type == RewardType.Hat
        ? Film.Of("Rider", Size, () => OwnRider.Wearing(reward.GoodsId), static f => f.TurnedDegrees = 196).At(Top, 0, -12)
        : RewardPicture.Of(reward, Size * 0.66f).At(Top, 0, -44);
}

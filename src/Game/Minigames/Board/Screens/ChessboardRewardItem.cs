/*
 * Builds the cards below the board from a prize's data, or a single card once all rounds are done.
 * Show and Amount also serve the round prizes, so a change to them alters both places.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>A prize below the board: a small picture of what it is for, and what it brings.</summary>
static class ChessboardRewardItem
{
    const float SignSize = 62, IconSize = 84, AnimalSize = 1.3f;

    public static GameObject Build(ChessboardRewardItemData data) => Kit.Panel(data.cb_rewardType.ToString(), Look.Card, radius: 24).With(
        Kit.Text("Heading", "", Theme.Head.At(22)).Term(data.heading).BestFit().Wide(Top, -10, 30, 10, 10),
        Kit.Box("Sign").At(Left, 18, 2, SignSize, SignSize).And<BoardSign>(sign => sign.Kind = data.cb_rewardType),
        Kit.Icon("Icon", "gift", IconSize).At(Right, -16, 2).Set<Image>(icon => Show(icon, data.rewardInfo)),
        Kit.Text("Amount", Amount(data.rewardInfo), Theme.Head.At(23).In(Theme.QuietInk), wraps: true).Wide(Bottom, 7, 36, 10, 10));

    /// <summary>Shown in place of all prizes when both boards are full.</summary>
    public static GameObject BuildLast() => Kit.Panel("All", Look.Card, Hue.Gold, 24).With(
        Kit.Tick("Tick", 62).At(Centre, 0, 28), Kit.Text("Text", "", Theme.Head.At(30)).Term("dailyReward_Congrats").BestFit().Wide(Bottom, 24, 44, 20, 20));

    public static void Show(Image icon, RewardInfo? reward)
    {
        // Without a reward the icon keeps the picture it was built with, the gift.
        if (reward is null) return;
        RewardManager.Instance.SetIconSprite(icon, reward);
        if (reward.Type == RewardType.Animal) icon.Object.LocalScale = new(AnimalSize);
    }

    /// <summary>
    /// The double negation is true for no reward and for an animal, and both read "x1". Any other
    /// reward is described by the RewardManager.
    /// </summary>
    public static string Amount(RewardInfo? reward) => reward is not { Type: not RewardType.Animal } ? "x1" : RewardManager.Instance.Describe(reward);
}

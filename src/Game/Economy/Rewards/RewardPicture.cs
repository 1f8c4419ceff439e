namespace Trovano;

/// <summary>A reward in a row or on a card.</summary>
static class RewardPicture
{
    public const float UsualSize = 100;

    public static GameObject Of(RewardInfo reward, float size) => Kit.Icon("Icon", "gift", size).Set<Image>(i => RewardManager.Instance.SetIconSprite(i, reward));

    /// <summary>And how much of it there is.</summary>
    public static GameObject WithAmount(RewardInfo reward, float size = UsualSize) => Pages.Reward(Of(reward, size * 0.86f), reward.Amount, size);
}

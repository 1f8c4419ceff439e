namespace Trovano;

/// <summary>The picture of a reward, for rows and cards.</summary>
static class RewardPicture
{
    public const float UsualSize = 100;

    public static GameObject Of(RewardInfo reward, float size) =>
        Kit.Icon("Icon", "gift", size).Set<Image>(i => RewardManager.Instance.SetIconSprite(i, reward));

    /// <summary>The picture of a reward with its amount.</summary>
    public static GameObject WithAmount(RewardInfo reward, float size = UsualSize) => Pages.Reward(Of(reward, size * 0.86f), reward.Amount, size);
}

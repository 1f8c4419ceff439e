namespace Trovano;

/// <summary>Something to be won, as small as a row allows.</summary>
static class Prize
{
    public static GameObject Build(RewardInfo reward, float size) =>
        reward.Type == RewardType.Buff ? Pages.Reward(RewardPicture.Of(reward, size * 0.84f), "-20%", size) : RewardPicture.WithAmount(reward, size);
}

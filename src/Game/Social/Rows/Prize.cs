namespace Trovano;

/// <summary>A small picture of a reward, for rows.</summary>
static class Prize
{
    public static GameObject Build(RewardInfo reward, float size) =>
        reward.Type == RewardType.Buff ? Pages.Reward(RewardPicture.Of(reward, size * 0.84f), "-20%", size) : RewardPicture.WithAmount(reward, size);
}

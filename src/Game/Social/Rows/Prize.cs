namespace Trovano;

/// <summary>Something to be won, as small as a row allows.</summary>
static class Prize
{
    public static GameObject Build(RewardInfo reward, float size)
    {
        var icon = Kit.Icon("Icon", "gift", size * 0.84f);
        RewardManager.Instance.SetIconSprite(icon.Get<Image>(), reward);
        // "x50" tells something, "Epic" does not.
        string amount = reward.GetRewardsDesc(false);
        if (reward.Type == RewardType.Buff) amount = "-20%";
        return Pages.Reward(icon, amount.Length > 1 && char.IsAsciiDigit(amount[1]) ? amount : "", size);
    }
}

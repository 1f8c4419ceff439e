namespace Trovano;

/// <summary>
/// The gifts of a page that goes on showing them with a tick. Until then a gift shows what comes now, and with its tick what came: by that
/// time the player owns it, so the gift's ids would name the next thing that he lacks.
/// </summary>
sealed class ShownGifts(string key)
{
    /// <summary>Only the gifts that did not bring the first of their rewards, as "rung20=badgex20,". If one brought nothing, nothing stands there.</summary>
    readonly CloudString others = new(key, PersistenceType.Latest);

    static RewardManager Rewards => RewardManager.Instance;

    /// <summary>Null if the player owns it and nothing replaces it.</summary>
    public RewardInfo? Of(string gift, string ids, bool isTaken)
    {
        if (isTaken) return Rewards.GetReward(Came(gift) ?? First(ids));
        return Rewards.GetReward(ids) is { } reward && !reward.IsOwn() ? reward : null;
    }

    /// <summary>Returns what has to be given now. Call this when the gift is marked as taken.</summary>
    public RewardInfo? Take(string gift, string ids)
    {
        var reward = Of(gift, ids, isTaken: false);
        if (reward?.RewardId != Rewards.GetReward(First(ids))?.RewardId) others.Value += $"{gift}={reward?.RewardId},";
        return reward;
    }

    string? Came(string gift) =>
        others.Value.Split(',').LastOrDefault(other => other.StartsWith(gift + '=', StringComparison.Ordinal))?[(gift.Length + 1)..];

    static string First(string ids) => ids.Split(RewardInfo.Or)[0];
}

namespace Trovano;

/// <summary>The server's answer to a login. The fields have the names of its keys.</summary>
public sealed class PVPResponseLogin
{
    public string gameUserId = "", name = "", avatar = "", customLang = "";
    public int curScore, bestScore;
    public PVPCurrentSeasonUnclaimedRewardsData? curSeasonClaimedRewards;
    public PVPPreviousSeasonUnclaimedRewardsData? previousSeasonUnclaimedRewards;

    /// <summary>A player without a picture gets any of the free ones.</summary>
    internal PVPUserData ToUser() => new()
    {
        gameUserId = gameUserId, customLang = customLang, playerName = name, avatar = avatar != "" ? avatar : PVPManager.Instance.data.RandomAvatar(),
        currentScore = curScore, bestScore = bestScore, lastScore = curScore,
        curSeasonClaimedRewards = curSeasonClaimedRewards, previousSeasonUnclaimedRewards = previousSeasonUnclaimedRewards,
    };
}

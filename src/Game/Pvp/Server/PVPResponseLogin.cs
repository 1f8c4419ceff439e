namespace Trovano;

/// <summary>Who the player is to the server. Names are those of the reply's keys.</summary>
public sealed class PVPResponseLogin
{
    public string gameUserId = "", name = "", avatar = "", customLang = "";
    public int curScore, bestScore;
    public PVPCurrentSeasonUnclaimedRewardsData? curSeasonClaimedRewards;
    public PVPPreviousSeasonUnclaimedRewardsData? previousSeasonUnclaimedRewards;

    /// <summary>Who has not chosen a face yet gets any of the free ones.</summary>
    internal PVPUserData ToUser() => new()
    {
        gameUserId = gameUserId, customLang = customLang, playerName = name, avatar = avatar != "" ? avatar : PVPManager.Instance.data.RandomAvatar(),
        currentScore = curScore, bestScore = bestScore, lastScore = curScore,
        curSeasonClaimedRewards = curSeasonClaimedRewards, previousSeasonUnclaimedRewards = previousSeasonUnclaimedRewards,
    };
}

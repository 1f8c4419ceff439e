namespace Trovano;

/// <summary>A month of races, with its prizes.</summary>
public sealed class PVPSeasonData
{
    public const int EMPTY_SEASON_ID = 0;

    public int id = EMPTY_SEASON_ID;

    /// <summary>On the game's clock. Computed from the seconds below when the server answers.</summary>
    public long startTimestamp, endTimestamp;

    public int timeToStart, timeToEnd;
    public List<PVPScoreRewardData>? scoreRewards = [];
    public List<PVPFinalRewardData>? finalRewards = [];

    internal void Arrive(long now)
    {
        (startTimestamp, endTimestamp) = (now + timeToStart, now + timeToEnd);
        scoreRewards = [.. (scoreRewards ?? []).OrderBy(static prize => prize.needScore)];
        finalRewards = [.. (finalRewards ?? []).OrderBy(static prize => prize.startRank)];
    }
}

/// <summary>The prize for a number of points.</summary>
public sealed class PVPScoreRewardData
{
    public int needScore;

    /// <summary>Ids of rewards, with commas between them.</summary>
    public string rewards = "";
}

/// <summary>The prize for the places on the leaderboard from startRank to endRank.</summary>
public sealed class PVPFinalRewardData
{
    public int startRank, endRank;
    public string rewards = "";

    /// <summary>The player's own place in the season that is over.</summary>
    public int userFinalRank;
}

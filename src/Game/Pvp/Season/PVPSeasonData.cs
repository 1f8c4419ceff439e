namespace Trovano;

/// <summary>A month of races, and what it pays.</summary>
public sealed class PVPSeasonData
{
    public const int EMPTY_SEASON_ID = 0;

    public int id = EMPTY_SEASON_ID;

    /// <summary>On the game's clock, reckoned from the seconds below when the server answers.</summary>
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

/// <summary>A prize for so many points.</summary>
public sealed class PVPScoreRewardData
{
    public int needScore;

    /// <summary>Ids of rewards with commas between them.</summary>
    public string rewards = "";
}

/// <summary>A prize for everybody from one place of the leaderboard to another.</summary>
public sealed class PVPFinalRewardData
{
    public int startRank, endRank;
    public string rewards = "";

    /// <summary>In the season that is over.</summary>
    public int userFinalRank;
}

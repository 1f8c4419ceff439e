namespace Trovano;

// The season that runs, and the login that follows it.
public sealed partial class PVPManager
{
    public bool IsSeasonRunning() => seasonData.id != PVPSeasonData.EMPTY_SEASON_ID
        && EventTimer.Instance.GetCurrTime() is var now && seasonData.startTimestamp <= now && now < seasonData.endTimestamp;

    public int SecondsLeftInSeason => IsSeasonRunning() ? EventTimer.SecondsUntil(seasonData.endTimestamp) : 0;

    /// <summary>Nothing is called back while the server does not answer.</summary>
    public void GetSeasonConfig(Action<bool>? callback) => net.GetSeasonConfig(season =>
    {
        bool isAnother = season.id != seasonData.id;
        season.Arrive(EventTimer.Instance.GetCurrTime());
        seasonData = season;
        data.UpdateRankStore(season.scoreRewards!);
        callback?.Invoke(true);
        // The login also tells the player's points in it, and what the one before still owes him.
        if (data.ID != "" && (isAnother || !IsEnable())) net.Login(data.ID, null);
    });

    /// <summary>Without a network at the start, or after the last day of a month, the next way home or into the lobby brings what is missing.</summary>
    internal void CatchUpWithTheServer()
    {
        if (!IsSeasonRunning() || data.ID != "" && !IsEnable()) GetSeasonConfig(null);
    }

    /// <summary>Between two seasons nobody has a rank.</summary>
    public Sprite GetPVPRankIcon(int score) => PVPUIController.GetRankSprite(IsSeasonRunning() ? score : 0);

    /// <summary>The points of the highest rank that was reached, 0 below the first; or those of the next one, the last if all are reached.</summary>
    public int GetUserRankLevel(bool nextLevel)
    {
        var ranks = seasonData.scoreRewards!;
        if (ranks.Count == 0) return 0;
        int reached = ranks.FindLastIndex(rank => rank.needScore <= userData.bestScore);
        return nextLevel ? ranks[Math.Min(reached + 1, ranks.Count - 1)].needScore : reached < 0 ? 0 : ranks[reached].needScore;
    }
}

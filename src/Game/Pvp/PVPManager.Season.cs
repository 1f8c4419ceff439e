namespace Trovano;

// The season that runs, and the login that belongs to it.
public sealed partial class PVPManager
{
    public bool IsSeasonRunning() => seasonData.id != PVPSeasonData.EMPTY_SEASON_ID
        && EventTimer.Instance.GetCurrTime() is var now && seasonData.startTimestamp <= now && now < seasonData.endTimestamp;

    public int SecondsLeftInSeason => IsSeasonRunning() ? EventTimer.SecondsUntil(seasonData.endTimestamp) : 0;

    /// <summary>If the server does not answer, the callback is never called.</summary>
    public void GetSeasonConfig(Action<bool>? callback) => net.GetSeasonConfig(season =>
    {
        bool isAnother = season.id != seasonData.id;
        season.Arrive(EventTimer.Instance.GetCurrTime());
        seasonData = season;
        data.UpdateRankStore(season.scoreRewards!);
        callback?.Invoke(true);
        // The login also brings the player's points in this season, and what the last one still owes him.
        if (data.ID != "" && (isAnother || !IsEnable())) net.Login(data.ID, null);
    });

    /// <summary>
    /// Asks again for what is missing: there may have been no network at the start, or a new month has begun.
    /// Called on the way home and in the lobby.
    /// </summary>
    internal void CatchUpWithTheServer()
    {
        if (!IsSeasonRunning() || data.ID != "" && !IsEnable()) GetSeasonConfig(null);
        else SendAgain();
    }

    /// <summary>Waits for the new season and for the login, which brings the player's points in it.</summary>
    Steps EnterTheNewSeason()
    {
        const float patience = 5;
        var (before, enough) = (userData, Time.Real + patience);
        GetSeasonConfig(null);
        while (userData == before && Time.Real < enough) yield return NextFrame;
    }

    /// <summary>Between two seasons nobody has a rank.</summary>
    public Sprite GetPVPRankIcon(int score) => PVPUIController.GetRankSprite(IsSeasonRunning() ? score : 0);

    /// <summary>
    /// The points at which the player's rank begins, 0 if he has none; or those of the next rank, which is the
    /// last one if he has reached them all.
    /// </summary>
    public int GetUserRankLevel(bool nextLevel)
    {
        var ranks = seasonData.scoreRewards!;
        if (ranks.Count == 0) return 0;
        int reached = ranks.FindLastIndex(rank => rank.needScore <= userData.bestScore);
        return nextLevel ? ranks[Math.Min(reached + 1, ranks.Count - 1)].needScore : reached < 0 ? 0 : ranks[reached].needScore;
    }
}

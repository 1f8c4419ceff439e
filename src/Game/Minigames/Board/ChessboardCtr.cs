namespace Trovano;

/// <summary>The board that lies open now: its tasks, its prizes, and its dress for the lands.</summary>
sealed partial class ChessboardCtr
{
    /// <summary>By this name the pieces know that they are the board's.</summary>
    const string Name = "Chessboard";

    readonly CloudInt eventDays = new(Name + "_eventDays", PersistenceType.HighestAndLatest);
    readonly CloudString lastBoard = new(Name + "_lastBoard", PersistenceType.Latest);
    readonly WorldThemeConfig? zoneGameobjectConfig = Resources.Load<WorldThemeConfig>("Ostrix/Prefabs/Theme/BoardWorldThemeConfig");

    /// <summary>Days on which the player has looked in since this board opened.</summary>
    public readonly CloudInt currentOpenDays = new("ChessboardEvent_currentOpenDays", PersistenceType.Latest);

    public readonly ChessboardMissionCtr missionCtr;
    public readonly ChessboardRoundRewardCtr roundRewardCtr;
    public readonly ChessboardMainUICollect screens;

    public ChessboardCtr(OnlineChessboardData record)
    {
        // Each board has its own day in all that is saved of it, and so begins empty.
        string prefix = Name + record.startTimeStr[..Math.Min(8, record.startTimeStr.Length)];
        ForgetOldBoards(prefix);
        ThemeTokens.PayTo(Name, zoneGameobjectConfig);
        roundRewardCtr = new(prefix);
        missionCtr = new(prefix, ChessboardMissionRow.ReadAll(), roundRewardCtr);
        screens = new(this);
        missionCtr.UpdateMissionFinishProgress();
        EventEnds.Instance.Watch(new(prefix)
        {
            Title = record.event_name_key, EndsAt = () => record.LocalEndTimeSeconds, Unfetched = () => Waiting().Select(static reward => reward.RewardId), CountAsPaid = CountAsTaken,
        });
        SetNewDay();
        Cloud.Provider.Storage.Save();
    }

    /// <summary>
    /// Every board leaves some seventy values behind. Those of the last one stay as long as this lies open: perhaps the clock is wrong today, and
    /// tomorrow the player goes on where he was.
    /// </summary>
    void ForgetOldBoards(string prefix)
    {
        string last = lastBoard.Value;
        if (last == prefix) return;
        lastBoard.Value = prefix;
        currentOpenDays.Value = 0;
        DataManager.Forget(key => key.StartsWith(Name + "2", StringComparison.Ordinal)
            && !key.StartsWith(prefix, StringComparison.Ordinal)
            && (last == "" || !key.StartsWith(last, StringComparison.Ordinal)));
    }

    /// <summary>A day that lies ahead means that the clock was turned back: today is taken, without what a new day brings. One day ahead is a journey west.</summary>
    void SetNewDay()
    {
        int today = EventTimer.Instance.GetCurrentLocalDays(), last = eventDays.Value;
        if (EventTimer.IsStill(last, today)) return;
        eventDays.Value = today;
        if (last > today) return;
        currentOpenDays.Value++;
        missionCtr.SetNewDay();
    }

    public void SetupTheme() => ThemeManager.Instance.RegistTheme(zoneGameobjectConfig, -1);
    public void ResetTheme() => ThemeManager.Instance.UnRegistTheme(zoneGameobjectConfig);
}

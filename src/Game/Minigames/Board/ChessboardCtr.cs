namespace Trovano;

/// <summary>The board that is open now: its tasks, its prizes, and the pieces that it puts into the worlds.</summary>
sealed partial class ChessboardCtr
{
    /// <summary>The pieces on the track carry this name, which tells that they belong to the board.</summary>
    const string Name = "Chessboard";

    readonly CloudInt eventDays = new(Name + "_eventDays", PersistenceType.HighestAndLatest);
    readonly CloudString lastBoard = new(Name + "_lastBoard", PersistenceType.Latest);
    readonly WorldThemeConfig? zoneGameobjectConfig = Resources.Load<WorldThemeConfig>("Ostrix/Prefabs/Theme/BoardWorldThemeConfig");

    /// <summary>On how many days the player has played since this board opened.</summary>
    public readonly CloudInt currentOpenDays = new("ChessboardEvent_currentOpenDays", PersistenceType.Latest);

    public readonly ChessboardMissionCtr missionCtr;
    public readonly ChessboardRoundRewardCtr roundRewardCtr;
    public readonly ChessboardMainUICollect screens;

    public ChessboardCtr(OnlineChessboardData record)
    {
        // The keys of all saved values contain the board's first day, so that each board begins empty.
        string prefix = Name + record.startTimeStr[..Math.Min(8, record.startTimeStr.Length)];
        ForgetOldBoards(prefix);
        ThemeTokens.PayTo(Name, zoneGameobjectConfig);
        roundRewardCtr = new(prefix);
        missionCtr = new(prefix, ChessboardMissionRow.ReadAll(), roundRewardCtr);
        screens = new(this);
        missionCtr.UpdateMissionFinishProgress();
        EventEnds.Instance.Watch(new(prefix)
        {
            Title = record.event_name_key, EndsAt = () => record.LocalEndTimeSeconds,
            Unfetched = () => Waiting().Select(static reward => reward.RewardId), CountAsPaid = CountAsTaken,
        });
        SetNewDay();
        Cloud.Provider.Storage.Save();
    }

    /// <summary>
    /// Deletes the saved values of older boards, about seventy each. Those of the last one are kept while this one is open, because the clock may be
    /// wrong today and the player may go on with it tomorrow.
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

    /// <summary>
    /// Begins a new day. If the saved day lies in the future the clock was turned back: today's date is then saved, but nothing new begins. A
    /// difference of one day is only a journey to the west.
    /// </summary>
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

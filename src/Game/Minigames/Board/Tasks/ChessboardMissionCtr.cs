namespace Trovano;

/// <summary>The sixteen tasks and the lines that they form. Its updates come during a ride, so they do nothing costly unless a task is finished.</summary>
sealed class ChessboardMissionCtr
{
    public const int Side = 4, Cells = Side * Side, FirstCell = 1001;

    readonly ChessboardMissionItemData[] missionItemDataList;
    readonly BoardLine[] lines;
    readonly ChessboardRoundRewardCtr rounds;

    /// <summary>How many pawns, knights and rooks were smashed in this round.</summary>
    readonly CloudInt[] props;

    public ChessboardMissionCtr(string prefix, IEnumerable<ChessboardMissionRow> rows, ChessboardRoundRewardCtr rounds)
    {
        missionItemDataList = [.. rows.DistinctBy(static row => row.id).Select(row => new ChessboardMissionItemData(prefix, row))];
        lines = BoardLine.All(prefix);
        props = [.. Enumerable.Range(1, 3).Select(prop => new CloudInt($"{prefix}_prop{prop}", PersistenceType.Latest))];
        this.rounds = rounds;
    }

    public IReadOnlyList<BoardLine> Lines => lines;

    /// <summary>The prize for completing all sixteen tasks.</summary>
    public BoardPrize fullScreenFinish { get; } = new("ChessboardEvent_fullScreenFinish", PersistenceType.Latest);

    public int finishCount { get; private set; }

    public int PrizesWaiting
    {
        get
        {
            int waiting = fullScreenFinish.IsWaiting ? 1 : 0;
            foreach (var line in lines)
                if (line.Prize.IsWaiting) waiting++;
            return waiting;
        }
    }

    public IReadOnlyList<ChessboardMissionItemData> GetMissionDataList() => missionItemDataList;
    public ChessboardMissionItemData? GetItemData(int id) => Array.Find(missionItemDataList, mission => mission.Row.id == id);

    public void UpdateMissionData(int value, string target, EventMissionType type)
    {
        bool hasFinished = false;
        foreach (var mission in missionItemDataList)
            if (mission.Counts(type, target) && mission.UpdateProgress(value))
            {
                hasFinished = true;
                BoardBook.Note(mission.Row, rounds.GetRound());
            }
        if (!hasFinished) return;
        UpdateMissionFinishProgress();
        ActivityCollectionManager.Existing?.CheckNotice();
    }

    public void UpdateMissionFinishProgress()
    {
        if (missionItemDataList.Length == 0) return;
        finishCount = missionItemDataList.Count(static mission => mission.IsFinish);
        bool isFull = finishCount >= Cells;
        // All boards share this saved value. Without this, a new board would begin with its greatest prize already taken.
        if (!isFull) fullScreenFinish.BeginAnew();
        fullScreenFinish.See(isFull);
        foreach (var line in lines) line.Prize.See(line.Cells.All(cell => GetItemData(cell)?.IsFinish == true));
        rounds.SetRoundProgress(finishCount);
    }

    /// <summary>Resets the unfinished tasks that count within a day or a ride.</summary>
    public void SetNewDay()
    {
        foreach (var mission in missionItemDataList)
            if (!mission.IsFinish && mission.Row.counts != (int)EventMissionCalculationType.Cumulative) mission.ClearData();
        UpdateMissionData(1, "", EventMissionType.Login);
    }

    /// <summary>Begins the next round with the same tasks.</summary>
    public void SetNewRoundData()
    {
        foreach (var mission in missionItemDataList) mission.ClearData();
        foreach (var line in lines) line.Prize.BeginAnew();
        foreach (var prop in props) prop.Value = 0;
        UpdateMissionFinishProgress();
    }

    public int GetProposCount(int prop) => props.ElementAtOrDefault(prop - 1)?.Value ?? 0;

    public void UpdateGameSavePropsCount(int prop, int count)
    {
        if (prop < 1 || prop > props.Length) return;
        props[prop - 1].Value += count;
        BoardBook.Note(prop, count);
    }

    public void DebugAddProposCount(int prop_index, int addCount) => UpdateMissionData(addCount, prop_index.ToString(), EventMissionType.CollectProps);
}

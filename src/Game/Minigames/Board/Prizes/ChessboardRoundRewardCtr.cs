namespace Trovano;

/// <summary>The rounds of the board: how many boards were filled, and the prizes for that.</summary>
sealed class ChessboardRoundRewardCtr(string prefix)
{
    public const int totalRound = 2;

    readonly CloudInt currentRound = new(prefix + "_currentRound", PersistenceType.HighestAndLatest);
    readonly CloudFloat currentFinishTotalMissionCount = new(prefix + "_roundBarProgress", PersistenceType.HighestAndLatest);
    readonly ShownGifts gifts = new(prefix + "_roundGifts");
    readonly ChessboardRewardItemData[] rewards = ChessboardRewardItemData.ReadAll();

    public ChessboardRoundRewardItemData[] chessboardRoundRewardItemDataList =>
        field ??= [.. rewards.Where(static row => row.IsForARound).Select(row => new ChessboardRoundRewardItemData(prefix, row, gifts))];

    public int PrizesWaiting
    {
        get
        {
            int waiting = 0;
            foreach (var round in chessboardRoundRewardItemDataList)
                if (round.Prize.IsWaiting) waiting++;
            return waiting;
        }
    }

    /// <summary>How many boards the player has filled.</summary>
    public int GetRound() => currentRound.Value;
    public bool IsFinishFullRound() => GetRound() >= totalRound;
    public bool IsNextLastRound() => GetRound() >= totalRound - 1;

    /// <summary>The progress through all rounds, from 0 to 1.</summary>
    public float GetProgessBarScale() => MathF.Min(1, currentFinishTotalMissionCount.Value / (ChessboardMissionCtr.Cells * totalRound));

    /// <summary>The prizes of this round for its lines and for the full board.</summary>
    public IEnumerable<ChessboardRewardItemData> LineRewards => rewards.Where(row => !row.IsForARound && row.BelongsTo(GetRound()));

    public void SetRoundProgress(int finishCount)
    {
        if (IsFinishFullRound()) return;
        if (finishCount >= ChessboardMissionCtr.Cells) chessboardRoundRewardItemDataList.ElementAtOrDefault(GetRound())?.Prize.See(isEarned: true);
        currentFinishTotalMissionCount.Value = ChessboardMissionCtr.Cells * GetRound() + finishCount;
    }

    public void SetNewRoundData()
    {
        currentRound.Value++;
        currentFinishTotalMissionCount.Value = ChessboardMissionCtr.Cells * GetRound();
    }
}

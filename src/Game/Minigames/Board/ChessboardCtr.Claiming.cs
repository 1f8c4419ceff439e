namespace Trovano;

// Taking prizes. What is taken is marked, promised and saved at once, and a full board makes room for the next one in the same save. A player who
// closes the game while the lines still light up finds his prizes and the new board at the next start.
sealed partial class ChessboardCtr
{
    public const string Source = "chessboard";

    /// <summary>How many prizes wait to be taken. Called twice a second.</summary>
    public int ThingsToTake => missionCtr.PrizesWaiting + roundRewardCtr.PrizesWaiting;

    IEnumerable<ChessboardRewardItemData> LinesWaiting()
    {
        var rewards = roundRewardCtr.LineRewards.ToDictionary(static reward => reward.cb_rewardType);
        foreach (var line in missionCtr.Lines)
            if (line.Prize.IsWaiting
                && rewards.TryGetValue(line.IsDiagonal ? ChessboardRewardType.DiagonalLine_Reward : ChessboardRewardType.StraightLine_Reward, out var reward))
                yield return reward;
        if (missionCtr.fullScreenFinish.IsWaiting && rewards.TryGetValue(ChessboardRewardType.FullScreen_Reward, out var great)) yield return great;
    }

    IEnumerable<RewardInfo> Waiting() =>
        LinesWaiting().Concat(roundRewardCtr.chessboardRoundRewardItemDataList.Where(static round => round.Prize.IsWaiting).Select(static round => round.About))
            .Select(static reward => reward.rewardInfo).OfType<RewardInfo>();

    /// <summary>Takes the prizes of all complete lines and of a full board.</summary>
    public BoardClaim Claim()
    {
        ChessboardRewardItemData[] won = [.. LinesWaiting()];
        RewardInfo[] rewards = [.. won.Select(static reward => reward.rewardInfo).OfType<RewardInfo>()];
        BoardLine[] lines = [.. missionCtr.Lines.Where(static line => line.Prize.IsWaiting)];
        bool isFull = missionCtr.fullScreenFinish.IsWaiting;
        if (lines.Length == 0 && !isFull) return new([], false, []);
        Mark(lines, isFull);
        foreach (var reward in won) Tell(reward);
        var promised = RewardManager.Instance.Owe(Source, rewards);
        // Coins from prizes count for this board's tasks, but those of a full board must not count for the next one.
        if (!isFull)
            missionCtr.UpdateMissionData(promised.Where(static p => p.Reward.Type == RewardType.Coin).Sum(static p => p.Reward.RewardCount),
                "", EventMissionType.CoinCollect);
        Cloud.Provider.Storage.Save();
        return new(lines, isFull, promised);
    }

    /// <summary>Marks these lines as taken, and a full board too, which then makes room for the next one. The board of the last round stays full.</summary>
    void Mark(BoardLine[] lines, bool isFull)
    {
        foreach (var line in lines) line.Prize.Take();
        if (!isFull) return;
        missionCtr.fullScreenFinish.Take();
        bool isLast = roundRewardCtr.IsNextLastRound();
        roundRewardCtr.SetNewRoundData();
        if (!isLast) missionCtr.SetNewRoundData();
    }

    public void Claim(ChessboardRoundRewardItemData round)
    {
        if (!round.Prize.IsWaiting) return;
        Tell(round.About);
        if (round.Take() is { } reward) RewardManager.Instance.HandleRewards(Source, [reward], useRewardUI: true, showAni: false, null);
        ActivityCollectionManager.Existing?.CheckNotice();
    }

    static void Tell(ChessboardRewardItemData reward)
    {
        Report.Event(ActivityConstants.EVENT_ID, (ActivityConstants.GOODS_GAIN, reward.rewardInfo?.RewardId));
        BoardBook.Note(reward);
    }

    /// <summary>Marks everything as taken after the board has ended and its prizes were paid, because it opens again if the clock is turned back.</summary>
    void CountAsTaken()
    {
        Mark([.. missionCtr.Lines.Where(static line => line.Prize.IsWaiting)], missionCtr.fullScreenFinish.IsWaiting);
        foreach (var round in roundRewardCtr.chessboardRoundRewardItemDataList)
            if (round.Prize.IsWaiting) round.Prize.Take();
    }
}

/// <summary>What the player has just taken. It is promised already, and still has to be shown and paid.</summary>
sealed record BoardClaim(IReadOnlyList<BoardLine> Lines, bool IsFull, IReadOnlyCollection<OwedReward> Promised)
{
    public bool HasAny => Lines.Count > 0 || IsFull;
}

namespace Trovano;

/// <summary>What the play report tells about the board.</summary>
static class BoardBook
{

    static readonly Func<(Area Land, int Piece), string> nameOf = Memo.Of(static ((Area Land, int Piece) found) => $"{found.Land} {found.Piece}");

    static readonly PerGame<Tally> minutes = new(static () => []), prizes = new(static () => []), pieces = new(static () => []);

    /// <summary>The minute of the game in which each task was done, by names like "b4 of board 1".</summary>
    [Reported] static Tally BoardMinutes => minutes.Value;

    [Reported] static Tally BoardPrizes => prizes.Value;

    /// <summary>How many pieces were smashed in each land: "jungle 2" are the knights of the jungle.</summary>
    [Reported] static Tally BoardPieces => pieces.Value;

    public static void Note(ChessboardMissionRow task, int round) =>
        minutes.Value[$"{task.place} of board {round + 1}"] = (long)Math.Ceiling(Time.Real / SecondsIn.Minute);

    public static void Note(int piece, int count) => pieces.Value.Add(nameOf((LevelSpawner.Existing?.LoadedArea ?? Area.None, piece)), count);

    public static void Note(ChessboardRewardItemData prize) => prizes.Value.Add(prize.cb_rewardType.ToString());
}

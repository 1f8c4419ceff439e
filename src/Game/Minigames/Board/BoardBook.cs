namespace Trovano;

/// <summary>What the report of a play tells of the board.</summary>
static class BoardBook
{

    static readonly Func<(Area Land, int Piece), string> nameOf = Memo.Of(static ((Area Land, int Piece) found) => $"{found.Land} {found.Piece}");

    static readonly PerGame<Tally> minutes = new(static () => []), prizes = new(static () => []), pieces = new(static () => []);

    /// <summary>When each task was done, counted from the start of the game: "b4 of board 1".</summary>
    [Reported] static Tally BoardMinutes => minutes.Value;

    [Reported] static Tally BoardPrizes => prizes.Value;

    /// <summary>Smashed in each land: "jungle 2" are its knights.</summary>
    [Reported] static Tally BoardPieces => pieces.Value;

    public static void Note(ChessboardMissionRow task, int round) => minutes.Value[$"{task.place} of board {round + 1}"] = (long)Math.Ceiling(Time.Real / SecondsIn.Minute);

    public static void Note(int piece, int count) => pieces.Value.Add(nameOf((LevelSpawner.Existing?.LoadedArea ?? Area.None, piece)), count);

    public static void Note(ChessboardRewardItemData prize) => prizes.Value.Add(prize.cb_rewardType.ToString());
}

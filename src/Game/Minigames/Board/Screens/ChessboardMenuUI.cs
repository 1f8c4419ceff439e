/*
 * Builds the board page and fills it from the saved state. Build creates the fixed parts and
 * stores them in fields, so it has to run before Initialise, which sets cb_ctr for all later
 * methods. Initialise draws the old state, claims what is new and lets ShowWhatIsComplete light
 * and pay it. That calls Refresh again once the prizes were shown.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>The page with the board. When it opens, each complete line lights up, and then all prizes are paid together.</summary>
sealed partial class ChessboardMenuUI : WindowScreen
{
    const float RoundsFrom = 70, RoundsHeight = 138, Gap = 14, RewardsHeight = 176, Side = 24;

    static readonly Purse[] purses = [Purse.Coins, new("diamond", static () => EvolutionManager.Instance.Diamond), Purse.Badges];

    GameObject plates = null!, cells = null!, rewards = null!, rounds = null!;
    Text roundText = null!;
    Bar bar = null!;
    BoardFace face = null!;
    BoardBeams beams = null!;
    ChessboardMissionItemInfoUI tip = null!;
    ChessboardCtr cb_ctr = null!;

    [Template("Ostrix/Prefabs/UI/Chessboard/ChessboardMenuUI")]
    static GameObject Build() => Book<ChessboardMenuUI>("boardTitle", Hue.Gold, purses, static ui =>
    [
        Pages.Spread(Gap, left: [1], Rounds(ui), Board(ui), Kit.Row("Rewards", 12).Sized(0, RewardsHeight).Is(out ui.rewards)).Fill(Side, RoundsFrom, Side, 20),
    ], isWide: true);

    static GameObject Rounds(ChessboardMenuUI ui) => Kit.Panel("Rounds", Look.Well).AsRow(RoundsHeight).With(
        Kit.Text("Round", "", Theme.Head.At(27), Left).BestFit().At(TopLeft, 22, -14, 216, 36).Is(out ui.roundText),
        Marks.Clock(static () => ChessboardManager.Instance.onlineEventData.GetRemindSeconds()).At(TopLeft, 22, -54, 116, 34),
        Kit.Bar("Bar", 0, Hue.Gold).Wide(Bottom, 16, 26, 22, 60).Is(out ui.bar),
        Kit.Box("Prizes").Wide(Bottom, 16, 26, 22, 60).Is(out ui.rounds));

    /// <summary>
    /// The order of the children is the order of the layers: beams lie over the golden plates but
    /// under pictures and numbers, and the bubble covers them all.
    /// </summary>
    static GameObject Board(ChessboardMenuUI ui) => Kit.Box("Board").Sized(BoardFace.Across, BoardFace.Across + Gap).With(
        Kit.Box("Face").At(Top, 0, 0, BoardFace.Across, BoardFace.Across).And<BoardFace>().Is(out ui.face).With(
            Kit.Box("Plates").Fill().Is(out ui.plates),
            Kit.Box("Beams").Fill().And<BoardBeams>(static b => b.TakesTouches = false).Is(out ui.beams),
            Kit.Box("Cells").Fill().Is(out ui.cells),
            ChessboardMissionItemInfoUI.Build().Is(out ui.tip)));

    /// <summary>Shows the board as the player last saw it, and then what he has completed since.</summary>
    public void Initialise(ChessboardCtr board)
    {
        cb_ctr = board;
        // A merge with another device may have completed a line.
        board.missionCtr.UpdateMissionFinishProgress();
        face.Lines = board.missionCtr.Lines;
        // Refresh has to come before Claim, so that only studs of lines taken earlier shine.
        // ShowWhatIsComplete adds each new one after its beam.
        Refresh();
        claim = board.Claim();
        if (claim.HasAny) Run(ShowWhatIsComplete());
    }

    void Refresh()
    {
        InitRounds();
        face.Shining.Clear();
        face.Shining.UnionWith(face.Lines.Where(static line => line.Prize.IsTaken));
        var tasks = cb_ctr.missionCtr.GetMissionDataList();
        // Both layers keep the order of the tasks, because Turn reads row and column from a
        // child's place: index 6 is row 1, column 2.
        plates.Refill(tasks.Select(ChessboardMissionItem.Plate));
        cells.Refill(tasks.Select(mission => ChessboardMissionItem.Build(mission, Touch)));
        bool isOver = cb_ctr.roundRewardCtr.IsFinishFullRound();
        rewards.Refill(isOver ? [ChessboardRewardItem.BuildLast()] : cb_ctr.roundRewardCtr.LineRewards.Select(ChessboardRewardItem.Build));
    }

    void InitRounds()
    {
        var all = cb_ctr.roundRewardCtr;
        roundText.Value = all.IsFinishFullRound() ? Texts.Get("boardDone")
            : Texts.Format("boardRound", all.GetRound() + 1, ChessboardRoundRewardCtr.totalRound);
        bar.Part = all.GetProgessBarScale();
        rounds.Refill(all.chessboardRoundRewardItemDataList.Select((round, place) =>
        {
            var item = ChessboardRoundRewardItem.Build(round, Take);
            item.At(Centre);
            // Each prize stands where the bar will be when its round ends: with two rounds at 0.5
            // and 1, or at 0.5 and 0 when the text runs from right to left.
            float along = (place + 1f) / ChessboardRoundRewardCtr.totalRound;
            item.Rect.AnchorMin = item.Rect.AnchorMax = new(Texts.RightToLeft ? 1 - along : along, 0.5f);
            item.Rect.AnchoredPosition = new(0, 26);
            return item;
        }));
    }

    /// <summary>Opens a cell's task. This waits until everything is paid, because the bubble has a button that leaves this page.</summary>
    void Touch(ChessboardMissionItem cell)
    {
        // Promised is empty if nothing was won, and again once Pay has taken the list over.
        if (claim.Promised.Count == 0) tip.Show(cell.mData);
    }

    void Take(ChessboardRoundRewardItemData round)
    {
        cb_ctr.Claim(round);
        // An item reads its state only when it is built, so without this a taken prize would go on
        // pulsing.
        InitRounds();
    }
}

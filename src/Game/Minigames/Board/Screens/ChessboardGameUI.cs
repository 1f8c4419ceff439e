namespace Trovano;

/// <summary>Shows for a moment after each find how many pawns, knights or rooks were smashed in this round.</summary>
sealed class ChessboardGameUI : Component
{
    static readonly string[] icons = ["pawn", "knight", "rook"];

    [Template("Ostrix/Prefabs/UI/Chessboard/ChessboardGameUI")]
    static GameObject Build() => Kit.Box("ChessboardInARide").Fill().And<ChessboardGameUI>();

    public void Initialise(ChessboardMissionCtr missions)
    {
        foreach (var (i, icon) in icons.Index())
        {
            Object.Add(SpecialEventCounterUI.Build().Is(out SpecialEventCounterUI counter));
            counter.Init(icon, icon, () => missions.GetProposCount(i + 1));
        }
    }
}

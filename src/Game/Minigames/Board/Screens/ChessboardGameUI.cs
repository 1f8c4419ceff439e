using static Engine.Anchor;

namespace Trovano;

/// <summary>Shows for a moment after each find how many pawns, knights or rooks were smashed in this round.</summary>
sealed class ChessboardGameUI : Component
{
    const float SecondsAfterAFind = 3;

    static readonly string[] icons = ["pawn", "knight", "rook"];

    [Template("Ostrix/Prefabs/UI/Chessboard/ChessboardGameUI")]
    static GameObject Build() => Kit.Box("ChessboardInARide").Fill().And<ChessboardGameUI>()
        .With(Kit.Column("Counters", 8).At(TopRight, -18, -222, 150, 200).Outermost());

    public void Initialise(ChessboardMissionCtr missions)
    {
        foreach (var (i, icon) in icons.Index()) Object.Find("Counters")!.Add(Counter(icon, () => missions.GetProposCount(i + 1)));
    }

    static GameObject Counter(string icon, Func<int> count)
    {
        var counter = Kit.Panel("Counter", Look.Glass, radius: 30).Sized(150, 60).And<CanvasGroup>().With(
            Kit.Icon("Icon", icon, 66).At(Left, -10).Is(out Image picture), Kit.Text("Number", "", Theme.Number.At(32)).Fill(52, 0, 10, 0).Is(out Text number));
        var own = counter.Add<SpecialEventCounterUI>();
        (own.icon, own.text, own.group) = (picture, number, counter.Get<CanvasGroup>());
        own.Init(icon, icon, count, SecondsAfterAFind);
        return counter;
    }
}

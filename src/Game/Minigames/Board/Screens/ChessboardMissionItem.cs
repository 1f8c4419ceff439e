using static Engine.Anchor;

namespace Trovano;

/// <summary>A cell of the board with its task and progress. A finished one lies on a golden plate.</summary>
sealed class ChessboardMissionItem : Component
{
    /// <summary>From this number on the cell leaves the number out, because it would be too small to read. The bubble of the cell shows it.</summary>
    const int LargestNumber = 10_000;

    static readonly Colour ink = Colour.Hex("8b4246");

    public ChessboardMissionItemData mData { get; private set; } = null!;

    public static GameObject Build(ChessboardMissionItemData mission, Action<ChessboardMissionItem> touched)
    {
        bool isDone = mission.IsFinish;
        var cell = InItsPlace(Kit.TouchArea($"Cell{mission.Row.id}"), mission).And<PressedSmaller>().And<Button>();
        var item = cell.Add<ChessboardMissionItem>(i => i.mData = mission);
        return cell.OnClick(() => touched(item)).With(
            isDone ? null : Kit.Bar("Bar", mission.Share, Hue.Gold).Wide(Bottom, 10, 14, 16, 16),
            Kit.Icon("Icon", "", 84).At(Centre, 0, isDone ? 14 : 22).Set<Image>(i => ShowPicture(i, mission.Row)),
            Kit.Text("Number", Tell(mission), isDone ? Theme.Number.At(25) : Theme.Head.At(25).In(ink)).BestFit().Wide(Bottom, isDone ? 12 : 24, 30, 8, 8),
            isDone ? Kit.Tick("Tick", 42).At(TopRight, -4, -4) : null);
    }

    /// <summary>The ground of a cell. It is a separate object because the lines of light are drawn over the gold, but under pictures and numbers.</summary>
    public static GameObject Plate(ChessboardMissionItemData mission) =>
        InItsPlace(Kit.Box("Plate"), mission).With(mission.IsFinish ? Kit.Panel("Done", Look.Chosen, Hue.Gold, 22).Fill(7, 7, 7, 7) : null);

    static GameObject InItsPlace(GameObject part, ChessboardMissionItemData mission)
    {
        var place = BoardFace.PlaceOf(mission.Row.id);
        return part.At(Centre, place.X, place.Y, BoardFace.Square, BoardFace.Square);
    }

    static string Tell(ChessboardMissionItemData mission) =>
        mission.Total < LargestNumber ? $"{mission.Progress:N0}/{mission.Total:N0}" : Texts.Format("percent", (int)(mission.Share * 100));

    static void ShowPicture(Image icon, ChessboardMissionRow row)
    {
        var rewards = RewardManager.Instance;
        switch (row.type)
        {
            case EventMissionType.CoinCollect: rewards.SetIconSprite(icon, row.limit, RewardType.Coin); break;
            case EventMissionType.CollectProps: rewards.SetIconSprite(icon, $"{row.type}_{row.limit}", RewardType.Chessboard); break;
            case EventMissionType.Transfer: rewards.SetIconSprite(icon, row.Animal + "0", RewardType.Animal); break;
            default: rewards.SetIconSprite(icon, row.type.ToString(), RewardType.Chessboard); break;
        }
    }
}

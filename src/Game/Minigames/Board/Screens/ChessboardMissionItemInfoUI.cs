/*
 * Shows one cell's task in a bubble that is built once, hidden, and moved to whichever cell was
 * touched. Show fills and places it, Hide closes it, and Leave closes the whole page before it
 * starts the way to the task.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>A bubble over a cell that tells what has to be done for it, with a button that leads there.</summary>
sealed class ChessboardMissionItemInfoUI : Component
{
    /// <summary>
    /// The board is 628 wide, so the bubble's middle may move 79 to either side before it would
    /// stick out.
    /// </summary>
    const float Width = 470, Height = 144, MostAside = (BoardFace.Across - Width) / 2, Above = BoardFace.Square / 2 + Height / 2 + 2;

    TaskBubble ground = null!;
    GameObject go = null!;
    Text tipsText = null!, progress = null!;
    ChessboardMissionItemData? mission;

    public static GameObject Build()
    {
        var bubble = Kit.TouchArea("Bubble").At(Centre, 0, 0, Width, Height);
        var ui = bubble.Add<ChessboardMissionItemInfoUI>();
        bubble.Add<UIBack>(b => b.hideUIEvent.Add(ui, static u => u.Hide()));
        return bubble.OnClick(ui, static u => u.Hide()).With(
            Kit.Box("Ground").Fill().And<TaskBubble>().Is(out ui.ground),
            Kit.Text("Tips", "", Theme.Head.At(26), Left, wraps: true).BestFit().Is(out ui.tipsText),
            Kit.Text("Progress", "", Theme.Head.At(25).In(Theme.QuietInk), Left).Is(out ui.progress),
            Kit.Button("Go", Hue.Green, "", style: Theme.Label.At(28)).Term("festivalGo").ComesFirst().At(Right, -16, 0, 124, 76)
                .OnClick(ui, static u => u.Leave()).Is(out ui.go)).Hidden();
    }

    /// <summary>Opens the bubble for this cell; a second touch of the same cell closes it.</summary>
    public void Show(ChessboardMissionItemData about)
    {
        // This has to be read before the next two lines overwrite what it compares. Another cell's
        // touch moves the open bubble instead of closing it.
        bool isShown = Object.On && mission == about;
        mission = about;
        Object.On = !isShown;
        var cell = BoardFace.PlaceOf(about.Row.id);
        float aside = Math.Clamp(cell.X, -MostAside, MostAside);
        Object.At(Centre, aside, cell.Y + Above);
        // The tail makes up for the clamp: a cell at -219 leaves the bubble at -79 and the tail at
        // -140.
        ground.PointsAt = cell.X - aside;
        tipsText.Value = Texts.Get(about.Row.text);
        go.On = about.HasWay;
        progress.Value = $"{about.Progress:N0} / {about.Total:N0}";
        // The texts leave 154 free for the button, which takes 124 and stands 16 from the edge.
        float beside = go.On ? 154 : 24;
        tipsText.Object.Wide(Top, -12, 80, 24, beside);
        progress.Object.Wide(Bottom, 12, 32, 24, beside);
    }

    public void Hide() => Object.On = false;

    void Leave()
    {
        Object.GetInParents<ChessboardMenuUI>()?.Close();
        mission?.Go();
    }
}

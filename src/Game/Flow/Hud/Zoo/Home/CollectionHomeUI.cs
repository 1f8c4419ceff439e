using static Engine.Anchor;

namespace Trovano;

/// <summary>
/// The panel behind "More", with the buttons that have no place in the columns. It has four groups in a fixed order. Any touch closes it.
/// </summary>
public sealed class CollectionHomeUI : Component
{
    const int Columns = 3, FewestColumns = 2;
    const float Margin = 24, HeadHeight = 38, Gap = 2, NarrowCell = 134;

    static readonly (HomePlace Place, string Term)[] groups =
    [
        (HomePlace.HubWhile, "homeGroupWhile"), (HomePlace.HubDay, "homeGroupDay"), (HomePlace.HubBoard, "homeGroupBoard"), (HomePlace.HubYou, "homeGroupYou"),
    ];

    GameObject panel = null!;
    readonly List<(HomePlace Place, GameObject Head, Grid Cells)> shelves = [];

    public bool IsOpen => Object.On;

    internal static GameObject Build()
    {
        var column = Kit.Column("Groups", Gap).Fill(Margin, 20, Margin, 16);
        var root = Kit.Box("Collection").Fill().Hidden();
        var hub = root.Add<CollectionHomeUI>();
        foreach (var (place, term) in groups)
        {
            var head = Kit.Text("Head", "", Theme.Head.At(23).In(Colour.Hex("a0693a"))).Term(term).Sized(0, HeadHeight);
            var cells = Kit.Grid(place.ToString(), Columns, HomeFaces.Cell, gap: 0, cellWidth: HomeFaces.Cell).Sized(0, HomeFaces.Cell);
            hub.shelves.Add((place, head, cells.Get<Grid>()!));
            column.With(head, cells);
        }
        hub.panel = Kit.Panel("Panel", Look.PlainCloth, radius: 34)
            .At(TopRight, -HomeBoard.Side - HomeFaces.Width - HomeBoard.Gap, 6 - HomeBoard.LiveFrom, Columns * HomeFaces.Cell + 2 * Margin, 0).Outermost()
            .And<Entrance>().Set<Panel>(static p => p.TakesTouches = false).With(column);
        return root.And<UIBack>(b => b.hideUIEvent.Add(hub, static h => h.Close()))
            .With(Kit.TouchArea("Around").Everywhere().OnClick(hub, static h => h.Close()), hub.panel);
    }

    internal GameObject Shelf(HomePlace place) => shelves.Find(s => s.Place == place).Cells.Object;

    public void OnButtonClick()
    {
        Object.On = true;
        SetPanelWidthAndHeight();
    }

    public void Close() => Object.Leave(() => Object.On = false);

    /// <summary>
    /// Fits the panel to its buttons: groups without buttons are hidden, groups without clocks are lower, and the panel is as wide as its
    /// fullest group. The keys begin at the first button with something to take.
    /// </summary>
    internal void SetPanelWidthAndHeight()
    {
        // On a weekend full of offers, a store in China may have more buttons than fit below each other.
        if (Arrange(Columns, HomeFaces.Cell) > Object.Rect.Height - HomeBoard.LiveFrom) Arrange(Columns + 1, NarrowCell);
    }

    /// <summary>Returns the panel's height.</summary>
    float Arrange(int columns, float cellWidth)
    {
        float height = 36;
        int widest = FewestColumns;
        HomeUI? first = null;
        foreach (var (_, head, cells) in shelves)
        {
            int shown = 0;
            bool timed = false;
            foreach (var cell in cells.Object.Children)
            {
                if (!cell.On) continue;
                shown++;
                if (cell.Get<HomeUI>() is { } button && (first is null || first.ToTake == 0 && button.ToTake > 0)) first = button;
                timed |= cell.Get<HomeUI>() is { } face && (face.IsTimed || face.progress is not null);
            }
            head.On = cells.Object.On = shown > 0;
            if (shown == 0) continue;
            widest = Math.Clamp(shown, widest, columns);
            float cellHeight = timed ? HomeFaces.Cell : HomeFaces.ShortCell, rows = (shown + columns - 1) / columns;
            (cells.Columns, cells.Cell) = (columns, new(cellWidth, cellHeight));
            cells.Object.Sized(0, rows * cellHeight);
            head.Get<Text>()!.Align = Texts.RightToLeft ? Right : Left;
            height += rows * cellHeight + HeadHeight + 2 * Gap;
        }
        foreach (var (_, _, cells) in shelves)
            foreach (var cell in cells.Object.Children) cell.Get<Button>()!.IsFirst = cell.Get<HomeUI>() == first;
        panel.Rect.SetSize(widest * cellWidth + 2 * Margin, height);
        return height;
    }
}

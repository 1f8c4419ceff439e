/*
 * Turns the fill order into the index steps with which OptimizeScrollView extends or shortens its
 * row of cells.
 */
namespace Trovano;

public enum VerticalFillOrder { TOP_DOWN = 0, BOTTOM_UP = 1 }

/// <summary>Counts the entries of a list from the top, or from the bottom.</summary>
public abstract class ListViewDataSource : ScrollDataSource
{
    public VerticalFillOrder FillOrder;

    /// <summary>
    /// The step to the entry below. Bottom-up, entry 4 lies below entry 5, so it is -1.
    /// </summary>
    int Down => FillOrder == VerticalFillOrder.TOP_DOWN ? 1 : -1;

    public override int FetchPrevFrontIndex() => Within(currentFrontIndex - Down);
    public override int FetchNextFrontIndex() => Within(currentFrontIndex + Down);
    public override int FetchPrevBackIndex() => Within(currentBackIndex - Down);
    public override int FetchNextBackIndex() => Within(currentBackIndex + Down);

    /// <summary>
    /// An unchanged index tells Adjust to stop: of 10 entries, 9 + 1 stays 9.
    /// </summary>
    int Within(int index) => Math.Clamp(index, 0, Math.Max(0, NumberOfCellsInTableView() - 1));
}

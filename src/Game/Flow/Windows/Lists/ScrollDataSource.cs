namespace Trovano;

/// <summary>The data of a long list: the number of entries, the height of each, and how a cell is filled.</summary>
public abstract class ScrollDataSource
{
    /// <summary>The indices of the entries in the highest and in the lowest cell.</summary>
    public int currentFrontIndex, currentBackIndex;

    public abstract int NumberOfCellsInTableView();
    public abstract float CellSizeForIndex(OptimizeScrollView view, int index);
    public abstract void UpdateItemAtIndex(ScrollCell cell, int index);

    public virtual ScrollCell CreateCellAtInfo(GameObject parent)
    {
        var cell = Kit.Box("ScrollCell");
        parent.Add(cell);
        return cell.Add<ScrollCell>();
    }

    public abstract int FetchPrevFrontIndex();
    public abstract int FetchNextFrontIndex();
    public abstract int FetchPrevBackIndex();
    public abstract int FetchNextBackIndex();
}

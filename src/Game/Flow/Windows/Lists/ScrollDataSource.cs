namespace Trovano;

/// <summary>What a long list shows: how many entries, how large each is, and how a cell is filled with one.</summary>
public abstract class ScrollDataSource
{
    /// <summary>The entries in the uppermost and in the lowest cell.</summary>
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

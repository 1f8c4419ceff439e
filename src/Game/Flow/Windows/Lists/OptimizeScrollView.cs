namespace Trovano;

/// <summary>
/// A list of any length that has only as many cells as fit into its view. One that leaves the view at one end is filled anew and used at
/// the other.
/// </summary>
public class OptimizeScrollView : Component
{
    readonly LinkedList<ScrollCell> cells = [];
    ScrollDataSource? _dataSource;

    public ScrollView _scrollRect = null!;
    public int _spacing;

    protected virtual bool FillsFromBottom => false;

    public ScrollDataSource? GetDataSource() => _dataSource;

    public virtual void SetDataSource(ScrollDataSource source) => _dataSource = source;

    /// <summary>Must be called after the data has changed.</summary>
    public void ReloadData(bool resetPosition)
    {
        if (_dataSource is not { } data) return;
        foreach (var old in cells) old.Object.DestroyNow();
        cells.Clear();
        int count = data.NumberOfCellsInTableView();
        float height = Math.Max(0, count - 1) * _spacing;
        for (int i = 0; i < count; i++) height += data.CellSizeForIndex(this, i);
        var content = _scrollRect.Content;
        content.SizeDelta = content.SizeDelta with { Y = height };
        if (resetPosition) _scrollRect.VerticalPosition = FillsFromBottom ? 0 : 1;
        if (count == 0) return;
        data.currentFrontIndex = data.currentBackIndex = 0;
        float first = data.CellSizeForIndex(this, 0);
        cells.AddFirst(Fill(data.CreateCellAtInfo(content.Object), 0, FillsFromBottom ? height - first : 0));
        Adjust();
    }

    public override void OnAfterUpdate() => Adjust();

    void Adjust()
    {
        if (_dataSource is not { } data || cells.Count == 0) return;
        float top = (1 - _scrollRect.VerticalPosition) * _scrollRect.Range.Y, bottom = top + _scrollRect.Viewport.Size.Y;
        while (cells.Last!.Value.Bottom < bottom && data.FetchNextBackIndex() is var next && next != data.currentBackIndex)
        {
            float at = cells.Last.Value.Bottom + _spacing;
            var cell = Take(cells.First!, cells.First!.Value.Bottom < top, data.FetchNextFrontIndex, ref data.currentFrontIndex);
            cells.AddLast(Fill(cell, data.currentBackIndex = next, at));
        }
        while (cells.First!.Value.Top > top && data.FetchPrevFrontIndex() is var previous && previous != data.currentFrontIndex)
        {
            float at = cells.First.Value.Top - _spacing - data.CellSizeForIndex(this, previous);
            var cell = Take(cells.Last!, cells.Last!.Value.Top > bottom, data.FetchPrevBackIndex, ref data.currentBackIndex);
            cells.AddFirst(Fill(cell, data.currentFrontIndex = previous, at));
        }
    }

    // Returns the cell at the other end if it is out of sight, else a new one.
    ScrollCell Take(LinkedListNode<ScrollCell> far, bool isOutOfSight, Func<int> next, ref int farIndex)
    {
        if (!isOutOfSight || cells.Count == 1) return _dataSource!.CreateCellAtInfo(_scrollRect.Content.Object);
        farIndex = next();
        cells.Remove(far);
        return far.Value;
    }

    ScrollCell Fill(ScrollCell cell, int index, float top)
    {
        cell.Place(top, _dataSource!.CellSizeForIndex(this, index));
        _dataSource.UpdateItemAtIndex(cell, index);
        return cell;
    }
}

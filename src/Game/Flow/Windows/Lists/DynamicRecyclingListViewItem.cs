namespace Trovano;

/// <summary>An object that shows a page. The list uses it again for other pages.</summary>
public abstract class DynamicRecyclingListViewItem : Component
{
    public DynamicRecyclingListView? parentList { get; private set; }
    public int pageIndex { get; private set; }

    public void NotifyCurrentAssignment(DynamicRecyclingListView list, int index) => (parentList, pageIndex) = (list, index);

    public abstract void OnPageLoaded(DynamicRecyclingListView.VirtualPage virtualPage, int pageIndex);
}

namespace Trovano;

/// <summary>Shows one page after another, as the list hands them to it.</summary>
public abstract class DynamicRecyclingListViewItem : Component
{
    public DynamicRecyclingListView? parentList { get; private set; }
    public int pageIndex { get; private set; }

    public void NotifyCurrentAssignment(DynamicRecyclingListView list, int index) => (parentList, pageIndex) = (list, index);

    public abstract void OnPageLoaded(DynamicRecyclingListView.VirtualPage virtualPage, int pageIndex);
}

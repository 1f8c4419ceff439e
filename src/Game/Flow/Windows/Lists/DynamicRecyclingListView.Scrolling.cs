namespace Trovano;

// The way to a page.
public sealed partial class DynamicRecyclingListView
{
    public void SnapToPage(int pageIdx) => ScrollRect.VerticalPosition = GetPageScrollPosition(pageIdx);

    /// <summary>Where the list has to stand so that the page is in its middle: 1 is the top, 0 the bottom.</summary>
    public float GetPageScrollPosition(int pageIdx)
    {
        float range = ScrollRect.Range.Y;
        return range <= 0 ? 0 : 1 - Math.Clamp((Middle(pageIdx) - ScrollRect.Viewport.Height / 2) / range, 0, 1);
    }

    float Middle(int pageIdx)
    {
        pageIdx = Math.Clamp(pageIdx, 0, virtualPages.Count);
        return Below(pageIdx) + (pageIdx < virtualPages.Count ? virtualPages[pageIdx].pageSize / 2 : 0);
    }
}

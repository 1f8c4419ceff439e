namespace Trovano;

// Scrolling to a page.
public sealed partial class DynamicRecyclingListView
{
    public void SnapToPage(int pageIdx) => ScrollRect.VerticalPosition = GetPageScrollPosition(pageIdx);

    public void ScrollToPage(int pageIdx, float scrollScale) => Run(ScrollToPageRoutine(pageIdx, scrollScale));

    /// <summary>Takes longer for pages that are further away, but not in proportion.</summary>
    public Steps ScrollToPageRoutine(int pageIdx, float scrollScale)
    {
        const float least = 0.3f, forLayout = 0.01f;
        yield return RealSeconds(forLayout);
        float target = GetPageScrollPosition(pageIdx);
        float seconds = scrollScale * (MathF.Sqrt(MathF.Abs(target - ScrollRect.VerticalPosition)) + least);
        yield return All(Auto.MoveTo(ScrollRect, target, seconds, EaseType.CubeInOut, unscaled: true));
    }

    /// <summary>The scroll position at which the page is in the middle: 1 is the top of the list, 0 the bottom.</summary>
    public float GetPageScrollPosition(int pageIdx)
    {
        float range = ScrollRect.Range.Y;
        return range <= 0 ? 0 : 1 - Math.Clamp((Middle(pageIdx) - ScrollRect.Viewport.Height / 2) / range, 0, 1);
    }

    /// <summary>The distance from the upper edge of the view to the middle of the page.</summary>
    public float GetPagePosition(int pageIdx) => Middle(pageIdx) - ScrollRect.Content.AnchoredPosition.Y;

    float Middle(int pageIdx)
    {
        pageIdx = Math.Clamp(pageIdx, 0, virtualPages.Count);
        return Below(pageIdx) + (pageIdx < virtualPages.Count ? virtualPages[pageIdx].pageSize / 2 : 0);
    }
}

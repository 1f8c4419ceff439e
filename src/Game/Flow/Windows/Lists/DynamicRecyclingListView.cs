namespace Trovano;

/// <summary>
/// A long list of pages that may differ in height and kind. It has only as many objects as can be seen: one that leaves the view at one end
/// is used again at the other. For rows of one kind <see cref="ListView"/> is simpler.
/// </summary>
public sealed partial class DynamicRecyclingListView : Component
{
    List<VirtualPage> virtualPages = [];

    /// <summary>
    /// The holders are used as a ring: this is the holder at the top, and the index of its page, which may be -1 above the first page.
    /// </summary>
    DynamicRecyclingPageHolder[] childItems = [];
    int childBufferStart, sourceDataRowStart;

    /// <summary>The height of the view and of the lowest page for which the holders were made.</summary>
    float previousBuildHeight, previousLowest;
    bool ignoreScrollChange;

    /// <summary>If this is more than the height of the view, there are enough holders for this height.</summary>
    public float PreAllocHeight;

    public float paddingTop, paddingBottom;

    /// <summary>Told of each new object that shows pages.</summary>
    public readonly ChangeList<DynamicRecyclingListViewItem> OnPageCreated = new();

    public static GameObject Build(string name)
    {
        var content = Kit.Box("Content").Wide(Anchor.Top, 0, 0);
        var viewport = Kit.TouchArea("Viewport").Fill().And<ClipBox>(static c => c.Radius = 24).With(content);
        return Kit.Box(name).With(viewport).And<ScrollView>(s => (s.Viewport, s.Content) = (viewport.Rect, content.Rect)).And<DynamicRecyclingListView>();
    }

    public ScrollView ScrollRect => field ??= Get<ScrollView>()!;
    public IReadOnlyList<DynamicRecyclingPageHolder> ChildItems => childItems;

    public override void OnEnable()
    {
        ignoreScrollChange = false;
        ScrollRect.Changed.Add(this, OnScrollChanged);
    }

    public override void OnDisable() => ScrollRect.Changed.Remove(this, OnScrollChanged);

    public void SetVirtualPages(List<VirtualPage> pages)
    {
        virtualPages = pages;
        Refresh();
    }

    /// <summary>Must be called after the pages have changed.</summary>
    public void Refresh()
    {
        ignoreScrollChange = true;
        ScrollRect.Content.SetSize(height: Below(virtualPages.Count) + paddingBottom);
        ignoreScrollChange = false;
        ReorganiseContent(clearContents: true);
    }

    static void OnScrollChanged(DynamicRecyclingListView list, Vector2 normalisedPos)
    {
        if (!list.ignoreScrollChange) list.ReorganiseContent(clearContents: false);
    }

    /// <summary>The distance from the upper end of the content to the top of a page.</summary>
    float Below(int pageIdx)
    {
        float height = paddingTop;
        for (int i = 0; i < pageIdx; i++) height += virtualPages[i].pageSize;
        return height;
    }

    /// <summary>Makes more holders if more pages can be seen at once. They are never removed again. True if it made any.</summary>
    bool CheckChildItems()
    {
        const int margin = 2;
        float height = MathF.Max(ScrollRect.Viewport.Height, PreAllocHeight);
        if (virtualPages.Count == 0) return false;
        float lowest = virtualPages.Min(static page => page.pageSize);
        if (childItems.Length > 0 && height <= previousBuildHeight && lowest >= previousLowest) return false;
        int needed = (int)MathF.Round(height / lowest + 0.5f) + margin;
        int had = childItems.Length;
        if (needed > had) Array.Resize(ref childItems, needed);
        for (int i = had; i < childItems.Length; i++) childItems[i] = DynamicRecyclingPageHolder.Under(ScrollRect.Content.Object);
        (previousBuildHeight, previousLowest) = (height, lowest);
        return true;
    }

    /// <summary>The index of the first page that has a holder: one above the first that can be seen.</summary>
    int FirstAtHand()
    {
        float scrolled = ScrollRect.Content.AnchoredPosition.Y, sum = paddingTop;
        int index = 0;
        for (; index < virtualPages.Count - 1 && sum + virtualPages[index].pageSize <= scrolled; index++) sum += virtualPages[index].pageSize;
        return index - 1;
    }

    void ReorganiseContent(bool clearContents)
    {
        if (clearContents) ScrollRect.StopMovement();
        bool rebuilt = CheckChildItems();
        int count = childItems.Length, start = FirstAtHand(), moved = start - sourceDataRowStart;
        if (clearContents || rebuilt || Math.Abs(moved) >= count)
        {
            (childBufferStart, sourceDataRowStart) = (0, start);
            for (int i = 0; i < count; i++) UpdateChild(childItems[i], start + i);
            return;
        }
        for (; sourceDataRowStart < start; sourceDataRowStart++)
        {
            UpdateChild(childItems[childBufferStart], sourceDataRowStart + count);
            childBufferStart = (childBufferStart + 1) % count;
        }
        for (; sourceDataRowStart > start; sourceDataRowStart--)
        {
            childBufferStart = (childBufferStart + count - 1) % count;
            UpdateChild(childItems[childBufferStart], sourceDataRowStart - 1);
        }
    }

    void UpdateChild(DynamicRecyclingPageHolder holder, int pageIdx)
    {
        holder.Object.On = pageIdx >= 0 && pageIdx < virtualPages.Count;
        if (!holder.Object.On) return;
        var page = virtualPages[pageIdx];
        if (holder.page is not { Alive: true } shown || shown.Object.Name != page.pagePrefab.Object.Name)
        {
            holder.page.Live?.Object.DestroyNow();
            var made = page.pagePrefab.Object.Copy(parent: holder.Object);
            made.Name = page.pagePrefab.Object.Name;
            holder.page = made.Fill().Get<DynamicRecyclingListViewItem>()!;
            OnPageCreated.Invoke(holder.page);
        }
        holder.Object.Wide(Anchor.Top, -Below(pageIdx), page.pageSize);
        holder.page!.Object.On = true;
        holder.page.NotifyCurrentAssignment(this, pageIdx);
        holder.page.OnPageLoaded(page, pageIdx);
    }
}

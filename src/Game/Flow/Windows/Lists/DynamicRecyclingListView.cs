namespace Trovano;

/// <summary>
/// A long list of pages that may differ in height and in kind, with only as many objects as are seen: a page that leaves at one
/// end makes room for the one that comes at the other. For rows of one kind <see cref="ListView"/> is simpler.
/// </summary>
public sealed partial class DynamicRecyclingListView : Component
{
    List<VirtualPage> virtualPages = [];

    /// <summary>A ring: the holder of the first page, and the page that it shows, which may be one before the first.</summary>
    DynamicRecyclingPageHolder[] childItems = [];
    int childBufferStart, sourceDataRowStart;

    /// <summary>What the holders were made for: the height that is seen, and the lowest page.</summary>
    float previousBuildHeight, previousLowest;
    bool ignoreScrollChange;

    /// <summary>Makes holders for that height even where less is seen.</summary>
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

    /// <summary>After the pages have changed.</summary>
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

    /// <summary>From the upper end of the content down to a page.</summary>
    float Below(int pageIdx)
    {
        float height = paddingTop;
        for (int i = 0; i < pageIdx; i++) height += virtualPages[i].pageSize;
        return height;
    }

    /// <summary>Makes more holders when more pages are seen at once. There are never fewer again.</summary>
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

    /// <summary>One page above those that are seen stays at hand.</summary>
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

/*
 * Tests lists made of pages: DynamicRecyclingListView, which shares a few holders among many
 * virtual pages, and the snapping that lets a scroll view rest on a page. The constructor builds a
 * view 500 high on a canvas and counts the holders made. Fill hands the list its pages, ScrollBy
 * moves it, and Shown tells which pages have an active holder.
 */
namespace Game.Tests.Windows;

public class LongListTests : FreshGame
{
    sealed class Page : DynamicRecyclingListViewItem
    {
        /// <summary>
        /// Counts loads over all pages of one game, so that a test can tell a kept page from one
        /// loaded again.
        /// </summary>
        public static readonly PerGame<int> Loaded = new(static () => 0);
        public string Kind = "";

        public override void OnPageLoaded(DynamicRecyclingListView.VirtualPage virtualPage, int pageIndex)
        {
            Object.Name = Kind;
            Loaded.Value++;
        }
    }

    readonly GameObject screen;
    readonly DynamicRecyclingListView list;
    int made;

    public LongListTests()
    {
        var content = Kit.Box("Content").Wide(Anchor.Top, 0, 0);
        var viewport = Kit.TouchArea("Viewport").Fill().With(content);
        screen = Kit.Box("List").Sized(400, 500).With(viewport).And<ScrollView>(s => (s.Viewport, s.Content) = (viewport.Rect, content.Rect));
        list = screen.Add<DynamicRecyclingListView>();
        list.OnPageCreated.Add(_ => made++);
        Scene.Add(new GameObject("canvas").And<Canvas>().With(screen));
        Frames(1);
    }

    void Fill(int count, float height = 100)
    {
        var kinds = new[] { "odd", "even" }.Select(static kind => Kit.Box(kind).Sized(400, 100).Add<Page>(p => p.Kind = kind)).ToArray();
        // The prefab changes every 50 pages: 0 to 49 use the first, 50 to 99 the second. A jump
        // from one end to the other therefore needs holders for another prefab.
        list.SetVirtualPages(
            [.. Enumerable.Range(0, count).Select(i => new DynamicRecyclingListView.VirtualPage { pageSize = height, pagePrefab = kinds[i / 50 % 2] })]);
    }

    string Shown => string.Join(' ', list.ChildItems.Where(static holder => holder.Object.On).Select(static holder => holder.page!.pageIndex).Order());

    /// <summary>
    /// Content moves up as the list scrolls down, hence the positive Y. Changed is raised by hand,
    /// so the list reacts at once and no frame has to pass.
    /// </summary>
    void ScrollBy(float down)
    {
        list.ScrollRect.Content.AnchoredPosition += new Vector2(0, down);
        list.ScrollRect.Changed.Invoke(default);
    }

    [Fact]
    public void A_hundred_pages_need_only_the_holders_that_are_seen()
    {
        Fill(100);
        Assert.Equal("0 1 2 3 4 5 6", Shown);
        int before = made;
        int first = list.ChildItems.Count(static holder => holder.page is not null);
        ScrollBy(250);
        // The view now spans 250 to 750, which touches pages 2 to 7. One more is kept ready on
        // either side.
        Assert.Equal("1 2 3 4 5 6 7 8", Shown);
        int loaded = Page.Loaded.Value;
        ScrollBy(100);
        Assert.Equal("2 3 4 5 6 7 8 9", Shown);
        // Of the eight pages only page 9 is new. The other seven must stay as they are and not be
        // loaded again.
        Assert.Equal(loaded + 1, Page.Loaded.Value);
        // Eight holders are needed at most so far. New ones are made only for those that were
        // lacking after Fill, and the second scroll makes do with the one that page 1 gave up.
        Assert.Equal(before + (8 - first), made);
        list.SnapToPage(99);
        Assert.EndsWith("98 99", Shown);
        list.SnapToPage(0);
        Assert.StartsWith("0 1 2", Shown);
    }

    [Fact]
    public void Pages_come_to_the_middle_as_far_as_the_list_reaches()
    {
        Fill(11);
        // Eleven pages are 1100 high, which leaves 600 to scroll. The middle of page 5 is at 550,
        // so 300 must be scrolled, which is 0.5. Pages 0 and 10 cannot reach the middle and are
        // held at the ends, 1 and 0.
        Assert.Equal((1, 0.5f, 0), (list.GetPageScrollPosition(0), list.GetPageScrollPosition(5), list.GetPageScrollPosition(10)));
        list.ScrollToPage(5, 1);
        Frames(90);
        Assert.Equal(0.5f, list.ScrollRect.VerticalPosition, 3);
        // Its middle at 550 less the 300 scrolled gives 250, half the height of the view.
        Assert.Equal(250, list.GetPagePosition(5), 0);
        // Two pages are shorter than the view, so there is nothing to scroll and no range to
        // divide by.
        Fill(2);
        Assert.Equal(0, list.GetPageScrollPosition(1));
        Fill(0);
        Assert.Equal("", Shown);
    }

    /// <summary>
    /// Five pages rest at 0, 0.25, 0.5, 0.75 and 1. The start 0.375 is midway between two of them
    /// and must end at 0.5; 0.7 is nearest to 0.75. A single page has nowhere to go and stays at 1.
    /// </summary>
    [Theory]
    [InlineData(5, 0.375f, 0.5f)]
    [InlineData(5, 0.7f, 0.75f)]
    [InlineData(1, 1, 1)]
    public void A_list_of_pages_rests_on_the_nearest(int pages, float from, float rest)
    {
        var paged = Kit.List("Pages", gap: 0).Sized(400, 500);
        for (int i = 0; i < pages; i++) paged.Find("Viewport/Content")!.Add(Kit.Box("Page").Sized(400, 500));
        Scene.Root.Find("canvas")!.Add(paged.And<BrumoScrollRectSnap>());
        Frames(1);
        var view = paged.Get<ScrollView>()!;
        view.VerticalPosition = from;
        Frames(120);
        Assert.Equal(rest, view.VerticalPosition, 3);
    }

    /// <summary>
    /// The result is an index: 0.25 and 0.75 are both 0.25 away, and the earlier one, at index 1,
    /// wins.
    /// </summary>
    [Fact]
    public void Of_two_points_equally_near_the_first_counts() => Assert.Equal(1, ScrollRectSnap.FindNearest(0.5f, [0, 0.25f, 0.75f, 1]));
}

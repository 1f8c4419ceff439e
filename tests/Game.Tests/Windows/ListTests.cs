/*
 * Checks that ListView shows the right entries at both ends of a list while it keeps only a
 * handful of cells. Open builds the list on a canvas with a numbered data source, and Seen reads
 * back the names of the cells within the view. The cells are named after their index, which is how
 * a wrong or stale cell would come to light.
 */
namespace Game.Tests.Windows;

public class ListTests : FreshGame
{
    sealed class Numbers(int count) : ListViewDataSource
    {
        public override int NumberOfCellsInTableView() => count;
        /// <summary>
        /// Two different heights make sure that positions are summed up and not multiplied from a
        /// single size.
        /// </summary>
        public override float CellSizeForIndex(OptimizeScrollView view, int index) => index % 2 == 0 ? 100 : 60;
        public override void UpdateItemAtIndex(ScrollCell cell, int index) => cell.Object.Name = $"{index}";
    }

    readonly GameObject screen = Kit.List("Numbers").Sized(400, 500);

    ListView Open(int count, VerticalFillOrder order)
    {
        // Kit.List brings its own layout for the content. It is removed first, because it would
        // compete with ListView over the places and the size.
        screen.Find("Viewport/Content")!.Get<FitSize>()!.DestroyNow();
        screen.Find("Viewport/Content")!.Get<Column>()!.DestroyNow();
        var list = screen.Add<ListView>(l => (l._scrollRect, l._spacing, l._verticalFill) = (screen.Get<ScrollView>()!, 10, order));
        Scene.Add(new GameObject("canvas").And<Canvas>().With(screen));
        Frames(1);
        list.SetDataSource(new Numbers(count));
        list.ReloadData(resetPosition: true);
        Frames(1);
        return list;
    }

    /// <summary>The entries that can be seen, from top to bottom.</summary>
    static string Seen(ListView list)
    {
        // The scroll position is 1 at the top and 0 at the bottom, so it is turned round to get
        // the distance scrolled. The 500 below is the height given to the screen.
        float top = (1 - list._scrollRect.VerticalPosition) * list._scrollRect.Range.Y;
        return string.Join(' ', list.Object.All<ScrollCell>().Where(c => c.Bottom > top && c.Top < top + 500).OrderBy(c => c.Top).Select(c => c.Object.Name));
    }

    /// <summary>
    /// With a gap of 10, entries 0 to 4 end at 460 and entry 5 starts at 470, so six entries touch
    /// a view of 500. Bottom-up lists start at their lower end with entry 0.
    /// </summary>
    [Theory]
    [InlineData(VerticalFillOrder.TOP_DOWN, "0 1 2 3 4 5", "994 995 996 997 998 999")]
    [InlineData(VerticalFillOrder.BOTTOM_UP, "999 998 997 996 995 994", "5 4 3 2 1 0")]
    public void A_thousand_entries_need_only_the_cells_that_fit(VerticalFillOrder order, string upperEnd, string lowerEnd)
    {
        var list = Open(1000, order);
        bool down = order == VerticalFillOrder.TOP_DOWN;
        Assert.Equal(down ? upperEnd : lowerEnd, Seen(list));
        // Small steps with a frame each make the list recycle its cells on the way, where one jump
        // would only test a fresh layout.
        for (int step = 0; step <= 200; step++) Scroll(down ? 1 - step / 200f : step / 200f);
        Assert.Equal(down ? lowerEnd : upperEnd, Seen(list));
        for (int step = 0; step <= 200; step++) Scroll(down ? step / 200f : 1 - step / 200f);
        Assert.Equal(down ? upperEnd : lowerEnd, Seen(list));
        Assert.InRange(list.Object.All<ScrollCell>().Count, 6, 9);

        void Scroll(float to)
        {
            list._scrollRect.VerticalPosition = to;
            Frames(1);
        }
    }

    [Fact]
    public void A_short_list_has_a_cell_for_each_entry() =>
        Assert.Equal("0 1 2", Seen(Open(3, VerticalFillOrder.TOP_DOWN)));
}

/*
 * Fills a recycling list with numbered pages of random colour and height. Build hands the list and
 * one page prefab to the component, OnStart then creates only the pages' data, and OnPageLoaded
 * puts the data of one page into a view.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>A hundred pages of two heights, to try out the long list by hand.</summary>
sealed class SwipieTest : Component
{
    public sealed record Data(Colour color, string title);

    static readonly Colour[] colours = [new(1, 0, 0), new(0, 1, 0), new(0, 0, 1)];

    public DynamicRecyclingListView listView = null!;
    public SwipieTestPage pagePrefab = null!;

    public override void OnStart()
    {
        const int pages = 100, high = 512, low = 256;
        var all = new List<DynamicRecyclingListView.VirtualPage>();
        for (int i = 1; i <= pages; i++)
        {
            var page = new DynamicRecyclingListView.VirtualPage { pageSize = World.Dice.Range(0, 100) <= 50 ? high : low, pagePrefab = pagePrefab };
            // The data travels with the virtual page, and OnPageLoaded reads it back by its type.
            // The titles run from #1 to #100.
            page.SetData(new Data(World.Dice.Pick(colours), $"#{i}"));
            all.Add(page);
        }
        listView.SetVirtualPages(all);
    }

    public static GameObject Build()
    {
        var list = DynamicRecyclingListView.Build("List").Fill(40, 40, 40, 40);
        // Only a pattern for the list, so it is not added to the box.
        var page = SwipieTestPage.Build();
        return Kit.Box("SwipieTest").Fill().With(list).And<SwipieTest>(t =>
            (t.listView, t.pagePrefab) = (list.Get<DynamicRecyclingListView>()!, page.Get<SwipieTestPage>()!));
    }
}

sealed class SwipieTestPage : DynamicRecyclingListViewItem
{
    Graphic backing = null!;
    Text text = null!;

    /// <summary>
    /// Sets both colour and text, because a reused view still shows its previous page. Without data
    /// of the expected type it leaves both as they were.
    /// </summary>
    public override void OnPageLoaded(DynamicRecyclingListView.VirtualPage virtualPage, int pageIndex)
    {
        if (virtualPage.GetData<SwipieTest.Data>() is not { } data) return;
        backing.Colour = data.color;
        text.Value = data.title;
    }

    public static GameObject Build()
    {
        var title = Kit.Text("Text", "", Theme.Hero).Fill();
        var page = Kit.Panel("SwipieTestPage", Look.Plain).With(title);
        return page.And<SwipieTestPage>(p => (p.backing, p.text) = (page.Get<Panel>()!, title.Get<Text>()!));
    }
}

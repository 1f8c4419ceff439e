/*
 * Tests TabView with three tabs, of which one page is open at a time. The constructor wires up the
 * tabs, adds the view to the scene and only then sets the delegate, which counts the changes in
 * told. Open names the tabs whose page is on, so two open pages would show up as two names.
 */
namespace Game.Tests.Windows;

public class TabViewTests : FreshGame
{
    readonly TabView tabs;
    int told;

    public TabViewTests()
    {
        var screen = new GameObject("ShopTabs");
        tabs = screen.Add<TabView>();
        foreach (string name in new[] { "Hats", "Looks", "Lassos" })
        {
            var tab = new GameObject(name);
            var (face, picked, page) = (Kit.Button("Face", Hue.Pale, name), new GameObject("Picked"), new GameObject("Page"));
            tabs._tabList.Add(tab.With(face, picked, page)
                .Add<TabItemView>(t => (t._tabButton, t._selected, t.panelContent) = (face.Get<Button>(), picked, page)));
            screen.Add(tab);
        }
        // A gap in the list must be tolerated. It is gone once the view is in the scene:
        // afterwards Lassos is at index 2 and not 3, and Open can read every entry.
        tabs._tabList.Insert(1, null);
        Scene.Add(screen);
        tabs.SetTabDelegate(_ => told++);
    }

    string Open => string.Join(' ', tabs._tabList.Where(static tab => tab!.panelContent!.On).Select(static tab => tab!.Object.Name));

    [Fact]
    public void One_page_is_open_and_its_tab_cannot_be_touched()
    {
        Assert.Equal("Hats", Open);
        tabs._tabList[2]!._tabButton!.Click.Invoke();
        Assert.Equal("Lassos", Open);
        Assert.Equal((1, 2), (told, tabs.GetIndex()));
        Assert.False(tabs._tabList[2]!._tabButton!.Object.On);
        // Indexes outside the list are ignored: the page stays and the delegate is not called.
        tabs.SwitchTo(5);
        tabs.SwitchTo(-1);
        Assert.Equal(("Lassos", 1), (Open, told));
    }

    [Fact]
    public void Steps_to_the_side_leave_hidden_tabs_out()
    {
        tabs.SwitchTo(2);
        tabs._tabList[0]!.SetEnable(false);
        // From Lassos the step wraps round to Hats, which is hidden, and so goes on to Looks. The
        // step back passes Hats again and ends at Lassos.
        tabs.Right();
        Assert.Equal("Looks", Open);
        tabs.Left();
        Assert.Equal("Lassos", Open);
        // With no tab left to go to, the step must end and keep the index, and not search round
        // for ever.
        foreach (var tab in tabs._tabList) tab!.SetEnable(false);
        tabs.Right();
        Assert.Equal(2, tabs.GetIndex());
    }
}

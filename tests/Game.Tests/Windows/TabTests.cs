/*
 * Checks that TabGroup asks for a page only when its tab is first picked and reuses it afterwards.
 * The callback notes each request and returns a new object; the test then compares the notes and
 * sees which pages and Select buttons are visible.
 */
namespace Game.Tests.Windows;

public class TabTests : FreshGame
{
    [Fact]
    public void A_page_is_made_when_its_tab_is_first_picked()
    {
        var made = new List<string>();
        var group = Scene.Add(new GameObject("tabs").With(Tab("Hats"), Tab("Looks"), Tab("Lassos")).And<TabGroup>()).Get<TabGroup>()!;
        group.SetCreateContextCall((_, name, index) =>
        {
            made.Add($"{name} {index}");
            return Scene.Add(new GameObject("page of " + name));
        });
        group.SetDefaultTagIndex(1);
        // Looks was already made as the default tab, so going back to it must not add a third
        // note. Hats is never picked and never made.
        Press("Lassos");
        Press("Looks");

        Assert.Equal(["Looks 1", "Lassos 2"], made);
        Assert.True(Scene.Root.Find("page of Looks")!.Shown);
        Assert.False(Scene.Root.Find("page of Lassos")!.Shown);
        // The Select button belongs to tabs that are not picked, so it is hidden on the open one.
        Assert.False(Scene.Root.Find("tabs/Looks/Select")!.Shown);
        Assert.True(Scene.Root.Find("tabs/Lassos/Select")!.Shown);
    }

    static GameObject Tab(string name)
    {
        var select = Kit.Button("Select", Hue.Pale, name);
        return new GameObject(name).With(select).And<TabGroupItem>(t => (t._tabPageName, t._selectButton) = (name, select));
    }

    /// <summary>
    /// Raises the click directly, without a touch, so no camera or layout is needed.
    /// </summary>
    static void Press(string tab) => Scene.Root.Find($"tabs/{tab}/Select")!.Get<Button>()!.Click.Invoke();
}

/*
 * Checks which pointer events reach which objects, and in what order, by feeding touches and
 * running frames. Canvas puts the parts on a new canvas, Touch feeds one state of a finger and
 * runs the frame that sends the events, and each Ear writes what it hears into a shared list.
 * Heard reads that list and empties it, so a check covers only what came since the last call. The
 * tests of lists use real buttons and scroll views from ListOfButtons and look at clicks and
 * scroll positions instead.
 */
namespace Engine.Tests.Canvas;

public class PointerTests : Fresh
{
    /// <summary>
    /// One list for all ears, so that the order of events between different objects can be checked
    /// too. It is static and outlives a test, which is why Canvas clears it.
    /// </summary>
    static readonly List<string> heard = [];

    /// <summary>
    /// Takes part in every event that the tests follow. An object needs one to show up in Heard.
    /// </summary>
    sealed class Ear : Component, IPointerEnter, IPointerDown, IInitialiseDrag, ISelect,
        IDeselect, IBeginDrag, IDrag, IPointerUp, IPointerClick, IDrop, IEndDrag, IPointerExit
    {
        void Note(string what) => heard.Add($"{Object.Name} {what}");

        public void OnPointerEnter(PointerEvent e) => Note("enter");
        public void OnPointerDown(PointerEvent e) => Note("down");
        public void OnInitialiseDrag(PointerEvent e) => Note("ready");
        public void OnSelect() => Note("select");
        public void OnDeselect() => Note("deselect");
        public void OnBeginDrag(PointerEvent e) => Note("begin");
        public void OnDrag(PointerEvent e) => Note("drag");
        public void OnPointerUp(PointerEvent e) => Note("up");
        /// <summary>
        /// The count is written down as well, so a double tap can be told from two single ones.
        /// </summary>
        public void OnPointerClick(PointerEvent e) => Note($"click {e.ClickCount}");
        public void OnDrop(PointerEvent e) => Note("drop");
        public void OnEndDrag(PointerEvent e) => Note("end");
        public void OnPointerExit(PointerEvent e) => Note("exit");
    }

    // The window has the same size as the design, so one pixel is one canvas unit.
    static GameObject Canvas(params ReadOnlySpan<GameObject?> parts)
    {
        heard.Clear();
        var canvas = Kit.Box("canvas").And<Engine.Canvas>().With(parts);
        return Scene.Add(canvas);
    }

    /// <summary>
    /// One call is one frame. A tap therefore takes two calls, down and up, and a drag needs a
    /// further call for each step.
    /// </summary>
    static void Touch(Vector2 at, bool down, int finger = 0)
    {
        Input.Feed(finger, at, down);
        Loop.Frame();
    }

    static string Heard()
    {
        string all = string.Join(", ", heard);
        heard.Clear();
        return all;
    }

    /// <summary>
    /// Areas are 200 wide and high and centred on the sides of a 720 x 1280 window. The left one
    /// covers x from 0 to 200 and the right one from 520 to 720, both with y from 540 to 740, so
    /// each point lies well inside its area.
    /// </summary>
    static readonly Vector2 left = new(100, 640), right = new(600, 640);

    static GameObject Area(string name, Anchor side) => Kit.TouchArea(name).At(side, 0, 0, 200, 200).And<Ear>();

    [Fact]
    public void A_press_a_drag_and_a_release_are_heard_in_order()
    {
        Canvas(Area("a", Anchor.Left), Area("b", Anchor.Right));
        Touch(left, true);
        Assert.Equal("a enter, a down, a ready, a select", Heard());
        Touch(left, false);
        // The end of a drag is told even though none began, since the area was made ready for one
        // at the press.
        Assert.Equal("a up, a click 1, a end, a exit", Heard());

        Touch(left, true);
        Heard();
        Touch(right, true);
        // Enter and exit follow the finger, but the drag stays with the object that was pressed.
        Assert.Equal("a exit, b enter, a begin, a drag", Heard());
        Touch(right, false);
        // Let go over another object, the press gives no click. The drop goes to what lies under
        // the finger, before the dragged object hears the end.
        Assert.Equal("a up, b drop, a end, b exit", Heard());
    }

    [Fact]
    public void The_rim_of_a_button_that_gives_way_still_clicks()
    {
        Canvas(Area("a", Anchor.Left).And<PressedSmaller>().And<Button>());
        // The area ends at y = 740, so this point is only 2 inside. Once the button has shrunk by
        // more than 2 in 100 about its centre, the finger is outside what is drawn, and the click
        // must come all the same.
        Vector2 rim = new(100, 738);
        Touch(rim, true);
        // Gives the button time to become smaller before the finger is lifted.
        for (int i = 0; i < 20; i++) Loop.Frame();
        Heard();
        Touch(rim, false);
        Assert.Contains("a click 1", Heard());
    }

    [Fact]
    public void Two_quick_taps_count_and_empty_ground_clears_the_selection()
    {
        Canvas(Area("a", Anchor.Left));
        for (int i = 0; i < 2; i++) { Touch(left, true); Touch(left, false); }
        Assert.Contains("a click 2", Heard());
        // There is no area at the right in this test, so the press meets nothing and only takes
        // the selection away.
        Touch(right, true);
        Assert.Equal("a deselect", Heard());
    }

    /// <summary>A back arrow, with a button of the screen behind it in the same corner.</summary>
    [Fact]
    public void A_double_tap_does_not_reach_what_the_first_one_has_uncovered()
    {
        var window = Kit.Box("window").Fill().With(Area("back", Anchor.Left));
        window.Find("back")!.And<Button>().OnClick(() => window.On = false);
        // The window comes last and so lies on top of the menu, whose area is in the same place.
        Canvas(Area("menu", Anchor.Left), Area("other", Anchor.Right), window);
        Tap(left);
        Assert.False(window.On);
        Heard();
        // These taps fall on the spot where the window has just vanished and must not press the
        // menu. The tap at the right shows that other places answer meanwhile.
        for (int i = 0; i < 3; i++) Tap(left);
        Assert.DoesNotContain("menu down", Heard());
        Tap(right);
        Assert.Contains("other click", Heard());

        // After a short wait the same spot works again, so it is not blocked for good.
        Frames(20);
        Tap(left);
        Assert.Contains("menu click", Heard());

        static void Tap(Vector2 at)
        {
            Touch(at, true);
            Touch(at, false);
        }
    }

    [Fact]
    public void A_mouse_that_presses_nothing_is_noticed()
    {
        Canvas(Area("a", Anchor.Left), Area("b", Anchor.Right));
        Touch(left, false);
        Touch(right, false);
        Assert.Equal("a enter, a exit, b enter", Heard());
        // While the function returns false nothing is told, not even that the pointer has left b.
        UIEvents.HearWhile(static () => false);
        Touch(left, false);
        Assert.Equal("", Heard());
    }

    [Fact]
    public void A_second_finger_does_nothing()
    {
        Canvas(Area("a", Anchor.Left));
        Touch(left, true, finger: 1);
        Touch(left, false, finger: 1);
        Assert.Equal("", Heard());
    }

    [Fact]
    public void With_the_interface_switched_off_touches_still_arrive()
    {
        Canvas(Area("a", Anchor.Left));
        Touch(left, true);
        Heard();
        UIEvents.HearWhile(static () => false);
        Touch(left, true);
        // The finger is still down, yet the press is brought to an end: up, end and exit, but no
        // click.
        Assert.Equal("a up, a end, a exit", Heard());
        Touch(left, false);
        Touch(left, true);
        // Input goes on counting the touch. Only the events to objects are held back.
        Assert.Equal((1, ""), (Input.TouchCount, Heard()));
    }

    static (GameObject List, int[] Clicks) ListOfButtons(int count)
    {
        // An array of one, so that the buttons' handlers and the caller share the same counter.
        var clicks = new int[1];
        // The list covers y from 680 to 1280 and x from 160 to 560. Rows are 100 high without
        // gaps, so 20 of them make 2000, of which 1400 can be scrolled.
        var list = Kit.List("list", gap: 0).At(Anchor.Top, 0, 0, 400, 600);
        for (int i = 0; i < count; i++) list.Find("Viewport/Content")!.Add(Kit.Button("row" + i, Hue.Green, "Go").Sized(0, 100).OnClick(() => clicks[0]++));
        Canvas(list);
        Loop.Frame();
        return (list, clicks);
    }

    [Fact]
    public void Dragging_a_list_by_one_of_its_buttons_clicks_nothing()
    {
        var (list, clicks) = ListOfButtons(20);
        var view = list.Get<ScrollView>()!;
        // 1 is the top of the list and 0 its end.
        Assert.Equal(1, view.VerticalPosition);
        var at = new Vector2(360, 900);
        Touch(at, true);
        Touch(at, false);
        Assert.Equal(1, clicks[0]);

        Touch(at, true);
        // Ten steps of 30 move the list by about 300 of 1400, to roughly 0.79. The range leaves
        // room for the start of the drag and for what the throw adds.
        for (int i = 0; i < 10; i++) Touch(at += new Vector2(0, 30), true);
        Touch(at, false);
        Assert.Equal(1, clicks[0]);
        Assert.InRange(view.VerticalPosition, 0.5f, 0.9f);
    }

    [Fact]
    public void A_drag_across_a_row_moves_the_list_that_it_stands_in()
    {
        var (list, _) = ListOfButtons(20);
        var row = Kit.List("row").Sized(0, 100).Set<ScrollView>(v => (v.Horizontal, v.Vertical) = (true, false));
        // The content is wider than the row, which gives the row something to scroll sideways.
        row.Find("Viewport/Content")!.At(Anchor.Left, 0, 0, 900, 100);
        list.Find("Viewport/Content")!.Add(row);
        row.SiblingIndex = 0;
        Loop.Frame();

        // 50 below the top edge, in the middle of the row that has just become the first.
        var at = new Vector2(360, 1230);
        foreach (var way in (ReadOnlySpan<Vector2>)[new(-200, 0), new(0, 200)])
        {
            Touch(at, true);
            Touch(at + way / 2, true);
            Touch(at + way, true);
            Touch(at + way, false);
            (float across, float down) = (row.Get<ScrollView>()!.HorizontalPosition, list.Get<ScrollView>()!.VerticalPosition);
            // The sideways drag moves the row alone. The upward one moves the list, while the row
            // keeps the place it got before, so across is expected to hold both times.
            Assert.Equal((true, way.Y == 0), (across > 0.1f, down > 0.99f));
            // Speed left over from the first drag would otherwise still move the views during the
            // second.
            foreach (var view in list.All<ScrollView>()) view.StopMovement();
        }
    }

    [Theory]
    [InlineData(20, 4000, 0)]
    [InlineData(20, -4000, 1)]
    [InlineData(3, 4000, 1)]
    public void A_thrown_list_comes_to_rest_at_its_end(int rows, float speed, float end)
    {
        var view = ListOfButtons(rows).List.Get<ScrollView>()!;
        view.Velocity = new(0, speed);
        Frames(240);
        // Compared without tolerance: the list has to arrive at its end and stop there, not just
        // come near.
        Assert.Equal((end, Vector2.Zero), (view.VerticalPosition, view.Velocity));
    }

    [Fact]
    public void The_wheel_and_the_scrollbar_move_a_list()
    {
        var (list, _) = ListOfButtons(20);
        var view = list.Get<ScrollView>()!;
        // The wheel moves what lies under the pointer, so the pointer has to be over the list
        // first.
        Input.Feed(0, new(360, 900), false);
        Input.Feed(wheel: -1);
        Frames(30);
        Assert.InRange(view.VerticalPosition, 0.5f, 0.99f);

        var handle = Kit.Box("Handle").Fill();
        var bar = Kit.TouchArea("Bar").At(Anchor.Right, 0, 0, 40, 600).With(handle).And<Scrollbar>(b => b.Handle = handle.Rect);
        list.Add(bar);
        view.Bar = bar.Get<Scrollbar>();
        // The list was already running when it got its bar, so OnCreate is called again once Bar
        // is set.
        view.OnCreate();
        Frames(2);
        var grip = new Vector2(550, 900);
        Touch(grip, true);
        // 20 steps of 40 are 800, more than the bar's 600, so the position must stop at 0 although
        // the finger goes on.
        for (int i = 0; i < 20; i++) Touch(grip -= new Vector2(0, 40), true);
        Assert.Equal(0, view.VerticalPosition, 0.001f);
        Touch(grip, false);
    }

    [Fact]
    public void What_a_list_hides_takes_no_touch()
    {
        var (list, _) = ListOfButtons(20);
        var found = new List<GameObject>();
        // 580 below the top edge, which is row5. The next point, at 630, would be in row6, but the
        // list ends at 600 and cuts it off.
        UIEvents.Under(new(360, 700), found);
        Assert.Contains("row5", found.Select(o => o.Name));
        found.Clear();
        UIEvents.Under(new(360, 650), found);
        Assert.Empty(found);
    }
}

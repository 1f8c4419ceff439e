/*
 * Checks what the back key and taps beside a panel close, in which order, and when the game asks
 * whether to leave. Windows made by Open write their name into the shared list when they are
 * hidden, so the list shows the order. Timing matters throughout: a press or tap that comes too
 * soon after something changed is ignored, so the tests choose how many frames pass before it.
 */
namespace Game.Tests.Flow;

public class BackKeyTests : FreshGame
{
    readonly List<string> closed = [];

    public BackKeyTests() => EnterTheZoo();

    static UIController Hud => UIController.Instance;
    static GameObject HudRoot => Hud.uiAnim!.Object;

    /// <param name="after">For how many frames the player can see what the key closes.</param>
    static void Press(int after = 30)
    {
        // The waiting comes before the key, so that a window has been visible long enough to be
        // closed. The key is then held for exactly one frame.
        Frames(after);
        Input.Feed(Key.Escape, true);
        Loop.Frame();
        Input.Feed(Key.Escape, false);
        Frames(2);
    }

    void Open(string name, GameObject parent)
    {
        var window = parent.Add(Kit.Box(name));
        window.Add<UIBack>(b => b.hideUIEvent.Add(() =>
        {
            closed.Add(name);
            // The hide event has to switch the window off itself. The name is noted first, so a
            // window closed twice would show up twice in the list.
            window.On = false;
        }));
    }

    static bool AsksToLeave => PublisherLink.Publisher.Windows.Top is Publisher.ExitWindow;

    [Fact]
    public void What_lies_on_top_closes_first_and_at_last_the_game_asks_to_leave()
    {
        Open("below", HudRoot);
        Open("above", HudRoot);
        // Opened last, but inside the lowest window. It therefore closes after "above" and before
        // its own parent: the place in the tree decides, not the time of opening.
        Open("inside", HudRoot.Find("below")!);
        for (int i = 0; i < 3; i++) Press();
        Assert.Equal(["above", "inside", "below"], closed);

        Assert.False(AsksToLeave);
        Press(after: 40);
        Assert.True(AsksToLeave);
    }

    [Fact]
    public void Pressed_twice_quickly_it_closes_a_window_and_does_not_ask_to_leave()
    {
        Open("present", HudRoot);
        Press();
        // Comes only a few frames after the window closed and is ignored. The next press, after 40
        // frames, gets the question.
        Press(after: 8);
        Assert.Equal((1, false), (closed.Count, AsksToLeave));
        Press(after: 40);
        Assert.True(AsksToLeave);
    }

    [Fact]
    public void A_double_tap_on_the_arrow_of_the_map_does_not_open_the_menu_behind_it()
    {
        // Measured while the zoo is shown, because the taps on the map have to land where the menu
        // button lies behind it.
        var corner = MiddleOf(HudRoot.Find("Zoo/bar_top/menu")!);
        Hud.ShowLevelSelect();
        Frames(40);
        for (int tap = 0; tap < 2; tap++) Tap(corner);
        Frames(40);
        Assert.Equal("UI_zooOpen", HudState());
        // The same spot does open the menu once some time has passed, which proves that the second
        // tap above was held back and did not merely miss.
        Tap(corner);
        Frames(30);
        Assert.Equal("UI_menu", HudState());
    }

    [Fact]
    public void A_press_beside_a_panel_closes_it_unless_it_has_just_come_up()
    {
        var beside = new Vector2(Screen.Width * 0.03f, Screen.Height * 0.5f);
        Hud.ShowMenu();
        // Four frames are too few for the player to have seen the panel, so the tap that follows
        // must not close it.
        Frames(4);
        Tap(beside);
        Frames(40);
        Assert.Equal("UI_menu", HudState());
        // This tap lies within the panel, so it leaves the menu open although enough time has
        // passed.
        Tap(MiddleOf(HudRoot.Find("MenuScreen/options/Version")!));
        Frames(20);
        Assert.Equal("UI_menu", HudState());
        Tap(beside);
        Frames(20);
        Assert.Equal("UI_zooOpen", HudState());
    }

    /// <summary>He does so since before it came up, and so quickly that it could be meant for something else.</summary>
    [Fact]
    public void Whoever_taps_on_and_on_beside_a_panel_gets_it_closed()
    {
        var beside = new Vector2(Screen.Width * 0.03f, Screen.Height * 0.5f);
        Tap(beside);
        Hud.ShowMenu();
        double shownAt = Time.Real;
        PlayUntil(() =>
        {
            Tap(beside);
            Frames(12);
            // The menu may not have reached its state in the first moments. Without the second
            // condition the loop could end before it was ever open.
            return HudState() != "UI_menu" && Time.Real - shownAt > 1;
        }, atMost: 6);
        // Taps follow each other every 12 frames and are ignored at first, but after four to six
        // seconds one of them closes the panel.
        Assert.InRange(Time.Real - shownAt, 4, 6);
    }

    [Fact]
    public void The_shop_closes_before_the_menu_behind_it()
    {
        Hud.ShowMenu();
        Hud.shopUI = HudRoot.Add(Kit.Box("Shop").Hidden()).Add<ShopUI>();
        Hud.ShowShop();
        Press();
        Assert.Equal((false, "UI_menu"), (Hud.shopUI.Object.On, HudState()));
        Press();
        Assert.Equal("UI_zooOpen", HudState());
        Assert.False(AsksToLeave);
    }

    [Fact]
    public void Nothing_happens_while_the_seconds_are_counted_down_to_the_ride()
    {
        GM.Instance.SetGameState(GameState.Paused);
        GM.Instance.Resume(isTransition: false);
        for (int press = 0; press < 3; press++) Press();
        // Three presses take 99 frames. The countdown has gone on to 2 meanwhile, the game is
        // still paused, and no press led to the question.
        Assert.Equal((GameState.Paused, "2", false), (GM.Instance.gameState, Hud.pauseCountdown!.Value, AsksToLeave));
    }

    [Fact]
    public void A_window_that_is_gone_does_not_swallow_the_key()
    {
        Open("closed otherwise", HudRoot);
        // Destroyed without its hide event, so nothing has told the key's handling in the usual
        // way that the window is gone.
        HudRoot.Find("closed otherwise")!.DestroyNow();
        Press(after: 40);
        Assert.True(AsksToLeave);
    }
}

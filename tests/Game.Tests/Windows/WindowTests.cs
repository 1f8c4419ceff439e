/*
 * Opens the feeding window in the zoo and follows it through its life: opening, touches, the ways
 * of closing, its width and the code that waits for it. IsOpen turns false as soon as closing
 * begins, while the screen lives on for some frames, so the tests let frames pass before they look
 * at what is left.
 */
namespace Game.Tests.Windows;

public class WindowTests : FreshGame
{
    readonly GameWindow window = new("Test/FeedingWindow");

    public WindowTests() => EnterTheZoo();

    /// <summary>
    /// The key is held for one frame, in which the window reacts, and is then let go so that it
    /// does not count as held later.
    /// </summary>
    static void PressEscape()
    {
        Input.Feed(Key.Escape, true);
        Loop.Frame();
        Input.Feed(Key.Escape, false);
    }

    [Fact]
    public void A_window_has_a_list_a_countdown_and_buttons_and_closes_by_each_way()
    {
        var screen = window.Open<FeedingWindow>()!.Object;
        Frames(60);
        string before = screen.Find("Panel/Countdown")!.Get<Text>()!.Value;
        Assert.Equal(3, screen.Find("Panel/Guests/Viewport/Content")!.ChildCount);
        // Two touches on the same button must count as two meals.
        Tap(MiddleOf(screen.Find("Panel/Feed")!));
        Tap(MiddleOf(screen.Find("Panel/Feed")!));
        Assert.Equal("2", screen.Find("Panel/Fed")!.Get<Text>()!.Value);
        Frames(60);
        Assert.NotEqual(before, screen.Find("Panel/Countdown")!.Get<Text>()!.Value);

        Tap(MiddleOf(screen.Find("Panel/Later")!));
        Assert.False(window.IsOpen);

        // The window is opened again while the old one is still closing.
        var second = window.Open<FeedingWindow>()!;
        Frames(60);
        // The late end of the first screen must not take the second one with it.
        Assert.True(window.IsOpen && second.Alive && !screen.Alive);
        PressEscape();
        Assert.False(window.IsOpen);
        Frames(30);
        Assert.Null(window.Screen);

        window.Open();
        Frames(10);
        // Leaving the zoo has to close the window too, without any press.
        GM.Instance.TransitionZooToGame();
        Frames(60);
        Assert.False(window.IsOpen);
        NothingWentWrong();
    }

    [Fact]
    public void A_panel_takes_the_room_of_a_wide_window_when_its_list_is_too_long_for_it()
    {
        Screen.Resize(1280, 720);
        var dinner = window.Open<FeedingWindow>()!;
        var panel = dinner.Object.Find("Panel")!.Rect;
        Frames(60);
        float narrow = panel.Width;
        // Twelve rows are too many for the narrow panel. The width must more than double, and the
        // list must then have nothing left to scroll.
        dinner.Invite([.. Enumerable.Repeat("zebra", 12)]);
        Frames(3);
        Assert.True(panel.Width > 2 * narrow);
        Assert.True(panel.Object.Find("Guests")!.Get<ScrollView>()!.Range.Y < 1);
        // The panel stays wide, so that the entries do not jump away under the player's finger.
        dinner.Invite("zebra");
        Frames(3);
        Assert.True(panel.Width > 2 * narrow);
        // An upright window has no room to the side, so here the panel does go back to its first
        // width.
        Screen.Resize(720, 1280);
        Frames(3);
        Assert.Equal(narrow, panel.Width);
    }

    [Fact]
    public void The_queue_that_greets_the_player_goes_on_when_the_window_is_shut()
    {
        bool wentOn = false;
        // Greet waits inside the window's own routine. It must still be waiting after 30 frames
        // and go on within two frames of the closing.
        UIController.Instance.Run(Greet());
        Frames(30);
        Assert.False(wentOn);
        window.Close();
        Frames(2);
        Assert.True(wentOn);

        Steps Greet()
        {
            yield return Waits.All(window.OpenUntilClosed());
            wentOn = true;
        }
    }
}

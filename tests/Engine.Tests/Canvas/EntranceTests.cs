/*
 * Checks how dialogs, buttons and panels open, and what becomes of them when Leave runs to its
 * end, is interrupted or is taken back. Each test builds a small canvas, lets a counted number of
 * frames pass and then reads size, opacity or visibility. Presses go through the input feed at one
 * fixed point, so a button must lie in the centre to be hit.
 */
namespace Engine.Tests.Canvas;

public class EntranceTests : Fresh
{
    static GameObject Dialog()
    {
        var dialog = Kit.Dialog("dialog", "Title", Hue.Blue, 600, 500);
        Scene.Add(Kit.Box("canvas").And<Engine.Canvas>().With(dialog));
        return dialog;
    }

    static (float Size, float Alpha) Seen(GameObject dialog) =>
        dialog.Find("Panel") is var panel ? (panel!.LocalScale.X, panel.Get<CanvasGroup>()!.Alpha) : default;

    [Fact]
    public void A_panel_springs_open_past_its_size_and_shuts_before_it_goes()
    {
        var dialog = Dialog();
        // Every frame is recorded, because the overshoot above full size lasts only for a moment.
        // After 30 frames the panel must be at rest.
        var sizes = new List<float>();
        for (int i = 0; i < 30; i++) { Loop.Frame(); sizes.Add(Seen(dialog).Size); }
        Assert.True(sizes[0] < 0.8f && sizes.Max() > 1.03f);
        Assert.Equal((1, 1), Seen(dialog));

        // Leave without an action destroys the dialog at the end. After 5 frames it is still
        // fading, after 15 it is gone.
        dialog.Leave();
        Frames(5);
        Assert.True(dialog.Alive && Seen(dialog).Alpha < 1);
        Frames(10);
        Assert.False(dialog.Alive);
    }

    /// <summary>A second press would begin a second ride, or pay twice.</summary>
    [Fact]
    public void A_screen_that_shuts_hears_no_second_press_until_it_comes_again()
    {
        int presses = 0;
        var dialog = Dialog();
        dialog.Find("Panel")!.With(Kit.Button("Go", Hue.Green, "Go").At(Anchor.Centre, 0, 0, 300, 100).OnClick(() =>
        {
            presses++;
            // With an action, Leave hides the dialog and does not destroy it, so the same one can
            // be opened again in the second round.
            dialog.Leave(() => dialog.On = false);
        }));
        for (int times = 1; times <= 2; times++)
        {
            dialog.On = true;
            Frames(60);
            // Two taps take four frames, which is too short for the dialog to shut. It is
            // therefore still on when the count is checked, and only the first tap of each round
            // may have counted: 1, then 2.
            for (int i = 0; i < 2; i++) Tap();
            Assert.Equal((times, true), (presses, dialog.On));
            Frames(60);
        }
    }

    /// <summary>A long frame can end a page before its button has finished its animation. On the next page such a button used not to react.</summary>
    [Fact]
    public void What_is_hidden_while_it_shuts_can_be_pressed_when_it_comes_again()
    {
        int presses = 0;
        var dialog = Dialog();
        var go = Kit.Button("Go", Hue.Green, "Go").At(Anchor.Centre, 0, 0, 300, 100).And<Entrance>().OnClick(() => presses++);
        dialog.Find("Panel")!.With(go);
        Frames(60);

        // The page goes off after two frames, in the middle of the button's own animation. Both
        // are switched on again with no frame in between, so nothing but the switching itself can
        // reset the button.
        go.Leave(() => go.On = false);
        Frames(2);
        dialog.On = false;
        dialog.On = go.On = true;
        Frames(60);
        Tap();
        Assert.Equal(1, presses);
    }

    /// <summary>Otherwise the window would be there again when the page below it is shown.</summary>
    [Fact]
    public void A_window_that_is_hidden_while_it_shuts_is_gone_all_the_same()
    {
        var dialog = Dialog();
        Frames(60);
        dialog.Leave();
        // Hiding the canvas interrupts the animation that would have ended in the dialog's
        // destruction. It must be destroyed all the same.
        dialog.Parent!.On = false;
        dialog.Parent.On = true;
        Frames(2);
        Assert.False(dialog.Alive);
    }

    /// <summary>While a ride's screen closed, its counter of coins was hidden first. The metres then used to stay over the zoo.</summary>
    [Fact]
    public void A_screen_goes_also_when_a_part_of_it_has_gone_before()
    {
        // The ride has no entrance of its own: its Leave depends on those of its two parts. Once
        // the purse is hidden, its animation can no longer finish in the usual way, and the ride
        // must not wait for it.
        GameObject purse = Kit.Panel("purse", Look.Glass).And<Entrance>(),
            metres = Kit.Panel("metres", Look.Glass).And<Entrance>(), ride = Kit.Box("ride").With(purse, metres);
        Scene.Add(Kit.Box("canvas").And<Engine.Canvas>().With(ride));
        Frames(60);
        ride.Leave(() => ride.On = false);
        Frames(2);
        purse.On = false;
        Frames(60);
        Assert.False(metres.Shown);
    }

    /// <summary>
    /// Presses and releases at the centre, with a frame for each, so that the button sees both
    /// changes.
    /// </summary>
    static void Tap()
    {
        foreach (bool down in (bool[])[true, false])
        {
            Input.Feed(0, new(360, 640), down);
            Loop.Frame();
        }
    }

    [Fact]
    public void A_screen_that_is_wanted_back_while_it_shuts_opens_again()
    {
        var dialog = Dialog();
        Frames(30);
        // The action runs when the dialog has shut. It asks for the dialog again, so the panel
        // must end at full size and opacity.
        dialog.Leave(() => dialog.On = true);
        Frames(60);
        Assert.Equal((1, 1), Seen(dialog));

        dialog.Leave(() => dialog.On = false);
        Frames(60);
        Assert.False(dialog.Shown);
    }
}

/*
 * Feeds Input as a window would and compares what the game sees frame by frame. Touches are
 * collected between frames and handed out by Loop.Frame, so each call of Now is one step in time
 * and the order of feeds and calls is what is tested. Id 0 is also the mouse, and id -1 is the
 * finger that the keys act as.
 */
namespace Engine.Tests.Fingers;

public class InputTests : Fresh
{
    /// <summary>
    /// Runs a frame, then writes each touch as id, phase and x, with the step only if x has
    /// changed: "0 Moved 9 by 3".
    /// </summary>
    static string Now()
    {
        Loop.Frame();
        return string.Join(", ", Enumerable.Range(0, Input.TouchCount).Select(Input.Touch)
            .Select(t => $"{t.Id} {t.Phase} {t.Position.X}{(t.Step.X == 0 ? "" : $" by {t.Step.X}")}"));
    }

    [Fact]
    public void A_press_has_one_frame_to_begin_and_one_to_end()
    {
        Input.Feed(0, new(5, 0), false);
        Assert.Equal("", Now());
        Assert.Equal(5, Input.Pointer.X);
        // The window reports its state in every frame, here more often than the game reads it.
        Input.Feed(0, new(6, 0), true);
        Input.Feed(0, new(6, 0), true);
        // The pointer came here from 5, but a touch that begins has no step.
        Assert.Equal("0 Began 6", Now());
        Assert.Equal("0 Stationary 6", Now());
        Input.Feed(0, new(9, 0), true);
        Assert.Equal("0 Moved 9 by 3", Now());
        Input.Feed(0, new(10, 0), false);
        // The release itself moved from 9 to 10, and that last step is not lost.
        Assert.Equal("0 Ended 10 by 1", Now());
        Assert.Equal("", Now());
    }

    [Fact]
    public void Two_taps_between_two_frames_are_both_seen()
    {
        for (int i = 1; i <= 2; i++)
        {
            Input.Feed(0, new(i, 0), true);
            Input.Feed(0, new(i, 0), false);
        }
        // All four changes were fed before the first frame, yet each gets a frame of its own. The
        // fifth call finds nothing, hence the empty end.
        Assert.Equal("0 Began 1; 0 Ended 1; 0 Began 2; 0 Ended 2; ", string.Join("; ", Now(), Now(), Now(), Now(), Now()));
    }

    [Fact]
    public void Two_fingers_pinch_and_a_lost_window_takes_them_back()
    {
        Input.Feed(1, new(10, 0), true);
        Loop.Frame();
        Input.Feed(0, new(20, 0), true);
        Input.Feed(1, new(8, 0), true);
        // Touches come in the order in which they began, not by id. The step is 8 - 10 = -2.
        Assert.Equal("1 Moved 8 by -2, 0 Began 20", Now());
        Input.Feed(Key.Up, true);
        Input.Cancel();
        // A cancelled touch is still listed for one frame, so the game can tell it from one that
        // ended.
        Assert.Equal("1 Cancelled 8, 0 Cancelled 20", Now());
        Assert.False(Input.KeyHeld(Key.Up));
        Assert.Equal("", Now());
    }

    /// <summary>The keys that control a ride act as a finger, but must not count as a touch.</summary>
    [Fact]
    public void What_was_pressed_last_is_known()
    {
        UIEvents.HearWhile(static () => false);
        Assert.False(Input.ByKeys);
        Input.Feed(Key.Space, true);
        // The finger of the keys stands in the middle of the screen, at 720 / 2 = 360, which is
        // replaced here by a 5.
        Assert.Equal("-1 Began 5", Now().Replace($"{Screen.Width / 2f}", "5"));
        Assert.True(Input.ByKeys);
        Input.Feed(0, new(7, 0), false);
        Input.Feed(Key.Escape, true);
        Assert.True(Input.ByKeys);
        Input.Feed(0, new(7, 0), true);
        // No frame has run since the press: ByKeys follows the feed at once.
        Assert.False(Input.ByKeys);
    }

    /// <summary>Moving the mouse does not end the keys' touch. Pressing its button does, and a key that is still held must not go on behind it.</summary>
    [Fact]
    public void The_finger_of_the_keys_gives_way_to_a_real_one()
    {
        UIEvents.HearWhile(static () => false);
        Input.Feed(Key.Left, true);
        Now();
        Input.Feed(Key.Left, false);
        Input.Feed(0, new(7, 0), false);
        Assert.StartsWith("-1 Stationary", Now(), StringComparison.Ordinal);
        Input.Feed(0, new(7, 0), true);
        // The touch of the keys is gone from the list in the same frame, without a line of its
        // own.
        Assert.Equal("0 Began 7", Now());
        Input.Feed(0, new(7, 0), false);
        Assert.Equal("0 Ended 7", Now());
        Assert.Equal("", Now());
    }

    [Fact]
    public void A_key_goes_down_once()
    {
        Input.Feed(Key.Escape, true);
        Input.Feed(Key.Escape, false);
        Input.Feed(Key.Left, true);
        Input.Feed(2.5f);
        Input.Feed('狮');
        Loop.Frame();
        // Escape went down and up before the frame, so its press still counts although it is no
        // longer held.
        Assert.Equal((true, false, true, true, 2.5f, "狮"),
            (Input.BackPressed, Input.KeyHeld(Key.Escape), Input.KeyDown(Key.Left), Input.KeyHeld(Key.Left), Input.Wheel, Input.Typed));
        // A second report of a held key is no new press. Wheel and typed text last for one frame
        // only.
        Input.Feed(Key.Left, true);
        Loop.Frame();
        Assert.Equal((false, false, true, 0f, ""), (Input.BackPressed, Input.KeyDown(Key.Left), Input.KeyHeld(Key.Left), Input.Wheel, Input.Typed));
    }
}

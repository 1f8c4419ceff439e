/*
 * Carries out deeds by feeding keys, fingers and the wheel to the game's input and then running
 * the loop, so that the game sees them in the frames that follow. Do picks the action, and Frames
 * is the usual way to let time pass, since it also answers the exit question and calls Seen. A key
 * or finger stays down until it is released, so LetGoOfAll clears what earlier deeds left behind.
 */
namespace RandomHand;

/// <summary>Presses, drags and types what it is told, frame by frame.</summary>
sealed class Hand(int framesPerSecond)
{
    readonly float frameSeconds = 1f / framesPerSecond;
    readonly RidingFinger rider = new();

    /// <summary>Called after every frame.</summary>
    public Action? Seen;

    /// <summary>
    /// Rounds down but gives at least one frame: at 30 frames a second, 0.05 seconds are 1.5 frames
    /// and become 1, and 0.01 seconds become 1 as well.
    /// </summary>
    public int FramesIn(double seconds) => Math.Max(1, (int)(seconds * framesPerSecond));

    /// <summary>Everything that can be pressed now, and where.</summary>
    public static Dictionary<GameObject, Vector2> Look() => Pressables.Find().ToDictionary(static button => button.Control.Object, static button => button.At);

    /// <summary>The names of its parents belong to it, because dozens of buttons are called "Close".</summary>
    public static string NameOf(GameObject button) => $"{button.Parent?.Parent?.Name}/{button.Parent?.Name}/{button.Name}";

    public void Frames(int count)
    {
        for (int i = 0; i < count && !Loop.HasQuit; i++)
        {
            Loop.Frame(frameSeconds);
            // Answers the question whether to leave the game, which is no page to get stuck in.
            if (PublisherLink.Publisher.Windows.Top is Publisher.ExitWindow leaving) leaving.Stay();
            Seen?.Invoke();
        }
    }

    public void Do(Deed deed)
    {
        switch (deed.Kind)
        {
            case DeedKind.Tap:
                // Only the first match is tapped, and the search must stop there: Hold has let
                // frames pass, so the places found before may be out of date. Without a match
                // nothing happens, and not even a frame passes.
                foreach (var (button, at) in Look())
                {
                    if (NameOf(button) != deed.On) continue;
                    Hold(0, at, default, deed.Frames);
                    break;
                }
                break;
            case DeedKind.Touch: Hold(0, deed.At, deed.By, deed.Frames); break;
            case DeedKind.SecondFinger: Hold(1, deed.At, deed.By, deed.Frames); break;
            case DeedKind.Wheel:
                Input.Feed(deed.At.Y);
                Frames(1);
                break;
            case DeedKind.Key: Press(Enum.Parse<Key>(deed.On), deed.Frames); break;
            case DeedKind.HoldKey or DeedKind.LetKeyGo:
                Input.Feed(Enum.Parse<Key>(deed.On), deed.Kind == DeedKind.HoldKey);
                Frames(deed.Frames);
                break;
            case DeedKind.Ride:
                Ride(deed.Frames);
                // The ride may stop after its last frame with the finger still down.
                Input.Feed(0, Input.Pointer, down: false);
                break;
            case DeedKind.Wait: Frames(deed.Frames); break;
            // Goes past Frames, so Seen is not called for this long frame.
            case DeedKind.Hitch: Loop.Frame(deed.Seconds); break;
            case DeedKind.LookAway:
                Loop.Pause();
                Loop.Frame(deed.Seconds);
                Loop.Resume();
                Frames(deed.Frames);
                break;
            case DeedKind.Serve: Beginning.Serve(deed.On); break;
            case DeedKind.Go: ShortCuts.Go(deed.On); break;
        }
    }

    /// <summary>Rides as well as the bot until the ride ends.</summary>
    public void Ride(int frames)
    {
        for (int i = 0; i < frames && Bot.IsRiding; i++)
        {
            rider.Move();
            Frames(1);
        }
    }

    public void Hold(int finger, Vector2 at, Vector2 by, int frames)
    {
        // The finger is lifted one step beyond its last touch: from (100, 200) by (10, 0) for 3
        // frames, it is down at x 100, 110 and 120 and goes up at 130.
        for (int i = 0; i < frames; i++, at += by)
        {
            Input.Feed(finger, at, down: true);
            Frames(1);
        }
        Input.Feed(finger, at, down: false);
        Frames(1);
    }

    public void Press(Key key, int frames)
    {
        Input.Feed(key, true);
        Frames(frames);
        Input.Feed(key, false);
        Frames(1);
    }

    public void LetGoOfAll()
    {
        foreach (var key in Enum.GetValues<Key>()) Input.Feed(key, false);
        for (int finger = 0; finger < 2; finger++) Input.Feed(finger, Input.Pointer, down: false);
        Frames(2);
    }
}

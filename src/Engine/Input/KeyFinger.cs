namespace Engine;

/// <summary>
/// Rides with the keyboard, as if a finger lay on the glass: space holds and lets go, the arrows drag to the sides. Whoever only
/// steers holds on as well. While the interface is on, the keys mean other things.
/// </summary>
static class KeyFinger
{
    /// <summary>Widths of the window in a second.</summary>
    const float DragSpeed = 0.55f, Height = 0.3f;

    sealed class State
    {
        public float Across;
        public bool Down, HeldSpace;
    }

    static readonly PerGame<State> state = new(static () => new());

    public static void Advance(float seconds)
    {
        var now = state.Value;
        bool rides = !UIEvents.On && !UIEvents.Urgent, holds = Input.KeyHeld(Key.Space);
        int side = Sign(Key.Right, Key.D) - Sign(Key.Left, Key.A);
        bool letsGo = !rides || now.HeldSpace && !holds;
        now.HeldSpace = holds;
        if (now.Down && letsGo) Feed(now, false);
        else if (rides && (now.Down || holds || side != 0))
        {
            if (!now.Down) now.Across = 0.5f;
            now.Across += side * DragSpeed * seconds;
            Feed(now, true);
        }
        else if (rides && Input.KeyDown(Key.Space))
        {
            // Over within one frame.
            now.Across = 0.5f;
            Feed(now, true);
            Feed(now, false);
        }
    }

    static int Sign(Key one, Key other) => Input.KeyHeld(one) || Input.KeyHeld(other) ? 1 : 0;

    // The finger may leave the window: a steed that is dragged on keeps turning.
    static void Feed(State now, bool isDown) => Input.FeedByKey(0, new(now.Across * Screen.Width, Height * Screen.Height), now.Down = isDown);
}

namespace Engine;

/// <summary>
/// Rides with the keyboard, as if a finger lay on the glass: space holds and lets go, the arrows drag to the sides. Whoever only
/// steers holds on as well. While the interface is on, the keys mean other things.
/// </summary>
static class KeyFinger
{
    /// <summary>The number of its touch, which no real finger has.</summary>
    public const int Id = -1;

    /// <summary>Widths of the window in a second.</summary>
    const float DragSpeed = 0.55f, Height = 0.3f;

    sealed class State
    {
        public bool HeldSpace;
    }

    static readonly PerGame<State> state = new(static () => new());

    static Finger Finger => Input.OfKeys;

    public static void Advance(float seconds)
    {
        bool rides = !UIEvents.On && !UIEvents.Urgent, holds = Input.KeyHeld(Key.Space), letsGo = state.Value.HeldSpace && !holds;
        state.Value.HeldSpace = holds;
        // What the mouse or a finger lets go, no key may still hold.
        if (Input.IsTouched)
        {
            if (rides) Finger.Vanish();
            else Finger.Cancel();
        }
        else if (!rides)
        {
            // What it still held is over; what it presses there by itself, it also lets go.
            if (Finger.IsHeld && !KeyFocus.IsFinger) Finger.Vanish();
        }
        else Ride(holds, letsGo, seconds);
    }

    static void Ride(bool holds, bool letsGo, float seconds)
    {
        int side = Sign(Key.Right, Key.D) - Sign(Key.Left, Key.A);
        float across = Finger.IsHeld ? Finger.LastAt.X / Screen.Width : 0.5f;
        if (Finger.IsHeld && letsGo) Report(across, isDown: false);
        else if (Finger.IsHeld || holds || side != 0) Report(across + side * DragSpeed * seconds, isDown: true);
        else if (Input.KeyDown(Key.Space))
        {
            // Over within one frame.
            Report(across, isDown: true);
            Report(across, isDown: false);
        }
    }

    static int Sign(Key one, Key other) => Input.KeyHeld(one) || Input.KeyHeld(other) ? 1 : 0;

    // The finger may leave the window: a steed that is dragged on keeps turning.
    static void Report(float across, bool isDown) => Finger.Report(new(across * Screen.Width, Height * Screen.Height), isDown);
}

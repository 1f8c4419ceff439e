namespace Engine;

/// <summary>
/// Lets the player ride with the keyboard, as if a finger lay on the screen. Holding space is holding the finger down, and the arrows drag it to
/// the sides; they hold it down too. While the interface is on, these keys have other meanings.
/// </summary>
static class KeyFinger
{
    /// <summary>The id of the keys' touch. No real finger has it.</summary>
    public const int Id = -1;

    /// <summary>How fast an arrow drags the finger, in widths of the window per second, and at which part of the window's height the finger lies.</summary>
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
        // Once the mouse or a finger is used, no key may still be holding on.
        if (Input.IsTouched)
        {
            if (rides) Finger.Vanish();
            else Finger.Cancel();
        }
        else if (!rides)
        {
            // The ride has ended, so the finger is removed. But a finger with which KeyFocus presses the screen stays until it is let go.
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
            // The key went down and up within one frame.
            Report(across, isDown: true);
            Report(across, isDown: false);
        }
    }

    static int Sign(Key one, Key other) => Input.KeyHeld(one) || Input.KeyHeld(other) ? 1 : 0;

    // The finger may lie outside the window: so the animal keeps turning as long as the arrow is held.
    static void Report(float across, bool isDown) => Finger.Report(new(across * Screen.Width, Height * Screen.Height), isDown);
}

using System.Text;

namespace Engine;

/// <summary>
/// Fingers, keys and the wheel as they are in this frame. The window reports them, or the bot or a test. The left mouse button is finger 0. Keys
/// can act as a finger too, but a real one takes precedence.
/// </summary>
public static class Input
{
    sealed class State
    {
        public readonly List<Finger> Fingers = [new(0)];
        public readonly Finger OfKeys = new(KeyFinger.Id);
        public readonly List<Touch> Touches = [];
        public readonly StringBuilder Coming = new();
        public int HeldKeys, PressedKeys, ComingKeys;
        public float Wheel, ComingWheel;
        public string Typed = "";
        public bool ByKeys;
    }

    static readonly PerGame<State> state = new(() => new());

    static Input() => Loop.Arriving += Advance;

    /// <summary>How many fingers are on the screen. The one that has been there longest has index 0.</summary>
    public static int TouchCount => state.Value.Touches.Count;

    public static Touch Touch(int index) => state.Value.Touches[index];

    /// <summary>Whether the mouse or a real finger presses. A key that acts as a finger does not count.</summary>
    internal static bool IsTouched
    {
        get
        {
            foreach (var finger in state.Value.Fingers)
                if (finger.IsHeld) return true;
            return false;
        }
    }

    /// <summary>The finger that keys act as.</summary>
    internal static Finger OfKeys => state.Value.OfKeys;

    /// <summary>Where the mouse or the first finger is, even if it presses nothing.</summary>
    public static Vector2 Pointer => state.Value.Fingers[0].Touch.Position;

    public static bool BackPressed => KeyDown(Key.Escape);

    /// <summary>True only in the frame in which the key goes down.</summary>
    public static bool KeyDown(Key key) => (state.Value.PressedKeys >> (int)key & 1) != 0;

    /// <summary>Like KeyDown, but uses the key up: code that asks later in this frame is not told of it.</summary>
    public static bool Take(Key key)
    {
        bool down = KeyDown(key);
        state.Value.PressedKeys &= ~(1 << (int)key);
        if (down && key == Key.Space) state.Value.Typed = Typed.Replace(" ", "");
        return down;
    }

    public static bool KeyHeld(Key key) => (state.Value.HeldKeys >> (int)key & 1) != 0;

    /// <summary>Whether the player uses the keyboard: his last press was on a key that steers or chooses, not on the mouse or the screen.</summary>
    public static bool ByKeys => state.Value.ByKeys;

    /// <summary>
    /// How far the wheel was turned since the last frame, in notches. Away from the player is positive. It replaces the pinch of two fingers.
    /// </summary>
    public static float Wheel => state.Value.Wheel;

    /// <summary>The letters typed since the last frame. A held key repeats, and backspace is '\b'.</summary>
    public static string Typed => state.Value.Typed;

    /// <summary>Reports where a finger or the mouse is, and whether it presses.</summary>
    public static void Feed(int finger, Vector2 at, bool down)
    {
        if (down) state.Value.ByKeys = false;
        var fingers = state.Value.Fingers;
        while (fingers.Count <= finger) fingers.Add(new(fingers.Count));
        fingers[finger].Report(at, down);
    }

    /// <summary>Reports whether a key is down.</summary>
    public static void Feed(Key key, bool down)
    {
        var now = state.Value;
        int bit = 1 << (int)key;
        if (down && key is (Key.Enter or Key.Space or Key.Left or Key.Right or Key.Up or Key.Down or Key.A or Key.D)) now.ByKeys = true;
        if (down) now.ComingKeys |= bit & ~now.HeldKeys;
        now.HeldKeys = down ? now.HeldKeys | bit : now.HeldKeys & ~bit;
    }

    public static void Feed(float wheel) => state.Value.ComingWheel += wheel;
    public static void Feed(char typed) => state.Value.Coming.Append(typed);

    /// <summary>Called when the window no longer hears of fingers and keys. All of them are taken away.</summary>
    public static void Cancel()
    {
        foreach (var finger in state.Value.Fingers) finger.Cancel();
        state.Value.OfKeys.Cancel();
        state.Value.HeldKeys = state.Value.ComingKeys = 0;
    }

    static void Advance()
    {
        var now = state.Value;
        (now.PressedKeys, now.ComingKeys) = (now.ComingKeys, 0);
        (now.Wheel, now.ComingWheel) = (now.ComingWheel, 0);
        now.Typed = now.Coming.Length == 0 ? "" : now.Coming.ToString();
        now.Coming.Clear();

        KeyFinger.Advance(Time.RealStep);
        foreach (var finger in now.Fingers) finger.Advance(Time.RealStep);
        now.OfKeys.Advance(Time.RealStep);
        // Touches that were there before keep their order, and new ones are added at the end.
        int kept = 0;
        for (int i = 0; i < now.Touches.Count; i++)
        {
            int id = now.Touches[i].Id;
            if ((id == KeyFinger.Id ? now.OfKeys : now.Fingers[id]) is { Counts: true, Touch.Phase: not TouchPhase.Began } finger)
                now.Touches[kept++] = finger.Touch;
        }
        now.Touches.RemoveRange(kept, now.Touches.Count - kept);
        foreach (var finger in now.Fingers) AddIfNew(finger);
        AddIfNew(now.OfKeys);

        void AddIfNew(Finger finger)
        {
            if (finger is { Counts: true, Touch.Phase: TouchPhase.Began }) now.Touches.Add(finger.Touch);
        }
    }
}

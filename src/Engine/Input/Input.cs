using System.Text;

namespace Engine;

/// <summary>
/// Fingers, keys and the wheel as they are in this frame. The window reports them, and so do the bot and the tests. The
/// left mouse button is the finger 0; keys have a finger of their own, and it gives way to a real one.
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

    /// <summary>Fingers on the screen, the longest there first.</summary>
    public static int TouchCount => state.Value.Touches.Count;

    public static Touch Touch(int index) => state.Value.Touches[index];

    /// <summary>The mouse or a finger presses, and not only a key that stands for one.</summary>
    internal static bool IsTouched
    {
        get
        {
            foreach (var finger in state.Value.Fingers)
                if (finger.IsHeld) return true;
            return false;
        }
    }

    /// <summary>Keys can stand for a finger.</summary>
    internal static Finger OfKeys => state.Value.OfKeys;

    /// <summary>Where the mouse or the first finger is, also while it presses nothing.</summary>
    public static Vector2 Pointer => state.Value.Fingers[0].Touch.Position;

    public static bool BackPressed => KeyDown(Key.Escape);

    /// <summary>True in the one frame in which the key goes down.</summary>
    public static bool KeyDown(Key key) => (state.Value.PressedKeys >> (int)key & 1) != 0;

    /// <summary>For who answers a key before everybody else: nobody hears of it after him.</summary>
    public static bool Take(Key key)
    {
        bool down = KeyDown(key);
        state.Value.PressedKeys &= ~(1 << (int)key);
        if (down && key == Key.Space) state.Value.Typed = Typed.Replace(" ", "");
        return down;
    }

    public static bool KeyHeld(Key key) => (state.Value.HeldKeys >> (int)key & 1) != 0;

    /// <summary>The player's hands are on the keys: what he pressed last was one that steers, holds or chooses, and neither mouse nor glass.</summary>
    public static bool ByKeys => state.Value.ByKeys;

    /// <summary>Notches since the last frame, away from the player above 0. Stands for the pinch of two fingers.</summary>
    public static float Wheel => state.Value.Wheel;

    /// <summary>The letters typed since the last frame. A held key repeats, and backspace comes as '\b' with it.</summary>
    public static string Typed => state.Value.Typed;

    /// <summary>A finger or the mouse is here now, pressed or not.</summary>
    public static void Feed(int finger, Vector2 at, bool down)
    {
        if (down) state.Value.ByKeys = false;
        var fingers = state.Value.Fingers;
        while (fingers.Count <= finger) fingers.Add(new(fingers.Count));
        fingers[finger].Report(at, down);
    }

    /// <summary>A key is down now, or is not.</summary>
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

    /// <summary>The window no longer hears of fingers and keys: all are taken back.</summary>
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
        // Those that were there before keep their order; the new ones follow.
        int kept = 0;
        for (int i = 0; i < now.Touches.Count; i++)
        {
            int id = now.Touches[i].Id;
            if ((id == KeyFinger.Id ? now.OfKeys : now.Fingers[id]) is { Counts: true, Touch.Phase: not TouchPhase.Began } finger) now.Touches[kept++] = finger.Touch;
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

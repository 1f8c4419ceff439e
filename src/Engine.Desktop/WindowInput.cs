using Raylib_cs;

namespace Engine.Desktop;

/// <summary>Passes mouse, wheel and keyboard on to the game.</summary>
static class WindowInput
{
    static readonly (KeyboardKey Theirs, Key Ours)[] keys =
    [
        (KeyboardKey.Escape, Key.Escape), (KeyboardKey.Enter, Key.Enter),
        (KeyboardKey.KpEnter, Key.Enter), (KeyboardKey.Space, Key.Space), (KeyboardKey.Tab, Key.Tab),
        (KeyboardKey.Backspace, Key.Backspace), (KeyboardKey.Delete, Key.Delete),
        (KeyboardKey.Left, Key.Left), (KeyboardKey.Right, Key.Right), (KeyboardKey.Up, Key.Up), (KeyboardKey.Down, Key.Down),
        (KeyboardKey.Home, Key.Home), (KeyboardKey.End, Key.End),
        (KeyboardKey.LeftShift, Key.Shift), (KeyboardKey.RightShift, Key.Shift),
        (KeyboardKey.LeftControl, Key.Control), (KeyboardKey.RightControl, Key.Control),
        (KeyboardKey.LeftSuper, Key.Control), (KeyboardKey.RightSuper, Key.Control),
        (KeyboardKey.A, Key.A), (KeyboardKey.C, Key.C), (KeyboardKey.V, Key.V), (KeyboardKey.X, Key.X), (KeyboardKey.D, Key.D),
        (KeyboardKey.F1, Key.F1),
    ];

    static (Vector2 At, bool Down) mouse;

    /// <summary>Fetches everything that has happened to the window since the last call.</summary>
    public static void Poll()
    {
        QuickTap.Lay();
        Raylib.PollInputEvents();
    }

    public static void Read()
    {
        ReadMouse();
        if (Raylib.GetMouseWheelMove() is var notches and not 0) Input.Feed(notches);
        ReadKeys();
        ReadLetters();
    }

    // Reports only changes, because a resting mouse must not lift the finger of a scene that plays by itself.
    static void ReadMouse()
    {
        (Vector2 At, bool Down) now = (Pointer, Raylib.IsMouseButtonDown(MouseButton.Left));
        bool tapped = QuickTap.Happened;
        if (tapped) Input.Feed(0, now.At, down: true);
        if (tapped || now != mouse) Input.Feed(0, now.At, now.Down);
        mouse = now;
    }

    // Reads the queue of presses, which also has keys that were pressed and released within one frame.
    static void ReadKeys()
    {
        for (int pressed = Raylib.GetKeyPressed(); pressed != 0; pressed = Raylib.GetKeyPressed())
        {
            if ((KeyboardKey)pressed == KeyboardKey.Backspace) Input.Feed('\b');
            if ((KeyboardKey)pressed == KeyboardKey.F11) Raylib.ToggleBorderlessWindowed();
            foreach (var (theirs, ours) in keys)
            {
                if (theirs != (KeyboardKey)pressed) continue;
                Input.Feed(ours, down: true);
                if (Raylib.IsKeyUp(theirs)) Input.Feed(ours, down: false);
            }
        }
        foreach (var (theirs, ours) in keys)
            if (Raylib.IsKeyReleased(theirs)) Input.Feed(ours, down: false);
    }

    // The mouse position in drawn pixels, from the bottom left. The system may count in larger units.
    static Vector2 Pointer
    {
        get
        {
            var at = Raylib.GetMousePosition();
            float scale = Screen.Width / MathF.Max(1, Raylib.GetScreenWidth());
            return new(at.X * scale, Screen.Height - at.Y * scale);
        }
    }

    static void ReadLetters()
    {
        if (Raylib.IsKeyPressedRepeat(KeyboardKey.Backspace)) Input.Feed('\b');
        Span<char> pair = stackalloc char[2];
        for (int letter = Raylib.GetCharPressed(); letter != 0; letter = Raylib.GetCharPressed())
        {
            int length = new System.Text.Rune(letter).EncodeToUtf16(pair);
            foreach (char half in pair[..length]) Input.Feed(half);
        }
    }
}

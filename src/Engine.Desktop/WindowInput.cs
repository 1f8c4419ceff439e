using Raylib_cs;

namespace Engine.Desktop;

/// <summary>Tells the game what mouse, wheel and keyboard do.</summary>
static class WindowInput
{
    static readonly (KeyboardKey Theirs, Key Ours)[] keys =
    [
        (KeyboardKey.Escape, Key.Escape), (KeyboardKey.Enter, Key.Enter), (KeyboardKey.KpEnter, Key.Enter), (KeyboardKey.Tab, Key.Tab),
        (KeyboardKey.Backspace, Key.Backspace), (KeyboardKey.Delete, Key.Delete),
        (KeyboardKey.Left, Key.Left), (KeyboardKey.Right, Key.Right), (KeyboardKey.Up, Key.Up), (KeyboardKey.Down, Key.Down),
        (KeyboardKey.Home, Key.Home), (KeyboardKey.End, Key.End),
        (KeyboardKey.LeftShift, Key.Shift), (KeyboardKey.RightShift, Key.Shift),
        (KeyboardKey.LeftControl, Key.Control), (KeyboardKey.RightControl, Key.Control),
        (KeyboardKey.LeftSuper, Key.Control), (KeyboardKey.RightSuper, Key.Control),
        (KeyboardKey.A, Key.A), (KeyboardKey.C, Key.C), (KeyboardKey.V, Key.V), (KeyboardKey.X, Key.X),
    ];

    public static void Read()
    {
        Input.Feed(0, Pointer, Raylib.IsMouseButtonDown(MouseButton.Left));
        if (Raylib.GetMouseWheelMove() is var notches and not 0) Input.Feed(notches);
        foreach (var (theirs, ours) in keys)
        {
            if (Raylib.IsKeyPressed(theirs)) Input.Feed(ours, down: true);
            if (Raylib.IsKeyReleased(theirs)) Input.Feed(ours, down: false);
        }
        ReadLetters();
    }

    // From the bottom left, in the pixels that are drawn; the system may count in larger ones.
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
        if (Raylib.IsKeyPressed(KeyboardKey.Backspace) || Raylib.IsKeyPressedRepeat(KeyboardKey.Backspace)) Input.Feed('\b');
        Span<char> pair = stackalloc char[2];
        for (int letter = Raylib.GetCharPressed(); letter != 0; letter = Raylib.GetCharPressed())
        {
            int length = new System.Text.Rune(letter).EncodeToUtf16(pair);
            foreach (char half in pair[..length]) Input.Feed(half);
        }
    }
}

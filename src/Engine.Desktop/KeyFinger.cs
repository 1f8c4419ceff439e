using Raylib_cs;

namespace Engine.Desktop;

/// <summary>
/// Rides with the keyboard, as if a finger lay on the glass: space holds and lets go, the arrows drag to the sides. Whoever only
/// steers holds on as well. While the interface is on, the keys mean other things.
/// </summary>
static class KeyFinger
{
    /// <summary>Widths of the window in a second.</summary>
    const float DragSpeed = 0.55f, Height = 0.3f;

    static float across;
    static bool down;

    public static void Read(float seconds)
    {
        bool rides = !UIEvents.On && !UIEvents.Urgent;
        bool holds = Raylib.IsKeyDown(KeyboardKey.Space);
        int side = Sign(KeyboardKey.Right, KeyboardKey.D) - Sign(KeyboardKey.Left, KeyboardKey.A);
        bool letsGo = !rides || Raylib.IsKeyReleased(KeyboardKey.Space);
        if (down && letsGo) Feed(false);
        else if (rides && (down || holds || side != 0))
        {
            if (!down) across = 0.5f;
            across += side * DragSpeed * seconds;
            Feed(true);
        }
    }

    static int Sign(KeyboardKey one, KeyboardKey other) => Raylib.IsKeyDown(one) || Raylib.IsKeyDown(other) ? 1 : 0;

    // The finger may leave the window: a steed that is dragged on keeps turning.
    static void Feed(bool isDown) => Input.Feed(0, new(across * Screen.Width, Height * Screen.Height), down = isDown);
}

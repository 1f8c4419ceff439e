namespace Engine;

/// <summary>The area that the game draws into: the window, or a page of that size if there is none.</summary>
public static class Screen
{
    const float InchesAcross = 2.5f, InchesUp = 4.4f;

    public static int Width { get; private set; } = 720;
    public static int Height { get; private set; } = 1280;

    /// <summary>
    /// Pixels per inch, as if the picture were shown on a phone. The game measures drags in inches of a thumb: with the real inches of a monitor,
    /// moving the mouse by a dozen pixels would be a full turn.
    /// </summary>
    public static float Dpi => MathF.Min(Width / InchesAcross, Height / InchesUp);

    /// <summary>Whether somebody looks at the game. Without a window nothing has to be prepared for drawing.</summary>
    public static bool IsSeen => Cameras.Painter is not null;

    /// <summary>Whether the last picture was complete. False if something in it was still being made, even if the interface covered it.</summary>
    public static bool IsWhole => !Cameras.LeavesOut;

    /// <summary>Called by the window when it opens and whenever its size changes.</summary>
    public static void Resize(int width, int height) => (Width, Height) = (Math.Max(1, width), Math.Max(1, height));
}

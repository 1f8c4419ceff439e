namespace Engine;

/// <summary>The picture that the game draws into: a window, or a page of that size where there is none.</summary>
public static class Screen
{
    const float InchesAcross = 2.5f, InchesUp = 4.4f;

    public static int Width { get; private set; } = 720;
    public static int Height { get; private set; } = 1280;

    /// <summary>
    /// Pixels to an inch, with the picture taken for a telephone's whatever it is shown on. Drags are told in inches of a thumb;
    /// by a monitor's own inches a dozen pixels of the mouse were a full turn.
    /// </summary>
    public static float Dpi => MathF.Min(Width / InchesAcross, Height / InchesUp);

    /// <summary>Somebody looks at the game. Without a window nothing needs to be made ready for drawing.</summary>
    public static bool IsSeen => Cameras.Painter is not null;

    /// <summary>Nothing that belongs into the last picture was still being made. What a curtain hides counts, too.</summary>
    public static bool IsWhole => !Cameras.LeavesOut;

    /// <summary>The window tells its size, also whenever it changes.</summary>
    public static void Resize(int width, int height) => (Width, Height) = (Math.Max(1, width), Math.Max(1, height));
}

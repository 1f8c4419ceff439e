namespace Engine;

/// <summary>The picture that the game draws into: a window, or a page of that size where there is none.</summary>
public static class Screen
{
    public static int Width { get; private set; } = 720;
    public static int Height { get; private set; } = 1280;

    /// <summary>Pixels to an inch.</summary>
    public static float Dpi { get; private set; } = 96;

    /// <summary>Somebody looks at the game. Without a window nothing needs to be made ready for drawing.</summary>
    public static bool IsSeen => Cameras.Painter is not null;

    /// <summary>The window tells its size, also whenever it changes.</summary>
    public static void Resize(int width, int height, float dpi = 96) => (Width, Height, Dpi) = (Math.Max(1, width), Math.Max(1, height), dpi);
}

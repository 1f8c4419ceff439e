namespace Engine.Desktop;

/// <summary>What the picture of the last frame cost.</summary>
public static class FrameCost
{
    static int draws, triangles;

    public static int DrawCalls { get; private set; }
    public static int Triangles { get; private set; }

    internal static void Count(int triangles)
    {
        draws++;
        FrameCost.triangles += triangles;
    }

    internal static void EndFrame() => (DrawCalls, Triangles, draws, triangles) = (draws, triangles, 0, 0);
}

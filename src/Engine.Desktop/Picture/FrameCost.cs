using System.Diagnostics;

namespace Engine.Desktop;

/// <summary>What the picture of the last frame cost.</summary>
public static unsafe class FrameCost
{
    static int draws, triangles;
    static long began;

    /// <summary>The driver draws behind the program's back. To learn how long that takes, each picture is waited for.</summary>
    public static bool IsTimed { get; set; }

    public static int DrawCalls { get; private set; }
    public static int Triangles { get; private set; }
    public static double Milliseconds { get; private set; }

    /// <summary>Before a frame that may draw nothing.</summary>
    public static void Clear() => (DrawCalls, Triangles, Milliseconds) = (0, 0, 0);

    internal static void BeginFrame() => (draws, triangles, began) = (0, 0, Stopwatch.GetTimestamp());

    internal static void Count(int triangles)
    {
        draws++;
        FrameCost.triangles += triangles;
    }

    internal static void EndFrame()
    {
        if (IsTimed) Gl.Finish();
        (DrawCalls, Triangles, Milliseconds) = (draws, triangles, Stopwatch.GetElapsedTime(began).TotalMilliseconds);
    }
}

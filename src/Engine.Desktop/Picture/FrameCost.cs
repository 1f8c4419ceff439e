using System.Diagnostics;

namespace Engine.Desktop;

/// <summary>What the picture of the last frame cost.</summary>
public static unsafe class FrameCost
{
    static int draws, triangles, sentBefore;
    static long began;

    /// <summary>The driver draws behind the program's back. To learn how long that takes, each picture is waited for.</summary>
    public static bool IsTimed { get; set; }

    public static int DrawCalls { get; private set; }
    public static int Triangles { get; private set; }
    public static double Milliseconds { get; private set; }

    /// <summary>New ones, which went to the graphics card for it.</summary>
    public static int Meshes { get; private set; }

    /// <summary>False while a curtain hides it, or none is drawn.</summary>
    public static bool ShowsWorld { get; internal set; }

    /// <summary>Before a frame that may draw nothing.</summary>
    public static void Clear() => (DrawCalls, Triangles, Milliseconds, Meshes, ShowsWorld) = (0, 0, 0, 0, false);

    internal static void BeginFrame()
    {
        Clear();
        (draws, triangles, sentBefore, began) = (0, 0, GpuMesh.Sent, Stopwatch.GetTimestamp());
    }

    internal static void Count(int triangles)
    {
        draws++;
        FrameCost.triangles += triangles;
    }

    internal static void EndFrame()
    {
        if (IsTimed) Gl.Finish();
        (DrawCalls, Triangles, Meshes) = (draws, triangles, GpuMesh.Sent - sentBefore);
        Milliseconds = Stopwatch.GetElapsedTime(began).TotalMilliseconds;
    }
}

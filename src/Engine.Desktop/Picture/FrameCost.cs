using System.Diagnostics;

namespace Engine.Desktop;

/// <summary>How much work the picture of the last frame was.</summary>
public static unsafe class FrameCost
{
    static int draws, triangles, sentBefore;
    static long began;

    /// <summary>Whether each picture is waited for, to measure its time. Normally the driver goes on drawing in the background.</summary>
    public static bool IsTimed { get; set; }

    public static int DrawCalls { get; private set; }
    public static int Triangles { get; private set; }
    public static double Milliseconds { get; private set; }

    /// <summary>How many meshes were sent to the graphics card for this picture.</summary>
    public static int Meshes { get; private set; }

    /// <summary>Whether the world was drawn. False while the interface covers it.</summary>
    public static bool ShowsWorld { get; internal set; }

    /// <summary>Sets everything to 0. Called before a frame that may draw nothing.</summary>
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

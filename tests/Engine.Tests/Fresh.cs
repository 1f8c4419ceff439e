namespace Engine.Tests;

/// <summary>Every test begins with an empty scene, a clock at zero and a window of the design's size.</summary>
public abstract class Fresh
{
    protected Fresh()
    {
        Log.On = false;
        Screen.Resize(720, 1280);
        Loop.Reset(new DateTime(2026, 1, 1, 12, 0, 0, DateTimeKind.Utc));
    }

    protected static void Frames(int count)
    {
        for (int i = 0; i < count; i++) Loop.Frame();
    }

    /// <summary>How many bytes the work allocates.</summary>
    protected static long Garbage(Action work)
    {
        long before = GC.GetAllocatedBytesForCurrentThread();
        work();
        return GC.GetAllocatedBytesForCurrentThread() - before;
    }
}

namespace Engine.Desktop;

/// <summary>
/// What is needed for a while only. Each stretch of a ride has things of its own, and who stays long in the zoo opens one
/// screen after the other.
/// </summary>
static class Housekeeping
{
    const int FramesOfALook = 300, FramesOfAStay = 1500;

    /// <summary>After a picture was shown. Each land has some shaders of its own, so the compiler comes back now and then.</summary>
    public static void Continue()
    {
        if (Time.Frame % FramesOfALook == 0) SoftwareDriver.DismissCompiler();
        if (Time.Frame % FramesOfAStay != 0) return;
        GpuMesh.LeaveUnused();
        Task.Run(Resources.Tidy);
    }
}

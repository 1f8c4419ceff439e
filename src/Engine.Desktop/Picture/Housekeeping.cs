namespace Engine.Desktop;

/// <summary>
/// Frees what was needed for a while only: getting somewhere, a stretch of a ride, one of the many screens that who stays
/// long in the zoo opens.
/// </summary>
static class Housekeeping
{
    const int FramesOfALook = 300;
    const double SecondsOfArriving = 4, SecondsOfAStay = 25;

    static double due = SecondsOfAStay;

    static Housekeeping() => Resources.CleaningUp += static () => due = Time.Real + SecondsOfArriving;

    /// <summary>After a picture was shown. Each land has some shaders of its own, so the compiler comes back now and then.</summary>
    public static void Continue()
    {
        if (Time.Frame % FramesOfALook == 0)
        {
            SoftwareDriver.DismissCompiler();
            GpuMesh.LeaveUnused();
        }
        if (Time.Real < due) return;
        due = Time.Real + SecondsOfAStay;
        CodePages.DismissGently();
        Resources.Tidy();
    }
}

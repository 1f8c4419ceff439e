namespace Engine.Desktop;

/// <summary>
/// Frees what was needed only for a while: for loading a place, for a part of a ride, or for one of the many screens that a player opens in the zoo.
/// </summary>
static class Housekeeping
{
    const int FramesOfALook = 300;
    const double SecondsOfArriving = 4, SecondsOfAStay = 25;

    static double due = SecondsOfAStay;

    static Housekeeping() => Resources.CleaningUp += static () => due = Time.Real + SecondsOfArriving;

    /// <summary>
    /// Does what is due now. Called after a picture was shown. Each world has some shaders of its own, so the compiler is needed again now and
    /// then.
    /// </summary>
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

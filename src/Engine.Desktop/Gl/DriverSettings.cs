using System.Runtime.InteropServices;

namespace Engine.Desktop;

/// <summary>What Linux's open drivers are told before a window opens. Whatever the player has set himself stays.</summary>
static partial class DriverSettings
{
    const string ScreenLibrary = "libX11.so.6";
    const int UsualDepth = 24;

    public static void Choose()
    {
        if (!OperatingSystem.IsLinux()) return;
        LeaveOneCore();
        if (HasUsualScreen()) OfferUsualColours();
    }

    /// <summary>
    /// A driver without a graphics card colours pixels on as many threads as there are cores. The game's own thread, which all of
    /// them wait for, then has to share its core: with one thread less a picture is ready a little earlier.
    /// </summary>
    static void LeaveOneCore()
    {
        if (System.Environment.ProcessorCount > 4) Set("LP_NUM_THREADS", $"{System.Environment.ProcessorCount - 1}");
    }

    /// <summary>
    /// The window library looks at every kind of picture that the driver offers, and the driver compares each with all others.
    /// Without those that this screen cannot show, the window is open a twentieth of a second earlier.
    /// </summary>
    static void OfferUsualColours()
    {
        // Else it complains of being told.
        Set("MESA_DEBUG", "silent");
        Set("allow_rgb10_configs", "false");
        Set("allow_rgb565_configs", "false");
    }

    // It stays connected: a virtual screen that its only guest has left begins anew, and the window would wait for it.
    static bool HasUsualScreen() =>
        NativeLibrary.TryLoad(ScreenLibrary, out _) && Connect(0) is not 0 and var screens && DepthOf(screens, FirstOf(screens)) == UsualDepth;

    static void Set(string name, string value) => SetVariable(name, value, overwrite: 0);

    [LibraryImport("libc.so.6", EntryPoint = "setenv", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int SetVariable(string name, string value, int overwrite);

    [LibraryImport(ScreenLibrary, EntryPoint = "XOpenDisplay")]
    private static partial nint Connect(nint name);

    [LibraryImport(ScreenLibrary, EntryPoint = "XDefaultScreen")]
    private static partial int FirstOf(nint screens);

    [LibraryImport(ScreenLibrary, EntryPoint = "XDefaultDepth")]
    private static partial int DepthOf(nint screens, int number);
}

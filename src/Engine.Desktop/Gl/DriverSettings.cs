using System.Runtime.InteropServices;

namespace Engine.Desktop;

/// <summary>
/// Settings for the open graphics drivers of Linux. They must be made before a window opens. Variables that the player has set himself are not
/// changed.
/// </summary>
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
    /// A driver without a graphics card draws with as many threads as there are cores. One of them then shares its core with the game's own
    /// thread, and all others wait for it. With one thread less a frame is ready a little earlier.
    /// </summary>
    static void LeaveOneCore()
    {
        if (System.Environment.ProcessorCount > 4) Set("LP_NUM_THREADS", $"{System.Environment.ProcessorCount - 1}");
    }

    /// <summary>
    /// When a window opens, every pixel format that the driver offers is compared with all others. Without the formats that this screen cannot
    /// show, the window opens a twentieth of a second earlier.
    /// </summary>
    static void OfferUsualColours()
    {
        // Without this the driver writes a warning about the settings below.
        Set("MESA_DEBUG", "silent");
        Set("allow_rgb10_configs", "false");
        Set("allow_rgb565_configs", "false");
    }

    // The connection is never closed: a virtual screen restarts when its last program disconnects, and the window would have to wait for it.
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

using System.Runtime.InteropServices;

namespace Engine.Desktop;

/// <summary>
/// A driver that draws by processor takes some megabytes for each call and gives them back. Linux's C library would return them
/// to the system every time, and fetching them again was half of the game's own work in a frame.
/// </summary>
static unsafe class DriverMemory
{
    const int ReturnAbove = -1, MapApartAbove = -3;
    const int Megabyte = 1 << 20;

    public static void KeepAtHand()
    {
        if (!NativeLibrary.TryLoad("libc.so.6", out nint library) || !NativeLibrary.TryGetExport(library, "mallopt", out nint found)) return;
        var set = (delegate* unmanaged<int, int, int>)found;
        set(ReturnAbove, 16 * Megabyte);
        set(MapApartAbove, 4 * Megabyte);
    }
}

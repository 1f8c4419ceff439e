using System.Runtime.InteropServices;

namespace Engine.Desktop;

/// <summary>
/// Settings for the memory of the C library on Linux. A driver that draws with the processor takes all its memory from there, but the library
/// is made for programs that take little at a time.
/// </summary>
public static unsafe partial class DriverMemory
{
    const string Library = "libc.so.6";
    const int ReturnAbove = -1, MapApartAbove = -3, MostHeaps = -8, InLargePages = 14;
    const int Megabyte = 1 << 20, LargePage = 2 * Megabyte;

    static readonly bool isThere = OperatingSystem.IsLinux() && NativeLibrary.TryLoad(Library, out _);

    /// <summary>
    /// Lets all threads that start from now on share one heap. With a heap for each of them, unused memory would grow to 20 megabytes in an hour.
    /// </summary>
    public static void ShareOneHeap()
    {
        if (isThere) Set(MostHeaps, 1);
    }

    /// <summary>
    /// Does work in which the driver allocates and fills up to 30 megabytes. Normally the system provides them in pages of 4 kilobytes, which
    /// takes a tenth of a second. This method provides large pages instead.
    /// </summary>
    internal static void TakeMuch(int bytes, Action work)
    {
        if (!isThere)
        {
            work();
            return;
        }
        Set(ReturnAbove, int.MaxValue);
        Set(MapApartAbove, 32 * Megabyte);
        // This memory is freed at once, so that the driver's next allocations get it.
        nint room = Allocate(bytes), first = (room + LargePage - 1) & -LargePage;
        Advise(first, (room + bytes - first) & -LargePage, InLargePages);
        Free(room);
        work();
        KeepAtHand();
    }

    /// <summary>
    /// Keeps freed memory in the program. Each call of the driver takes some megabytes and frees them again. Returning them to the system and
    /// fetching them again took half of the game's own work in a frame.
    /// </summary>
    static void KeepAtHand()
    {
        Set(ReturnAbove, 16 * Megabyte);
        // Large blocks, such as pictures and meshes, come and go seldom. In the common heap they would leave holes that nothing fits into.
        Set(MapApartAbove, Megabyte);
    }

    /// <summary>Returns unused memory to the system, so that the memory of the largest picture is not kept for ever.</summary>
    internal static void ReturnUnused()
    {
        if (isThere) Trim(0);
    }

    [LibraryImport(Library, EntryPoint = "mallopt")]
    private static partial int Set(int what, int value);

    [LibraryImport(Library, EntryPoint = "malloc")]
    private static partial nint Allocate(nint bytes);

    [LibraryImport(Library, EntryPoint = "free")]
    private static partial void Free(nint room);

    [LibraryImport(Library, EntryPoint = "madvise")]
    private static partial int Advise(nint start, nint bytes, int how);

    [LibraryImport(Library, EntryPoint = "malloc_trim")]
    private static partial int Trim(nint kept);
}

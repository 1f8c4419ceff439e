using System.Runtime.InteropServices;

namespace Engine.Desktop;

/// <summary>
/// A driver that draws with the processor has everything in the memory of Linux's C library, which is made for programs that
/// take little at a time.
/// </summary>
public static unsafe partial class DriverMemory
{
    const string Library = "libc.so.6";
    const int ReturnAbove = -1, MapApartAbove = -3, MostHeaps = -8, InLargePages = 14;
    const int Megabyte = 1 << 20, LargePage = 2 * Megabyte;

    static readonly bool isThere = OperatingSystem.IsLinux() && NativeLibrary.TryLoad(Library, out _);

    /// <summary>
    /// For all threads that begin from now on. Else each has a heap of its own, and what is left over in them grows to 20 megabytes
    /// in an hour.
    /// </summary>
    public static void ShareOneHeap()
    {
        if (isThere) Set(MostHeaps, 1);
    }

    /// <summary>
    /// Does what makes the driver take and fill up to 30 megabytes at once. The system hands them out in pages of 4 kilobytes,
    /// which costs a tenth of a second; here they come in large ones.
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
        // Given back at once, it lies ready as the next that will be taken.
        nint room = Allocate(bytes), first = (room + LargePage - 1) & -LargePage;
        Advise(first, (room + bytes - first) & -LargePage, InLargePages);
        Free(room);
        work();
        KeepAtHand();
    }

    /// <summary>
    /// Each call of the driver takes some megabytes and gives them back. The library would return them to the system every time, and
    /// fetching them again was half of the game's own work in a frame.
    /// </summary>
    static void KeepAtHand()
    {
        Set(ReturnAbove, 16 * Megabyte);
        // Pictures and meshes come and go seldom, and would leave holes that nothing else fits into.
        Set(MapApartAbove, Megabyte);
    }

    /// <summary>What the largest picture needed is not kept for ever.</summary>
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

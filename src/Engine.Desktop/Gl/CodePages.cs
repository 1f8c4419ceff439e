using System.Globalization;
using System.Runtime.InteropServices;

namespace Engine.Desktop;

/// <summary>
/// The code of the program and of its libraries. A start, a new shader and the making of a land need much of it that then rests.
/// </summary>
static unsafe partial class CodePages
{
    const int NotNeeded = 4;

    static readonly bool isLinux = OperatingSystem.IsLinux();

    /// <summary>Takes it out of memory. What is still needed of it comes back from its file by itself.</summary>
    public static void Dismiss()
    {
        if (!isLinux) return;
        foreach (var mapping in File.ReadLines("/proc/self/maps"))
        {
            // Only code, what describes it, and only out of files: nobody ever writes there, so nothing is lost.
            if (!(mapping.Contains(" r-xp ") || mapping.Contains(" r--s ")) || !mapping.Contains('/')) continue;
            var range = mapping[..mapping.IndexOf(' ')].Split('-');
            nint start = nint.Parse(range[0], NumberStyles.HexNumber);
            Advise(start, nint.Parse(range[1], NumberStyles.HexNumber) - start, NotNeeded);
        }
    }

    [LibraryImport("libc", EntryPoint = "madvise")]
    private static partial int Advise(nint start, nint bytes, int how);
}

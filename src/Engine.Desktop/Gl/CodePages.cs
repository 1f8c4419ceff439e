using System.Globalization;
using System.Runtime.InteropServices;

namespace Engine.Desktop;

/// <summary>
/// The code of the program and of its libraries. A start, a new shader and the making of a land need much of it that then rests.
/// </summary>
static partial class CodePages
{
    public readonly record struct Stretch(nint Start, nint Bytes);

    const int NotNeeded = 4;
    const int Piece = 1 << 20;
    static readonly TimeSpan breath = TimeSpan.FromMilliseconds(5);

    /// <summary>Takes all of it out of memory. What is still needed comes back from its file by itself.</summary>
    public static void Dismiss() => Dismiss(Of("/"));

    /// <summary>The same behind somebody who plays. Fetched again all at once, what is still needed would hold up a picture.</summary>
    public static Task DismissGently() => Task.Run(static async () =>
    {
        // The small ones at once, since their files may be closed soon. The large ones are libraries, which stay.
        foreach (var (start, bytes) in Of("/").OrderBy(static code => code.Bytes))
            for (nint done = 0; done < bytes; done += Piece)
            {
                Advise(start + done, Math.Min(Piece, bytes - done), NotNeeded);
                if (bytes > Piece) await Task.Delay(breath);
            }
    });

    public static void Dismiss(Stretch[] code)
    {
        foreach (var (start, bytes) in code) Advise(start, bytes, NotNeeded);
    }

    /// <summary>Where the files whose path holds this text lie in memory. Only Linux tells.</summary>
    public static Stretch[] Of(string path) => !OperatingSystem.IsLinux() ? [] :
    [
        .. from mapping in File.ReadLines("/proc/self/maps")
           // Code and what describes it: nobody ever writes there, so nothing is lost.
           where mapping.Contains(path) && (mapping.Contains(" r-xp ") || mapping.Contains(" r--s "))
           let range = mapping[..mapping.IndexOf(' ')].Split('-')
           let start = nint.Parse(range[0], NumberStyles.HexNumber)
           select new Stretch(start, nint.Parse(range[1], NumberStyles.HexNumber) - start),
    ];

    [LibraryImport("libc", EntryPoint = "madvise")]
    private static partial int Advise(nint start, nint bytes, int how);
}

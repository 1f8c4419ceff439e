using System.Globalization;
using System.Runtime.InteropServices;

namespace Engine.Desktop;

/// <summary>
/// The memory that holds the code of the program and of its libraries. Starting, compiling a shader or building a world needs much code that is
/// not used afterwards.
/// </summary>
static partial class CodePages
{
    public readonly record struct Stretch(nint Start, nint Bytes);

    const int NotNeeded = 4;
    const int Piece = 1 << 20;
    static readonly TimeSpan breath = TimeSpan.FromMilliseconds(5);

    /// <summary>Removes all code from memory. The system reads what is still needed from its files again.</summary>
    public static void Dismiss() => Dismiss(Of("/"));

    /// <summary>Removes the code in small steps while the player plays. Reading all of it again at once would delay a frame.</summary>
    public static Task DismissGently() => Task.Run(static async () =>
    {
        // The small parts come first and quickly, since their files may be closed soon. The large ones are libraries, which stay open.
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

    /// <summary>Where the files whose path contains this text lie in memory. Only Linux can tell, so the list is empty elsewhere.</summary>
    public static Stretch[] Of(string path) => !OperatingSystem.IsLinux() ? [] :
    [
        .. from mapping in File.ReadLines("/proc/self/maps")
           // Only code and its descriptions. Nobody writes to these pages, so nothing is lost. The exception is libGLdispatch, the switchboard of OpenGL: a
           // graphics driver may have written its own code there, which is in no file.
           where mapping.Contains(path) && !mapping.Contains("/libGLdispatch") && (mapping.Contains(" r-xp ") || mapping.Contains(" r--s "))
           let range = mapping[..mapping.IndexOf(' ')].Split('-')
           let start = nint.Parse(range[0], NumberStyles.HexNumber)
           select new Stretch(start, nint.Parse(range[1], NumberStyles.HexNumber) - start),
    ];

    [LibraryImport("libc", EntryPoint = "madvise")]
    private static partial int Advise(nint start, nint bytes, int how);
}

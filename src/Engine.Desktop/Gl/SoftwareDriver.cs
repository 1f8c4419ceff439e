using System.Globalization;
using System.Runtime.InteropServices;

namespace Engine.Desktop;

/// <summary>A driver that has no graphics card and draws with the processor, and what makes its work lighter.</summary>
static unsafe class SoftwareDriver
{
    const int NotNeeded = 4;

    /// <summary>All triangles of a call wait in memory until they are coloured, and their room is kept for later ones. More calls under way draw no faster.</summary>
    const int MostHandedOver = 3;
    const ulong LongestWait = 1_000_000_000;

    static readonly string[] names = ["llvmpipe", "softpipe", "SwiftShader", "Software", "Basic Render"];
    static readonly Queue<nint> handedOver = new();
    static bool? isAtWork;

    /// <summary>Known once a window is open.</summary>
    public static bool IsAtWork => isAtWork ??= names.Any(new string((sbyte*)Gl.GetString(Gl.Renderer)).Contains);

    /// <summary>
    /// The library that compiles its shaders is larger than the game, and rests once they are made. What is still needed of it
    /// comes back from its file by itself.
    /// </summary>
    public static void DismissCompiler()
    {
        if (!IsAtWork || advise is null) return;
        foreach (var (start, length) in compiler.Value) advise(start, length, NotNeeded);
    }

    static readonly delegate* unmanaged<nint, nint, int, int> advise =
        OperatingSystem.IsLinux() && NativeLibrary.TryGetExport(NativeLibrary.GetMainProgramHandle(), "madvise", out nint found) ? (delegate* unmanaged<nint, nint, int, int>)found : null;

    // Only its code: nobody ever writes there, so nothing is lost.
    static readonly Lazy<(nint Start, nint Length)[]> compiler = new(static () =>
    [
        .. from mapping in File.ReadLines("/proc/self/maps")
           where mapping.Contains("libLLVM") && mapping.Contains(" r-xp ")
           let range = mapping[..mapping.IndexOf(' ')].Split('-')
           let start = nint.Parse(range[0], NumberStyles.HexNumber)
           select (start, nint.Parse(range[1], NumberStyles.HexNumber) - start),
    ]);

    /// <summary>
    /// It places corners on the game's thread and colours pixels on all others, which would stand idle until the picture is
    /// complete. Handed their work call by call, both go on side by side.
    /// </summary>
    public static void StartColouring()
    {
        if (!IsAtWork) return;
        handedOver.Enqueue(Gl.FenceSync(Gl.CommandsComplete, 0));
        Gl.Flush();
        if (handedOver.Count <= MostHandedOver) return;
        nint first = handedOver.Dequeue();
        Gl.ClientWaitSync(first, 0, LongestWait);
        Gl.DeleteSync(first);
    }
}

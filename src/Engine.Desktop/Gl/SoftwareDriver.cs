using System.Globalization;
using System.Runtime.InteropServices;

namespace Engine.Desktop;

/// <summary>A driver that has no graphics card and draws with the processor, and what makes its work lighter.</summary>
static unsafe class SoftwareDriver
{
    const int NotNeeded = 4;

    /// <summary>Triangles wait in memory until they are coloured, and their room is kept for later ones. More of them under way draw no faster.</summary>
    const int MostUnderWay = 40_000;

    /// <summary>Until a call is complete nobody begins to colour it.</summary>
    const int MostInACall = 20_000;

    const ulong LongestWait = 1_000_000_000;

    static readonly string[] names = ["llvmpipe", "softpipe", "SwiftShader", "Software", "Basic Render"];
    static readonly Queue<(nint Coloured, int Triangles)> handedOver = new();
    static int underWay;
    static bool? isAtWork;

    /// <summary>Known once a window is open.</summary>
    public static bool IsAtWork => isAtWork ??= names.Any(new string((sbyte*)Gl.GetString(Gl.Renderer)).Contains);

    /// <summary>How many triangles one call should have at most.</summary>
    public static int TrianglesInACall => IsAtWork ? MostInACall : int.MaxValue;

    /// <summary>
    /// The library that compiles its shaders is larger than the game, and rests once they are made. What is still needed of it
    /// comes back from its file by itself. Its notes on all functions of the language, 7 megabytes, are written anew.
    /// </summary>
    public static void DismissCompiler()
    {
        if (!IsAtWork || advise is null) return;
        if (release is not null) release();
        foreach (var (start, length) in compiler.Value) advise(start, length, NotNeeded);
    }

    static readonly delegate* unmanaged<void> release = Gl.Offers("GL_ARB_ES2_compatibility") ? (delegate* unmanaged<void>)GlLibrary.Find("glReleaseShaderCompiler") : null;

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
    public static void StartColouring(int triangles)
    {
        if (!IsAtWork) return;
        handedOver.Enqueue((Gl.FenceSync(Gl.CommandsComplete, 0), triangles));
        Gl.Flush();
        underWay += triangles;
        while (underWay > MostUnderWay)
        {
            var first = handedOver.Dequeue();
            Gl.ClientWaitSync(first.Coloured, 0, LongestWait);
            Gl.DeleteSync(first.Coloured);
            underWay -= first.Triangles;
        }
    }
}

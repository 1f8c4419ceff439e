namespace Engine.Desktop;

/// <summary>A driver that has no graphics card and draws with the processor, and what makes its work lighter.</summary>
static unsafe class SoftwareDriver
{
    /// <summary>
    /// Triangles wait in memory until they are coloured, portion by portion. Room that a portion once took is kept for a later
    /// one. With more of them or larger ones under way the driver held twice as much, and drew no faster.
    /// </summary>
    const int PortionsUnderWay = 7, MostInAPortion = 9000;

    /// <summary>All threads begin a portion together and wait for the last of them: for a handful of triangles that doesn't pay.</summary>
    const int FewestInAPortion = 4000;

    const ulong LongestWait = 1_000_000_000;

    static readonly string[] names = ["llvmpipe", "softpipe", "SwiftShader", "Software", "Basic Render"];
    static readonly Queue<nint> handedOver = new();
    static int gathered;
    static bool? isAtWork;

    /// <summary>Known once a window is open.</summary>
    public static bool IsAtWork => isAtWork ??= names.Any(new string((sbyte*)Gl.GetString(Gl.Renderer)).Contains);

    /// <summary>How many triangles one call should have at most.</summary>
    public static int TrianglesInACall => IsAtWork ? MostInAPortion : int.MaxValue;

    /// <summary>
    /// The library that compiles its shaders is larger than the game, and rests once they are made. What is still needed of it
    /// comes back from its file by itself. Its notes on all functions of the language, 7 megabytes, are written anew.
    /// </summary>
    public static void DismissCompiler()
    {
        if (!IsAtWork) return;
        if (release is not null) release();
        CodePages.Dismiss(compiler.Value);
    }

    static readonly Lazy<CodePages.Stretch[]> compiler = new(static () => CodePages.Of("libLLVM"));

    static readonly delegate* unmanaged<void> release = Gl.Offers("GL_ARB_ES2_compatibility") ? (delegate* unmanaged<void>)GlLibrary.Find("glReleaseShaderCompiler") : null;

    /// <summary>
    /// It places corners on the game's thread and colours pixels on all others, which would stand idle until the picture is
    /// complete. Handed their work in portions, both go on side by side.
    /// </summary>
    public static void StartColouring(int triangles)
    {
        if (!IsAtWork || (gathered += triangles) < FewestInAPortion) return;
        gathered = 0;
        handedOver.Enqueue(Gl.FenceSync(Gl.CommandsComplete, 0));
        Gl.Flush();
        if (handedOver.Count <= PortionsUnderWay) return;
        nint coloured = handedOver.Dequeue();
        Gl.ClientWaitSync(coloured, 0, LongestWait);
        Gl.DeleteSync(coloured);
    }
}

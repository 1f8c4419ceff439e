namespace Engine.Desktop;

/// <summary>Handles graphics drivers that draw with the processor instead of a graphics card, and makes their work lighter.</summary>
static unsafe class SoftwareDriver
{
    /// <summary>
    /// The driver colours triangles in portions, and keeps the memory that a portion has needed. With more portions at a time, or larger ones,
    /// it took twice as much memory and was not any faster.
    /// </summary>
    const int PortionsUnderWay = 7, MostInAPortion = 9000;

    /// <summary>
    /// The fewest triangles in a portion. All threads begin a portion together and wait for the last one, which is not worth it for a few
    /// triangles.
    /// </summary>
    const int FewestInAPortion = 4000;

    const ulong LongestWait = 1_000_000_000;

    static readonly string[] names = ["llvmpipe", "softpipe", "SwiftShader", "Software", "Basic Render"];
    static readonly Queue<nint> handedOver = new();
    static int gathered;
    static bool? isAtWork;

    /// <summary>Whether such a driver is in use. This is known once a window is open.</summary>
    public static bool IsAtWork => isAtWork ??= names.Any(new string((sbyte*)Gl.GetString(Gl.Renderer)).Contains);

    /// <summary>The most triangles that one call should draw.</summary>
    public static int TrianglesInACall => IsAtWork ? MostInAPortion : int.MaxValue;

    /// <summary>
    /// Frees the memory of the library that compiles the shaders. It is larger than the game and not needed once they are compiled. The system
    /// reads its code again when a new shader comes, and its 7 megabytes of notes about the shader language are made anew.
    /// </summary>
    public static void DismissCompiler()
    {
        if (!IsAtWork) return;
        if (release is not null) release();
        CodePages.Dismiss(compiler.Value);
    }

    static readonly Lazy<CodePages.Stretch[]> compiler = new(static () => CodePages.Of("libLLVM"));

    static readonly delegate* unmanaged<void> release = Gl.Offers("GL_ARB_ES2_compatibility")
        ? (delegate* unmanaged<void>)GlLibrary.Find("glReleaseShaderCompiler") : null;

    /// <summary>
    /// Makes the driver begin to colour pixels before the frame is complete. It computes corners on the game's thread and colours pixels on all
    /// others, which would otherwise be idle until the end of the frame.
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

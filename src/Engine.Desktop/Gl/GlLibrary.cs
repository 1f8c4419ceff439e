using System.Runtime.InteropServices;

namespace Engine.Desktop;

/// <summary>Finds the functions of the graphics driver, which are in a different place on each system.</summary>
static unsafe class GlLibrary
{
    static readonly nint library = NativeLibrary.Load(
        OperatingSystem.IsWindows() ? "opengl32.dll"
        : OperatingSystem.IsMacOS() ? "/System/Library/Frameworks/OpenGL.framework/OpenGL"
        : "libGL.so.1");

    // Windows and X11 provide newer functions only through this function. Older ones are exported by the library itself.
    static readonly delegate* unmanaged<byte*, nint> ask = (delegate* unmanaged<byte*, nint>)(
        OperatingSystem.IsWindows() ? NativeLibrary.GetExport(library, "wglGetProcAddress")
        : OperatingSystem.IsMacOS() ? 0
        : NativeLibrary.GetExport(library, "glXGetProcAddressARB"));

    public static void* Find(string name)
    {
        if (NativeLibrary.TryGetExport(library, name, out nint exported)) return (void*)exported;
        Span<byte> text = stackalloc byte[name.Length + 1];
        for (int i = 0; i < name.Length; i++) text[i] = (byte)name[i];
        text[^1] = 0;
        fixed (byte* start = text)
            if (ask is not null && ask(start) is var found && found != 0) return (void*)found;
        throw new PlatformNotSupportedException($"The graphics driver lacks {name}; the game needs OpenGL 3.3.");
    }
}

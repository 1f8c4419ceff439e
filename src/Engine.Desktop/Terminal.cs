using System.Runtime.InteropServices;

namespace Engine.Desktop;

/// <summary>
/// How the program speaks to whoever started it. On Windows it comes without a console, which would stand beside the game: it joins the
/// one from which it was called, and after a double click it says in a window of the system's why there is no game.
/// </summary>
public static partial class Terminal
{
    const int CallersConsole = -1;
    const uint ErrorSign = 0x10;

    public static void Join()
    {
        if (OperatingSystem.IsWindows()) AttachConsole(CallersConsole);
    }

    /// <summary>The last thing that somebody hears who waits for a window.</summary>
    public static void Explain(string title, string reason)
    {
        Console.Error.WriteLine(reason);
        if (OperatingSystem.IsWindows() && GetConsoleWindow() == 0) MessageBox(0, reason, title, ErrorSign);
    }

    [LibraryImport("kernel32.dll")]
    [return: MarshalAs(UnmanagedType.Bool)]
    private static partial bool AttachConsole(int process);

    [LibraryImport("kernel32.dll")]
    private static partial nint GetConsoleWindow();

    [LibraryImport("user32.dll", EntryPoint = "MessageBoxW", StringMarshalling = StringMarshalling.Utf16)]
    private static partial int MessageBox(nint owner, string text, string title, uint kind);
}

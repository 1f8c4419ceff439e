using System.Runtime.InteropServices;

namespace Engine.Desktop;

/// <summary>
/// Writes messages to the terminal from which the program was started. On Windows it has no console of its own, which would stand beside the
/// game, so it uses that of its caller. After a double click there is none, and a message box says why the game cannot start.
/// </summary>
public static partial class Terminal
{
    const int CallersConsole = -1;
    const uint ErrorSign = 0x10;

    /// <summary>Without this the message would lie behind a game that fills the screen, and nobody could close it.</summary>
    const uint InFront = 0x40000;

    public static void Join()
    {
        if (OperatingSystem.IsWindows()) AttachConsole(CallersConsole);
    }

    /// <summary>Tells the player why the game cannot go on. The program ends afterwards.</summary>
    public static void Explain(string title, string reason)
    {
        Console.Error.WriteLine(reason);
        if (OperatingSystem.IsWindows() && GetConsoleWindow() == 0) MessageBox(0, reason, title, ErrorSign | InFront);
    }

    [LibraryImport("kernel32.dll")]
    [return: MarshalAs(UnmanagedType.Bool)]
    private static partial bool AttachConsole(int process);

    [LibraryImport("kernel32.dll")]
    private static partial nint GetConsoleWindow();

    [LibraryImport("user32.dll", EntryPoint = "MessageBoxW", StringMarshalling = StringMarshalling.Utf16)]
    private static partial int MessageBox(nint owner, string text, string title, uint kind);
}

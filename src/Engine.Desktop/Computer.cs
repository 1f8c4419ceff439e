/*
 * Passes small requests to the player's system, with a separate way for Linux, macOS and Windows
 * where they differ. Open and Notify build a command for Start, which turns a program that cannot
 * be started into a logged warning; notes on Windows go to WindowsNotes instead. Language asks
 * Windows directly and reads environment variables elsewhere.
 */
using System.ComponentModel;
using System.Diagnostics;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine.Desktop;

/// <summary>The player's desktop: clipboard, browser and notes.</summary>
public sealed partial class Computer : IComputer
{
    public string Clipboard
    {
        get => Raylib.GetClipboardText_();
        set => Raylib.SetClipboardText(value);
    }

    public bool Open(Uri link) => Start(new ProcessStartInfo(link.IsFile ? link.LocalPath : link.AbsoluteUri) { UseShellExecute = true });

    public void Notify(string title, string text)
    {
        // Title and text are arguments of their own, so quotes in them need no escaping. After
        // "--" a title that begins with a dash is not read as an option.
        if (OperatingSystem.IsLinux()) Start(new("notify-send", ["--app-name=Trovano", "--", title, text]));
        else if (OperatingSystem.IsMacOS())
            Start(new("osascript", ["-e", "on run a", "-e", "display notification (item 2 of a) with title (item 1 of a)", "-e", "end run", title, text]));
        else if (OperatingSystem.IsWindows()) WindowsNotes.Show(title, text);
    }

    static bool Start(ProcessStartInfo program)
    {
        try
        {
            // Null means that no new process was needed, which still counts as success. Dispose
            // releases only the handle; the program runs on.
            Process.Start(program)?.Dispose();
            return true;
        }
        catch (Win32Exception error)
        {
            Log.Warning($"{program.FileName} cannot be started: {error.Message}");
            return false;
        }
    }

    /// <summary>The language of the player's system, such as "de-DE". The program's own culture is neutral, so that numbers look the same everywhere.</summary>
    public static string Language()
    {
        if (OperatingSystem.IsWindows())
        {
            Span<char> name = stackalloc char[85];
            int length = GetUserDefaultLocaleName(name, name.Length);
            // The length includes the closing zero: "de-DE" gives 6 and is cut to 5 characters. A
            // failure gives 0.
            return length > 1 ? new(name[..(length - 1)]) : Languages.First;
        }
        // The first usable variable wins. A lone "C" is too short to count, and "de_DE.UTF-8"
        // becomes "de_DE".
        foreach (string source in (string[])["LC_ALL", "LC_MESSAGES", "LANG"])
            if (System.Environment.GetEnvironmentVariable(source) is { Length: > 1 } name) return name.Split('.')[0];
        return Languages.First;
    }

    [LibraryImport("kernel32.dll", StringMarshalling = StringMarshalling.Utf16)]
    private static partial int GetUserDefaultLocaleName(Span<char> name, int length);
}

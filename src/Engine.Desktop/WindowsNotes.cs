using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine.Desktop;

/// <summary>
/// Notes on the Windows desktop. Each note needs an icon beside the clock. The icon appears with the first note and is removed when the game
/// ends.
/// </summary>
static unsafe partial class WindowsNotes
{
    const uint Add = 0, Delete = 2, WithIcon = 2, WithName = 4, WithNote = 16;
    const nint UsualIcon = 32512;

    /// <summary>The struct that Windows reads.</summary>
    [StructLayout(LayoutKind.Sequential)]
    internal struct TrayIcon
    {
        public int Size;
        public nint Window;
        public uint Id, Flags, Message;
        public nint Icon;
        public fixed char Name[128];
        public uint State, StateMask;
        public fixed char Text[256];
        public uint Version;
        public fixed char Title[64];
        public uint Kind;
        public Guid Item;
        public nint LargeIcon;
    }

    static WindowsNotes() => Loop.Quitting += static () => Tell(Delete, new());

    public static void Show(string title, string text)
    {
        var icon = new TrayIcon { Flags = WithIcon | WithName | WithNote, Icon = LoadIcon(0, UsualIcon) };
        Write(title, new(icon.Name, 128));
        Write(title, new(icon.Title, 64));
        Write(text, new(icon.Text, 256));
        // The icon is removed and added again, because a new note would not replace the last one.
        Tell(Delete, icon);
        Tell(Add, icon);
    }

    /// <summary>Writes a text that ends with a zero. If it is too long, it is cut.</summary>
    internal static void Write(string text, Span<char> place) => text.AsSpan(0, Math.Min(text.Length, place.Length - 1)).CopyTo(place);

    static void Tell(uint what, TrayIcon icon)
    {
        (icon.Size, icon.Window, icon.Id) = (sizeof(TrayIcon), (nint)Raylib.GetWindowHandle(), 1);
        ShellNotifyIcon(what, &icon);
    }

    [LibraryImport("shell32.dll", EntryPoint = "Shell_NotifyIconW")]
    private static partial int ShellNotifyIcon(uint what, TrayIcon* icon);

    [LibraryImport("user32.dll", EntryPoint = "LoadIconW")]
    private static partial nint LoadIcon(nint program, nint name);
}

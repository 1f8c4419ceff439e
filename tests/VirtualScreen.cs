using System.ComponentModel;
using System.Diagnostics;
using System.Runtime.InteropServices;

/// <summary>Tests that draw pictures need a screen. If there is none, a virtual one is created in memory for as long as the tests run.</summary>
static partial class VirtualScreen
{
    static readonly Lazy<bool> ready = new(Start);

    public static void Need() => Assert.SkipUnless(ready.Value, "There is no screen, and no Xvfb to make one");

    static bool Start()
    {
        if (!OperatingSystem.IsLinux() || HasScreen) return true;
        try
        {
            var server = Process.Start(new ProcessStartInfo("Xvfb", ["-displayfd", "1", "-screen", "0", "640x640x24", "-nolisten", "tcp"])
            {
                RedirectStandardOutput = true,
                RedirectStandardError = true,
            })!;
            AppDomain.CurrentDomain.ProcessExit += (_, _) => server.Kill();
            // The window library reads the process' own environment variables, which .NET does not change.
            return server.StandardOutput.ReadLine() is { } number && SetVariable("DISPLAY", ":" + number, 1) == 0;
        }
        catch (Win32Exception)
        {
            return false;
        }
    }

    static bool HasScreen =>
        (System.Environment.GetEnvironmentVariable("DISPLAY") ?? System.Environment.GetEnvironmentVariable("WAYLAND_DISPLAY")) is { Length: > 0 };

    [LibraryImport("libc", EntryPoint = "setenv", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int SetVariable(string name, string value, int overwrite);
}

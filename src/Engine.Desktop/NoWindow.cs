using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine.Desktop;

/// <summary>
/// Tells the player what is missing when no window can be opened. The window library would go on without one and crash, so we have to react to
/// the warning that it writes just before.
/// </summary>
static unsafe class NoWindow
{
    /// <summary>The terms of the texts that say what is missing.</summary>
    const string NoDriver = "noDriver", NoScreen = "noScreen";

    // The numbers stand for: no driver, a driver that is too old, and no suitable pixel format.
    static readonly (string Warning, string Reason)[] hopeless =
    [
        ("GLFW: Error: 65542", NoDriver), ("GLFW: Error: 65543", NoDriver), ("GLFW: Error: 65545", NoDriver),
        ("GLFW: Failed to initialize Window", NoDriver), ("GLFW: Failed to initialize GLFW", NoScreen),
    ];

    static string titleOfWindow = "";

    /// <summary>Opens the window. If that is impossible, the program ends with an explanation.</summary>
    public static void Guard(string title, Action open)
    {
        titleOfWindow = title;
        Raylib.SetTraceLogCallback(&Hear);
        open();
        Raylib.SetTraceLogCallback(null);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Hear(int level, sbyte* format, sbyte* values)
    {
        string said = Logging.GetLogMessage((nint)format, (nint)values);
        Console.Error.WriteLine(said);
        foreach (var (warning, reason) in hopeless)
        {
            if (!said.StartsWith(warning, StringComparison.Ordinal)) continue;
            Terminal.Explain(titleOfWindow, Texts.Get(reason));
            System.Environment.Exit(1);
        }
    }
}
